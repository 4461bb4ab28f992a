import { navigationRef } from './service';

/*
 * A screen that another one covers isn't drawn, and whatever has the focus in it loses it. Whoever
 * goes back goes on from there, and not from the top.
 */

/** What had the focus last, by the key of its screen. */
const places = new Map<string, WeakRef<HTMLElement>>();

const getScreen = () => navigationRef.current?.getCurrentRoute()?.key ?? '';

document.addEventListener('focusin', ({ target }) => {
  // Without a keyboard, nobody sees where the focus is; and a field would open a phone's.
  const isPlace = target instanceof HTMLElement && target.matches(':focus-visible');
  if (isPlace && !target.matches('input, textarea')) places.set(getScreen(), new WeakRef(target));
  else places.delete(getScreen());
});

/** For when another screen is shown. */
export const returnFocus = () => {
  if (document.activeElement !== document.body) return;
  places.get(getScreen())?.deref()?.focus({ preventScroll: true });
};
