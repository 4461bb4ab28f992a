import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Switch } from '../../controls/Switch';

type Props = Pick<ComponentProps<typeof Switch>, 'disabled' | 'onChange' | 'testID' | 'value'> & {
  label: string;
  style?: StyleProp<ViewStyle>;
};

/** A switch with its label. */
export const SettingSwitch = ({ label, style, ...props }: Props) => (
  <Switch
    {...props}
    aria-label={label}
    classes={{ container: [styles.row, style], field: styles.field }}
  >
    <Typography.Headline size="medium" style={styles.label}>
      {label}
    </Typography.Headline>
  </Switch>
);

const styles = RStyleSheet.create({
  row: { justifyContent: 'space-between', gap: 16 },
  label: { flex: 1 },
  // The switch is drawn slightly larger than its layout.
  field: { marginRight: 2 },
});
