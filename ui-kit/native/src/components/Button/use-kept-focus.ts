import { IS_WEB } from '@korvane/platform';
import { type RefObject, useLayoutEffect } from 'react';

/** Fields for a search are left out, because they open it when they get the focus. */
const FOCUSABLE =
  'a[href], button:enabled, input:enabled:not([enterkeyhint=search]), textarea:enabled, [tabindex="0"]';

/** An ancestor of a control, and the index of its child that contains the control. */
type Place = { parent: HTMLElement; index: number };

/**
 * The control that has lost the focus because it was disabled. Chromium removes the focus at once.
 */
let unfocused: EventTarget | null = null;
/**
 * The control that a key was pressed on, and its place. Stored early, because the order of rows is
 * mixed up while they are replaced.
 */
let pressed: { control: EventTarget | null; places: Place[] } | undefined;
if (IS_WEB) {
  const storePlaces = ({ target }: Event) => {
    pressed = { control: target, places: findPlaces(target as HTMLElement) };
  };
  document.addEventListener('keydown', storePlaces, true);
  document.addEventListener('focusout', ({ target }) => {
    unfocused = (target as HTMLButtonElement).disabled ? target : null;
  });
}

/**
 * Browsers remove the focus from a control that is disabled or removed. Users of a keyboard or a
 * screen reader would then start again at the top of the page. With this hook, a disabled control
 * keeps the focus. When a control is removed, the one in its place gets the focus, or else one
 * nearby.
 */
export const useKeptFocus = (ref: RefObject<unknown>, isDisabled: boolean) => {
  useLayoutEffect(() => {
    const control = ref.current as HTMLButtonElement | null;
    if (!IS_WEB || !isDisabled || !control) return;
    if (document.activeElement !== control && unfocused !== control) return;
    // `aria-disabled` still marks it as disabled, and presses are ignored.
    control.disabled = false;
    control.focus({ preventScroll: true });
    unfocused = null;
  }, [ref, isDisabled]);

  useLayoutEffect(() => {
    const control = ref.current as HTMLElement | null;
    return () => {
      if (!IS_WEB || !control?.matches(':focus-visible')) return;
      focusNearby(pressed?.control === control ? pressed.places : findPlaces(control));
    };
  }, [ref]);
};

const findPlaces = (control: HTMLElement) => {
  const places: Place[] = [];
  for (let element = control; element.parentElement; element = element.parentElement) {
    const parent = element.parentElement;
    places.push({ parent, index: Array.prototype.indexOf.call(parent.children, element) });
  }
  return places;
};

const focusNearby = (places: Place[]) => {
  setTimeout(() => {
    if (document.activeElement !== document.body) return;
    for (const { parent, index } of places.filter((place) => place.parent.isConnected)) {
      // When a whole screen or dialog was removed, the next one sets the focus itself.
      if (!parent.closest('main, [role=main]')) return;
      const target = findFocusable(parent.children[index]) ?? findFocusable(parent);
      if (target) return target.focus({ preventScroll: true });
    }
  });
};

const findFocusable = (element?: Element) =>
  element?.matches(FOCUSABLE)
    ? (element as HTMLElement)
    : element?.querySelector<HTMLElement>(FOCUSABLE);
