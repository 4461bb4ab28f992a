import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { AlertTriangleOutlined } from '@korvane/ui-kit/icons/AlertTriangleOutlined';
import { InfoOutlined } from '@korvane/ui-kit/icons/InfoOutlined';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Bold } from '../controls/Bold';
import { SvgContainer } from '../controls/SvgContainer';

type Props = {
  type: 'warning' | 'info';
  localeProps: Pick<ComponentProps<typeof Bold>, 'i18nKey' | 'values'>;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A notice within a page. */
export const Alert = ({ type, localeProps, iconSize = 24, style, testID }: Props) => {
  const { palette } = useTheme();
  const { Icon, color, backgroundColor } = {
    warning: {
      Icon: AlertTriangleOutlined,
      color: palette.alertWarningText,
      backgroundColor: palette.alertWarningBackground,
    },
    info: {
      Icon: InfoOutlined,
      color: palette.alertInfoText,
      backgroundColor: palette.alertInfoBackground,
    },
  }[type];
  return (
    <View role="alert" style={[styles.alert, { backgroundColor }, style]} testID={testID}>
      <SvgContainer color={color} size={iconSize}>
        <Icon />
      </SvgContainer>
      <View style={styles.text}>
        <Bold
          {...localeProps}
          boldProps={{ size: 'medium', style: { color } }}
          parentProps={{ size: 'medium', style: { color } }}
        />
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  alert: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 6 },
  text: { flex: 1 },
});
