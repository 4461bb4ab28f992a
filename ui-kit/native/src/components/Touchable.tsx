import { IS_IOS, IS_WEB } from '@korvane/platform';
import { Interactions, mergeRefs } from '@korvane/utils';
import { type ComponentProps, type ComponentRef, type KeyboardEvent, useRef } from 'react';
import { type AccessibilityRole, TouchableOpacity } from 'react-native';
import { createDynamicStyles } from '../styles/dynamic-styles';
import { useKeptFocus } from './Button/use-kept-focus';
import { useMeantPress } from './presses/use-meant-press';

type Props = ComponentProps<typeof TouchableOpacity> & {
  /** Controls of the same group count as one if they are pressed quickly, such as back buttons. */
  pressGroup?: string;
};

/** The opacity of a view while it is pressed. */
export const DEFAULT_ACTIVE_OPACITY = 0.7;

/**
 * A view that can be pressed. It gets paler while pressed, and has an outline if the keyboard
 * focuses it in a browser.
 */
export const Touchable = ({
  accessibilityRole,
  accessibilityState = {},
  onPress,
  onPressIn,
  pressGroup,
  ref,
  style,
  ...props
}: Props) => {
  const styles = useStyles();
  const press = useMeantPress({
    onPress:
      onPress &&
      ((event) => {
        Interactions.press(props.testID);
        onPress(event);
      }),
    onPressIn,
    pressGroup,
  });
  const control = useRef<ComponentRef<typeof TouchableOpacity>>(null);
  useKeptFocus(control, Boolean(props.disabled));
  const { busy, checked, disabled, expanded, selected } = accessibilityState;
  const role = IS_WEB
    ? toBrowserRole(accessibilityRole)
    : toPhoneRole(props.role ?? accessibilityRole);
  const chosenAttribute = IS_WEB && role && CHOSEN_ATTRIBUTES[role];
  return (
    <TouchableOpacity
      accessibilityRole={role}
      activeOpacity={DEFAULT_ACTIVE_OPACITY}
      // Browsers only support these names of the states, phones support both.
      aria-busy={busy}
      aria-disabled={disabled}
      aria-expanded={expanded}
      {...(chosenAttribute
        ? { [chosenAttribute]: checked ?? selected }
        : { 'aria-checked': checked, 'aria-selected': selected })}
      {...KEYS}
      {...props}
      {...press}
      ref={mergeRefs([control, ref])}
      style={[styles.touchable, style]}
    />
  );
};

/** Browsers have no role for a picture that can be pressed. */
const toBrowserRole = (role?: AccessibilityRole) => (role === 'imagebutton' ? 'button' : role);

/** On phones, `TouchableOpacity` ignores `role`, so it gets this role as `accessibilityRole`. */
const toPhoneRole = (role?: AccessibilityRole) => role && (ROLES_OF_PHONES[role] ?? role);

/** Roles that the system doesn't know. iPhones would say nothing, and Android would throw. */
const ROLES_OF_PHONES: Partial<Record<string, AccessibilityRole>> = {
  option: 'button',
  ...(IS_IOS && { combobox: 'button', menuitem: 'button', tab: 'button' }),
};

/** The attribute for the chosen state, for those roles that support only one. */
const CHOSEN_ATTRIBUTES: Partial<Record<string, string>> = {
  button: 'aria-pressed',
  checkbox: 'aria-checked',
  menuitem: 'aria-current',
  radio: 'aria-checked',
};

/** Roles that the space bar must press as well. react-native-web only does so for buttons. */
const CONTROLS = ['checkbox', 'combobox', 'radio', 'tab'];

const pressBySpace = (event: KeyboardEvent<HTMLElement>) => {
  const { currentTarget: control, key, repeat, target } = event;
  const role = control.getAttribute('role') ?? '';
  if (key !== ' ' || target !== control || !CONTROLS.includes(role)) return;
  // Keeps the page from scrolling.
  event.preventDefault();
  if (!repeat) control.click();
};

const KEYS: object = IS_WEB ? { onKeyDownCapture: pressBySpace } : {};

const useStyles = createDynamicStyles(({ palette }) => ({
  touchable: { outlineColor: palette.focusOutline, outlineOffset: 2 },
}));
