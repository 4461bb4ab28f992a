import { navigationRef } from './service';

/*
 * A screen that another one covers is hidden, so its focused element loses the focus. When the user
 * goes back, that element gets the focus again, so that the keyboard doesn't begin at the top.
 */

/** The element that had the focus last, by the key of its screen. */
const focused = new Map<string, WeakRef<HTMLElement>>();

const getScreen = () => navigationRef.current?.getCurrentRoute()?.key ?? '';

document.addEventListener('focusin', ({ target }) => {
  // Only for users of a keyboard. Fields are left out, because they would open a phone's keyboard.
  const isKept = target instanceof HTMLElement && target.matches(':focus-visible');
  if (isKept && !target.matches('input, textarea')) focused.set(getScreen(), new WeakRef(target));
  else focused.delete(getScreen());
});

/** To be called when another screen is shown. */
export const returnFocus = () => {
  if (document.activeElement !== document.body) return;
  focused.get(getScreen())?.deref()?.focus({ preventScroll: true });
};
