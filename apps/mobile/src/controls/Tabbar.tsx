/*
 * Draws options in a row and marks the chosen one with a background behind it. Each option reports
 * its layout once it has been laid out, and these layouts, kept by option value, give the
 * background its size and translation. The choice isn't kept here: a press only calls `onChange`,
 * and the mark moves once the parent passes a new `value`.
 */
import { IS_ANDROID } from '@korvane/platform';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { usePreviousNonNullish } from '@korvane/utils';
import { useContext, useState } from 'react';
import {
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { HapticContext } from './application-context';
import { moveAlongTabs } from './arrow-keys';
import { MovingView } from './MovingView';

type TabbarOption<Value> = {
  value: Value;
  label: string;
  disabled?: boolean;
  classes?: { item?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
  testID?: string;
};

type Props<Value> = {
  value: Value;
  options: TabbarOption<Value>[];
  /**
   * The second argument is null in the call below. The third is the whole option, for callers that
   * need more than its value.
   */
  onChange?: (value: Value, unused: null, option: TabbarOption<Value>) => void;
  classes?: { container?: StyleProp<ViewStyle>; item?: StyleProp<ViewStyle> };
  testID?: string;
};

/** A few options in a row. A background slides to the chosen one. */
export const Tabbar = <Value extends string | number>({
  value,
  options,
  onChange,
  classes,
  testID,
}: Props<Value>) => {
  const styles = useStyles();
  const triggerHapticEffect = useContext(HapticContext);
  // Empty on the first render, so no background is drawn until the chosen option has been
  // measured. Values serve as keys here and for React, so they must be unique within `options`.
  const [layouts, setLayouts] = useState<Partial<Record<Value, LayoutRectangle>>>({});
  // Without a chosen option, the background stays where it was.
  const last = usePreviousNonNullish(layouts[value]);
  // The fallback also covers a chosen option whose layout isn't known yet.
  const layout = layouts[value] ?? last;

  return (
    <View
      onKeyDown={moveAlongTabs}
      role="tablist"
      style={[styles.row, classes?.container]}
      testID={testID}
    >
      {layout && (
        <MovingView
          style={[
            styles.indicator,
            SLIDING,
            {
              width: layout.width,
              height: layout.height,
              transform: [{ translateX: layout.x }, { translateY: layout.y }],
            },
          ]}
        />
      )}
      {options.map((option) => {
        const isActive = option.value === value;
        return (
          <Touchable
            key={option.value}
            accessibilityState={{ disabled: Boolean(option.disabled), selected: isActive }}
            disabled={option.disabled}
            onLayout={({ nativeEvent }) =>
              setLayouts((known) => ({ ...known, [option.value]: nativeEvent.layout }))
            }
            onPress={() => {
              // There is no check for the active option, so `onChange` can be called with the
              // current `value`.
              triggerHapticEffect();
              onChange?.(option.value, null, option);
            }}
            role="tab"
            style={[styles.item, option.classes?.item, classes?.item]}
            testID={option.testID}
          >
            <Typography
              color={isActive ? 'primary' : 'secondary'}
              size="medium"
              style={[option.disabled && styles.disabled, option.classes?.text]}
              weight="bold"
            >
              {option.label}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
};

/**
 * On Android, the duration of 0 makes the background jump instead of slide. The cast keeps the
 * literal names, which would otherwise widen to `string[]`.
 */
const SLIDING = {
  transitionProperty: ['transform', 'width', 'height'] as ['transform', 'width', 'height'],
  transitionDuration: IS_ANDROID ? 0 : 300,
};

/**
 * `indicator` starts in the top left corner of the row, so an option's `x` and `y` serve as its
 * translation unchanged: an option at x 120 with width 80 gives `translateX` 120 and width 80.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  indicator: {
    borderRadius: 6,
    position: 'absolute',
    top: 0,
    left: 0,
    backgroundColor: palette.inputBg,
  },
  item: { borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  disabled: { color: palette.legacyButtonPrimaryColorDisabled },
}));
