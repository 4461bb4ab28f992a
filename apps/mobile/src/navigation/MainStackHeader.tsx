import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import type { ComponentProps, ReactElement } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgContainer } from '../controls/SvgContainer';

type Control =
  | { component: ReactElement }
  | {
      component?: undefined;
      onPress: () => void;
      testID: string;
      icon?: ComponentProps<typeof SvgContainer>['children'];
      title?: string;
      titleStyle?: StyleProp<TextStyle>;
      /** For screen readers, if there is only an icon. */
      accessibilityLabel?: string;
    };

type Props = { title: string; controls?: Control[] };

/** The large title of a tab, with its buttons. */
export const MainStackHeader = ({ title, controls = [] }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { paddingTop: top > 0 ? 0 : 10 }]}>
      <Typography.Headline
        adjustsFontSizeToFit
        headingLevel={1}
        numberOfLines={1}
        style={styles.title}
      >
        {title}
      </Typography.Headline>
      <View style={styles.controls}>{controls.map(renderControl)}</View>
    </View>
  );
};

const renderControl = (control: Control) => {
  if (control.component) return control.component;
  const { accessibilityLabel, onPress, testID, icon, title, titleStyle } = control;
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      hitSlop={{ top: 12, right: 8, bottom: 12 }}
      key={testID}
      onPress={onPress}
      style={styles.control}
      testID={testID}
    >
      {icon && <SvgContainer style={styles.part}>{icon}</SvgContainer>}
      {title && (
        <Typography weight="bold" style={[styles.part, titleStyle]}>
          {title}
        </Typography>
      )}
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 10,
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1 },
  controls: { flexDirection: 'row', alignItems: 'center' },
  control: { flexDirection: 'row', alignItems: 'center' },
  part: { marginLeft: 15 },
});
