import type { HostInstance, ScrollViewInstance } from 'react-native';

/** Until the keyboard has opened, and the screen has become smaller. */
const OPENING_MS = 350;
const LABEL_HEIGHT = 28;
/** The space for an error and the next control, such as the button that sends the form. */
const NEXT_HEIGHT = 96;

/**
 * Scrolls to the field that has got the focus, unless it is in sight together with what comes next.
 * Phones do nothing, or show only the field.
 */
export const revealField = (field: HostInstance) => void setTimeout(scrollTo, OPENING_MS, field);

const scrollTo = (field: HostInstance) => {
  const { top, bottom } = field.getBoundingClientRect();
  for (let view = field.parentElement; view; view = view.parentElement) {
    const list = view as Partial<ScrollViewInstance>;
    const content = list.getInnerViewRef?.()?.getBoundingClientRect();
    const sight = view.getBoundingClientRect();
    // Others can't be scrolled, or only sideways.
    if (!content || content.height <= sight.height) continue;
    // Of a field that is too high, people rather need the end.
    const start = Math.max(top - LABEL_HEIGHT, bottom - sight.height);
    const isInSight = top >= sight.top && bottom + NEXT_HEIGHT <= sight.bottom;
    if (!isInSight) list.scrollTo?.({ y: start - content.top });
    return;
  }
};
