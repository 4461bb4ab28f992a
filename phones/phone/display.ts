import type { Host, Platform } from '../device/host.ts';
import type { Props, ViewNode } from '../device/renderer.ts';
import type { Screen } from '../device/screen.ts';
import { type Box, isField, isScroller, readFrame } from '../layout/box.ts';
import { createLayout } from '../layout/index.ts';
import { createReports } from '../layout/reports.ts';
import { createScrolling } from '../layout/scrolling.ts';
import { readArea, toScreen } from '../layout/transforms.ts';
import { createKeyboard } from './keyboard.ts';

interface Options {
  platform: Platform;
  screen: Screen;
  timers: Host['timers'];
  /** Sends an event of a view to the application. */
  dispatch(handle: object, event: string, details: object): void;
  /** Sends it to the UI thread. */
  dispatchOnInterface(tag: number, event: string, details: Props): void;
  /** Sends an event of the system to the application. */
  emit(event: string, details: object): void;
}

/** The states of a gesture that has succeeded. */
const TAP_END = { oldState: 4, state: 5 };

/** What is on the screen: the rendered views in their places, and the keyboard. */
export const createDisplay = (options: Options) => {
  const { platform, screen, timers, dispatch, dispatchOnInterface, emit } = options;
  const layout = createLayout(platform, screen);
  const readReports = createReports(layout, screen);
  const send = ({ tag, view }: Box, event: string, details: object) =>
    dispatch(view.handle, `top${event}`, { ...details, target: tag });
  const scrolling = createScrolling(platform, (box, event, details) => {
    dispatchOnInterface(box.tag, `on${event}`, { ...details });
    send(box, event, details);
  });
  const findField = () => layout.find(keyboard.getField()?.tag ?? 0);
  const keyboard = createKeyboard({
    ...{ platform, screen, timers, emit },
    dispatch(view, event) {
      // The focus of a web page is its own affair.
      if (isField(view)) dispatch(view.handle, event, { target: view.tag, text: '' });
    },
    onMove(top) {
      // In split screen, the window moves as well, and its insets change.
      if (screen.split) adaptToScreen();
      scrolling.followKeyboard(findField(), top);
    },
  });

  const taps = new Map<number, number>();
  const focused = new Set<number>();
  /** A new field can get the focus by itself, and one that has gone loses it. */
  const followField = (changed: Box[]) => {
    const field = findField();
    if (keyboard.getField() && !(field && layout.isListed(field))) keyboard.leave();
    for (const { tag, view, props } of changed) {
      if (!isField(view) || !props.autoFocus || focused.has(tag)) continue;
      focused.add(tag);
      keyboard.focus(view);
    }
  };
  let isWaiting = false;
  const reportSoon = () => {
    if (isWaiting) return;
    isWaiting = true;
    timers.after(() => {
      isWaiting = false;
      const changed = layout.takeChanges();
      for (const box of changed) {
        for (const [event, details] of readReports(box)) send(box, event, details);
        if (isScroller(box.view)) scrolling.followHeight(box, findField());
        if (box.tag === keyboard.getField()?.tag) scrolling.followText(box);
      }
      followField(changed);
    });
  };

  const adaptToScreen = () => {
    layout.adaptToScreen();
    reportSoon();
  };
  const write = (tag: number, text: string) => {
    layout.write(tag, text);
    reportSoon();
  };

  return {
    platform,
    layout,
    scrolling,
    keyboard,
    render(views: ViewNode[]) {
      layout.render(views);
      reportSoon();
    },
    adaptToScreen,
    /** Applies props that don't come from React, such as those of animations. */
    animate(tag: number, props: Props) {
      layout.animate(tag, props);
      reportSoon();
    },
    write,
    measure(tag: number) {
      const box = layout.find(tag);
      if (!box) return undefined;
      const { x: pageX, y: pageY } = toScreen(box, readArea(box));
      return { ...readFrame(box), pageX, pageY };
    },
    addTap: (tag: number, handlerTag: number) => void taps.set(tag, handlerTag),
    /** Taps a view that handles this on the UI thread. Returns whether it does. */
    tap(box: Box | undefined) {
      const handlerTag = taps.get(box?.tag ?? 0);
      if (!box || !handlerTag) return false;
      const end = { handlerTag, ...TAP_END };
      dispatchOnInterface(box.tag, 'onGestureHandlerStateChange', end);
      return true;
    },
    /** Carries out what the application wants from a native view. */
    command(tag: number, name: string, values: unknown[]) {
      const box = layout.find(tag);
      if (!box) return;
      if (name === 'scrollTo')
        scrolling.scrollTo(box, { x: Number(values[0] ?? 0), y: Number(values[1] ?? 0) });
      if (name === 'scrollToEnd') scrolling.scrollTo(box, { x: Infinity, y: Infinity });
      if (name === 'focus') keyboard.focus(box.view);
      if (name === 'blur' && keyboard.getField()?.tag === tag) keyboard.leave();
      if (name === 'setTextAndSelection' && typeof values[1] === 'string') write(tag, values[1]);
    },
  };
};

export type Display = ReturnType<typeof createDisplay>;
