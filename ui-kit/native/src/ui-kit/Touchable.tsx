import { IS_WEB } from '@korvane/platform';
import { Interactions, mergeRefs } from '@korvane/utils';
import { type ComponentProps, type ComponentRef, type KeyboardEvent, useRef } from 'react';
import { TouchableOpacity } from 'react-native';
import { createDynamicStyles } from '../styles/dynamic-styles';
import { useKeptFocus } from './Button/use-kept-focus';

/** How much of a touchable view is seen while it is pressed. */
export const DEFAULT_ACTIVE_OPACITY = 0.7;

/** What answers to a press by growing paler, and shows a keyboard's focus in a browser. */
export const Touchable = ({
  accessibilityRole,
  accessibilityState = {},
  onPress,
  ref,
  style,
  ...props
}: ComponentProps<typeof TouchableOpacity>) => {
  const styles = useStyles();
  const control = useRef<ComponentRef<typeof TouchableOpacity>>(null);
  useKeptFocus(control, Boolean(props.disabled));
  const { busy, checked, disabled, expanded, selected } = accessibilityState;
  // Browsers know no picture that can be pressed.
  const role = IS_WEB && accessibilityRole === 'imagebutton' ? 'button' : accessibilityRole;
  const nameOfChoice = IS_WEB && role && CHOSEN[role];
  return (
    <TouchableOpacity
      accessibilityRole={role}
      activeOpacity={DEFAULT_ACTIVE_OPACITY}
      // Browsers know a state by these names alone, devices by either.
      aria-busy={busy}
      aria-disabled={disabled}
      aria-expanded={expanded}
      {...(nameOfChoice
        ? { [nameOfChoice]: checked ?? selected }
        : { 'aria-checked': checked, 'aria-selected': selected })}
      {...KEYS}
      {...props}
      onPress={
        onPress &&
        ((event) => {
          Interactions.press(props.testID);
          onPress(event);
        })
      }
      ref={mergeRefs([control, ref])}
      style={[styles.touchable, style]}
    />
  );
};

/** How browsers call what is chosen, where each role knows one name alone. */
const CHOSEN: Partial<Record<string, string>> = {
  button: 'aria-pressed',
  checkbox: 'aria-checked',
  menuitem: 'aria-current',
  radio: 'aria-checked',
};

/** What a keyboard presses by the space bar, too; the browser's layer knows that for buttons alone. */
const CONTROLS = ['checkbox', 'combobox', 'radio', 'tab'];

const pressBySpace = (event: KeyboardEvent<HTMLElement>) => {
  const { currentTarget: control, key, repeat, target } = event;
  const role = control.getAttribute('role') ?? '';
  if (key !== ' ' || target !== control || !CONTROLS.includes(role)) return;
  // The page would scroll.
  event.preventDefault();
  if (!repeat) control.click();
};

const KEYS: object = IS_WEB ? { onKeyDownCapture: pressBySpace } : {};

const useStyles = createDynamicStyles(({ palette }) => ({
  touchable: { outlineColor: palette.focusOutline, outlineOffset: 2 },
}));
