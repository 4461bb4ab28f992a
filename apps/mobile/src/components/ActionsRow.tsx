import { Button, type ButtonProps, RStyleSheet } from '@korvane/ui-kit';
import type { IconProps } from '@korvane/ui-kit/icons/create-icon';
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type Action = Pick<ButtonProps, 'disabled' | 'loading' | 'onPress' | 'testID'> & {
  key: string;
  title: string;
  Icon?: ComponentType<IconProps>;
};

type Props = { actions: Action[]; style?: StyleProp<ViewStyle> };

/** Buttons of equal width in a row. */
export const ActionsRow = ({ actions, style }: Props) => (
  <View style={[styles.row, style]}>
    {actions.map(({ key, title, Icon, ...props }) => (
      <Button
        key={key}
        {...props}
        contentStyle={styles.content}
        iconEnd={Icon && <Icon />}
        size="small"
        style={styles.button}
        type="outlined"
      >
        {title}
      </Button>
    ))}
  </View>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { flexGrow: 1, flexBasis: 0, minWidth: 0, height: 48, paddingHorizontal: 16 },
  content: { flex: 1, justifyContent: 'space-between' },
});
