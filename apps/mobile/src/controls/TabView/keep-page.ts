import { SIDEWAYS } from '../arrow-keys';

/** These use the arrow keys themselves. */
const FIELDS = 'input, textarea, select, [contenteditable=true]';

/**
 * Keeps the browser from scrolling to another page with the arrow keys, which would hide the
 * control with the focus. Content that scrolls sideways inside a page still does.
 */
export const keepPage = (event: KeyboardEvent) => {
  const count = SIDEWAYS[event.key];
  const hasModifier = event.altKey || event.ctrlKey || event.metaKey || event.shiftKey;
  const target = event.target as HTMLElement;
  if (!count || hasModifier || target.closest(FIELDS)) return;
  let element: HTMLElement | null = target;
  while (element && element !== event.currentTarget) {
    if (canScroll(element, count)) return;
    element = element.parentElement;
  }
  event.preventDefault();
};

const canScroll = (element: HTMLElement, count: number) => {
  const { clientWidth, scrollLeft, scrollWidth } = element;
  const rest = count < 0 ? scrollLeft : scrollWidth - clientWidth - scrollLeft;
  return rest >= 1 && /auto|scroll/.test(getComputedStyle(element).overflowX);
};
