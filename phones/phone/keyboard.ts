import type { Host, Platform } from '../device/host.ts';
import type { ViewNode } from '../device/renderer.ts';
import type { Screen } from '../device/screen.ts';

/** The height of the line with suggested words, which appears shortly after the keyboard. */
const SUGGESTIONS_HEIGHT = 50;
const SUGGESTIONS_MS = 50;
/** In this time, another field can get the focus, so that the keyboard stays. */
const CHANGE_MS = 30;
/** In split screen, Android moves the lower window up with the keyboard, over a part of the other. */
const MOST_COVERED = 0.7;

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
  /** How much of the window it covers. */
  let covered = 0;
  /** The height of the navigation bar, as far as it is in front of the window without a keyboard. */
  let bar = 0;

  const move = (next: number) => {
    if (next === height) return;
    if (height === 0) bar = screen.insets.bottom;
    height = next;
    const { top, displayHeight } = screen.split ?? { top: 0, displayHeight: screen.height };
    const event = height > 0 ? 'Show' : 'Hide';
    const bottom = top + screen.height - Math.min(height, top * MOST_COVERED);
    covered = Math.max(0, bottom - displayHeight + height);
    screen.insets.bottom = Math.max(0, bottom - displayHeight + bar);
    // The place is that on the display, but the height is that of the covered part of the window.
    const place = { screenX: 0, screenY: bottom - covered, width: screen.width, height: covered };
    const details = { duration: 0, easing: 'keyboard', endCoordinates: place };
    if (platform === 'ios') emit(`keyboardWill${event}`, details);
    // On Android, the height doesn't include the navigation bar.
    else if (height > 0) place.height -= screen.insets.bottom;
    emit(`keyboardDid${event}`, details);
    onMove(screen.height - covered);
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
    readTop: () => (height > 0 ? screen.height - covered : Infinity),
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
