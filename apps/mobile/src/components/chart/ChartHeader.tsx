import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { InfoHelper } from '../InfoHelper';

type IconWithValueProps = {
  Icon?: ComponentType;
  value: string;
  /** Wraps the value, for instance to hide it. */
  ValueWrapper?: ComponentType<{ children: ReactNode }>;
  /** Title and description are shown by an info icon beside the value. */
  title?: string;
  description?: string;
};

type Props = IconWithValueProps & { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** The row above a chart: its children on the left, a figure of the whole chart on the right. */
export const ChartHeader = ({ style, children, ...figure }: Props) => (
  <View style={[styles.header, style]}>
    <View>{children}</View>
    <IconWithValue {...figure} />
  </View>
);

export const IconWithValue = ({
  Icon,
  value,
  ValueWrapper,
  title,
  description,
}: IconWithValueProps) => {
  const { palette } = useTheme();
  const text = (
    <Typography color="secondary" size="medium">
      {value}
    </Typography>
  );
  return (
    <View style={styles.figure}>
      {Icon && (
        <SvgContainer color={palette.textSecondary} size={10}>
          {(<Icon />) as IconElement}
        </SvgContainer>
      )}
      {ValueWrapper ? <ValueWrapper>{text}</ValueWrapper> : text}
      {title && description && (
        <InfoHelper iconColor={palette.textSecondary} size={15} title={title}>
          {description}
        </InfoHelper>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
