import { IS_WEB } from '@korvane/platform';
import { type RefObject, useLayoutEffect } from 'react';

const FOCUSABLE = 'a[href], button:enabled, input:enabled, textarea:enabled, [tabindex="0"]';

/** One of the elements around a control, and which of its children leads there. */
type Place = { holder: HTMLElement; index: number };

/** The control that has lost the focus because it was disabled. Chromium takes it away at once. */
let dropped: EventTarget | null = null;
/** What a key was pressed on, and where it stood. While rows are exchanged, their order is mixed up. */
let pressed: { control: EventTarget | null; places: Place[] } | undefined;
if (IS_WEB) {
  const notePlace = ({ target }: Event) => {
    pressed = { control: target, places: findPlaces(target as HTMLElement) };
  };
  document.addEventListener('keydown', notePlace, true);
  document.addEventListener('focusout', ({ target }) => {
    dropped = (target as HTMLButtonElement).disabled ? target : null;
  });
}

/**
 * Browsers drop the focus when the control that has it is disabled or goes away, and a keyboard or a
 * screen reader would begin again at the top of the page. A disabled control keeps the focus until it
 * moves on; when a control goes away, what stands in its place gets it, or else what is near.
 */
export const useKeptFocus = (ref: RefObject<unknown>, isDisabled: boolean) => {
  useLayoutEffect(() => {
    const control = ref.current as HTMLButtonElement | null;
    if (!IS_WEB || !isDisabled || !control) return;
    if (document.activeElement !== control && dropped !== control) return;
    // `aria-disabled` still says so, and presses are ignored.
    control.disabled = false;
    control.focus({ preventScroll: true });
    dropped = null;
  }, [ref, isDisabled]);

  useLayoutEffect(() => {
    const control = ref.current as HTMLElement | null;
    return () => {
      if (!IS_WEB || !control?.matches(':focus-visible')) return;
      handOn(pressed?.control === control ? pressed.places : findPlaces(control));
    };
  }, [ref]);
};

const findPlaces = (control: HTMLElement) => {
  const places: Place[] = [];
  for (let part = control; part.parentElement; part = part.parentElement) {
    const holder = part.parentElement;
    places.push({ holder, index: Array.prototype.indexOf.call(holder.children, part) });
  }
  return places;
};

const handOn = (places: Place[]) => {
  setTimeout(() => {
    if (document.activeElement !== document.body) return;
    for (const { holder, index } of places.filter((place) => place.holder.isConnected)) {
      // Where a whole screen or a dialog has gone, its successor takes care of the focus.
      if (!holder.closest('main, [role=main]')) return;
      const target = findFocusable(holder.children[index]) ?? findFocusable(holder);
      if (target) return target.focus({ preventScroll: true });
    }
  });
};

const findFocusable = (part?: Element) =>
  part?.matches(FOCUSABLE) ? (part as HTMLElement) : part?.querySelector<HTMLElement>(FOCUSABLE);
