import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Divider } from './Divider';

type Props = ComponentProps<typeof Divider> & {
  /** The number of dashes. */
  length?: number;
};

/** A dashed line. Its parent or `style` sets how long it is. */
const Dashed = ({ length = 10, style, ...props }: Props) => (
  <View style={[{ flexDirection: props.vertical ? 'column' : 'row' }, style]}>
    {Array.from({ length: 2 * length - 1 }, (_, index) => (
      <Divider
        // biome-ignore lint/suspicious/noArrayIndexKey: the dashes differ in nothing else.
        key={index}
        {...props}
        color={index % 2 ? 'transparent' : props.color}
        style={{ flex: 1 }}
      />
    ))}
  </View>
);

export const DashedDivider = Object.assign(Dashed, {
  SIZES: { SMALL: 1, SMEDIUM: 2, MEDIUM: 5, BIG: 8 } as const,
});
