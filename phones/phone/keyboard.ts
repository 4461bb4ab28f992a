import type { Host, Platform } from '../device/host.ts';
import type { ViewNode } from '../device/renderer.ts';
import type { Screen } from '../device/screen.ts';

/** The height of the line with suggested words, which appears shortly after the keyboard. */
const SUGGESTIONS_HEIGHT = 50;
const SUGGESTIONS_MS = 50;
/** In this time, another field can get the focus, so that the keyboard stays. */
const CHANGE_MS = 30;

interface Options {
  platform: Platform;
  screen: Screen;
  timers: Host['timers'];
  dispatch(view: ViewNode, event: string): void;
  emit(event: string, details: object): void;
  /** Called with the upper edge of the keyboard whenever it has moved. */
  onMove(top: number): void;
}

/**
 * Opens for the field with the focus, over the application and without changing its size, as on iOS
 * and newer versions of Android.
 */
export const createKeyboard = (options: Options) => {
  const { platform, screen, timers, dispatch, emit, onMove } = options;
  let field: ViewNode | undefined;
  let height = 0;

  const move = (next: number) => {
    if (next === height) return;
    height = next;
    const event = height > 0 ? 'Show' : 'Hide';
    const place = { screenX: 0, screenY: screen.height - height, width: screen.width, height };
    const details = { duration: 0, easing: 'keyboard', endCoordinates: place };
    if (platform === 'ios') emit(`keyboardWill${event}`, details);
    // On Android, the height doesn't include the navigation bar.
    else place.height = Math.max(0, height - screen.insets.bottom);
    emit(`keyboardDid${event}`, details);
    onMove(screen.height - height);
  };
  const open = () => {
    if (height > 0) return;
    move(screen.keyboardHeight - SUGGESTIONS_HEIGHT);
    timers.after(() => height > 0 && move(screen.keyboardHeight), SUGGESTIONS_MS);
  };
  const leave = () => {
    if (!field) return;
    dispatch(field, 'topBlur');
    field = undefined;
    timers.after(() => !field && move(0), CHANGE_MS);
  };

  return {
    getField: () => field,
    isOpen: () => height > 0,
    /** The place of its upper edge. */
    readTop: () => (height > 0 ? screen.height - height : Infinity),
    /** Gives a text field or an editable page the focus. */
    focus(view: ViewNode) {
      if (view.tag !== field?.tag) {
        if (field) dispatch(field, 'topBlur');
        field = view;
        dispatch(view, 'topFocus');
      }
      open();
    },
    leave,
    /** With iOS's number pads, and in fields with several lines, no key closes the keyboard. */
    canBeClosed: () =>
      platform === 'android' ||
      !(field?.props.multiline || /pad|numeric/.test(String(field?.props.keyboardType))),
  };
};
