import { IS_IOS } from '@korvane/platform';
import { RStyleSheet, useKeptFocus, usePressCheck, useTheme } from '@korvane/ui-kit';
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import {
  Switch as NativeSwitch,
  type StyleProp,
  type SwitchProps,
  View,
  type ViewStyle,
} from 'react-native';

type Props = Omit<SwitchProps, 'onChange' | 'onValueChange' | 'style' | 'value'> & {
  value?: boolean;
  onChange: (value: boolean) => void;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  classes?: { container?: StyleProp<ViewStyle>; field?: StyleProp<ViewStyle> };
  /** Shown before the switch. */
  children?: ReactNode;
};

/** Moves at once, even if the parent changes `value` only later, such as after a request. */
export const Switch = ({
  value = false,
  onChange,
  disabled = false,
  scale = 1.1,
  scaleX = scale,
  scaleY = scale,
  classes,
  children,
  ...props
}: Props) => {
  const { palette } = useTheme();
  const control = useRef<ComponentRef<typeof NativeSwitch>>(null);
  useKeptFocus(control, disabled);
  const { begin, isMeant } = usePressCheck();
  const [shown, setShown] = useState({ isOn: value, given: value });
  if (value !== shown.given) setShown({ isOn: value, given: value });

  const track = {
    true: disabled ? palette.legacyToggleBackgroundDisabled : palette.legacyToggleBackgroundOn,
    false: disabled ? palette.legacyToggleBackgroundDisabled : palette.legacyToggleBackgroundOff,
  };
  const thumb = value ? palette.legacyToggleButtonOn : palette.legacyToggleButtonOff;
  // react-native-web has a separate prop for the colour of the thumb in a switch that is on.
  const browserColors: object = { activeThumbColor: thumb };
  return (
    <View
      onStartShouldSetResponderCapture={(event) => {
        begin(event);
        return false;
      }}
      style={[styles.row, classes?.container]}
    >
      {children}
      <NativeSwitch
        // On phones, a switch ignores `aria-label`.
        accessibilityLabel={props['aria-label']}
        accessibilityState={{ selected: value }}
        ios_backgroundColor={IS_IOS ? track.false : undefined}
        {...browserColors}
        {...props}
        disabled={disabled}
        onValueChange={(isOn) => {
          // A disabled switch that has kept the focus can still be pressed.
          if (disabled || !isMeant()) return;
          setShown({ isOn, given: value });
          onChange(isOn);
        }}
        ref={control}
        style={[styles.field, { transform: [{ scaleX }, { scaleY }] }, classes?.field]}
        thumbColor={thumb}
        trackColor={track}
        value={shown.isOn}
      />
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // iPhones would put the switch at the top of the row.
  field: { alignSelf: 'auto' },
});
