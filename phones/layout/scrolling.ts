import type { Platform } from '../device/host.ts';
import { type Box, isScroller, type Point, readFrame } from './box.ts';
import { toScreen } from './transforms.ts';

type Send = (box: Box, event: string, details: object) => void;

/** The scrolling views around a box, the nearest one first. */
export const listScrollers = (box: Box | undefined): Box[] => {
  if (!box?.parent) return [];
  const outer = listScrollers(box.parent);
  return isScroller(box.parent.view) ? [box.parent, ...outer] : outer;
};

/** The first child can be the spinner of a refresh. */
const findContent = ({ children }: Box) =>
  children.find(({ view }) => view.viewName.includes('Content')) ?? children.at(-1);

const START = { x: 0, y: 0 };
const MOTION = ['Scroll', 'MomentumScrollEnd'];
const DRAG = ['ScrollBeginDrag', 'Scroll', 'ScrollEndDrag', 'MomentumScrollEnd'];

/** Moves the content of scrolling views, and tells the application about it. */
export const createScrolling = (platform: Platform, send: Send) => {
  /** What iOS adds below the content, so that the keyboard doesn't cover it. */
  const extraHeights = new Map<Box, number>();
  const heights = new WeakMap<Box, number>();

  const scrollTo = (box: Box, wanted: Point, events = MOTION) => {
    const content = findContent(box);
    const { width, height } = content ? readFrame(content) : box.frame;
    const contentSize = { width, height };
    const whole = height + (extraHeights.get(box) ?? 0);
    const x = Math.max(0, Math.min(wanted.x, width - box.frame.width));
    const y = Math.max(0, Math.min(wanted.y, whole - box.frame.height));
    if (x === box.offset.x && y === box.offset.y) return;
    box.offset = { x, y };
    const details = {
      contentOffset: box.offset,
      contentSize,
      layoutMeasurement: { width: box.frame.width, height: box.frame.height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      zoomScale: 1,
    };
    for (const event of events) send(box, event, details);
  };
  const scrollBy = (box: Box, { x, y }: Point, events = MOTION) =>
    scrollTo(box, { x: box.offset.x + x, y: box.offset.y + y }, events);

  /** Android scrolls until the lower edge of the field is in sight. */
  const reveal = (field: Box, scroller: Box) => {
    if (platform !== 'android') return;
    const end = toScreen(scroller, { x: 0, y: scroller.frame.height }).y;
    const y = Math.max(0, toScreen(field, { x: 0, y: field.frame.height }).y - end);
    scrollBy(scroller, { x: 0, y });
  };

  return {
    scrollTo,
    /** Scrolls as the user does, with a finger. */
    drag: (box: Box, distance: Point) => scrollBy(box, distance, DRAG),
    /** iOS scrolls a field with the focus only in views that follow the keyboard. */
    followKeyboard(field: Box | undefined, keyboardTop: number) {
      extraHeights.clear();
      if (!field || platform !== 'ios') return;
      for (const scroller of listScrollers(field)) {
        if (!scroller.props.automaticallyAdjustKeyboardInsets) continue;
        const bottom = toScreen(scroller, { x: 0, y: scroller.frame.height }).y;
        extraHeights.set(scroller, Math.max(0, bottom - keyboardTop));
        const fieldBottom = toScreen(field, { x: 0, y: field.frame.height }).y;
        scrollBy(scroller, { x: 0, y: Math.max(0, fieldBottom - keyboardTop) });
      }
    },
    /** Android keeps the field with the focus in sight when a view around it becomes lower. */
    followHeight(scroller: Box, field: Box | undefined) {
      const old = heights.get(scroller) ?? 0;
      heights.set(scroller, scroller.frame.height);
      if (!field || old <= scroller.frame.height || !listScrollers(field).includes(scroller))
        return;
      const wasInSight = toScreen(field, START).y < toScreen(scroller, START).y + old;
      if (wasInSight) reveal(field, scroller);
    },
    /** Android also scrolls to the line in which the user writes. */
    followText(field: Box) {
      for (const scroller of listScrollers(field)) reveal(field, scroller);
    },
  };
};
