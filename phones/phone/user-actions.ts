import { setTimeout as sleep } from 'node:timers/promises';
import type { Device } from '../device/index.ts';
import type { ViewNode } from '../device/renderer.ts';
import { isField, isPage, type Point } from '../layout/box.ts';
import { findTouched } from '../layout/touch.ts';
import type { Display } from './display.ts';
import type { Failures } from './failures.ts';
import type { Finger } from './finger.ts';
import { createReach, type Intent, PATIENCE_MS } from './reach.ts';
import {
  findShown,
  findSwiped,
  findWay,
  isRawText,
  listInside,
  readId,
  readShownTexts,
} from './views.ts';

/** Short, because a quick tap must work, too. */
const PRESS_MS = 20;
/**
 * The time in which a person sees a change and reacts. No test waits for it: the touches only carry
 * the time at which a person would have pressed. It is long, so that the pauses of a busy machine
 * within a touch don't matter.
 */
const REACTION_MS = 5000;
/** Between the two touches of a double press. */
const DOUBLE_PRESS_MS = 300;
const KEY_MS = 10;
/** Until the application has adapted to the keyboard. */
const OPENING_MS = 400;

type PutFinger = (detector: ViewNode, x: number) => Finger | undefined;
type Write = (page: number, text: string) => boolean;
type Find = () => ViewNode | undefined;

/** The user's actions: finds views on the screen, presses them and types. */
export const createUserActions = (
  device: Device,
  display: Display,
  putFinger: PutFinger,
  writeInPage: Write,
  failures: Failures,
) => {
  const { keyboard, layout } = display;
  const { addTouch, check, explain } = failures;
  let changes = 0;
  /** When the last touch has ended, by its own time. */
  let touchEnd = 0;
  const findId = (id: string) => () => findShown(layout, ({ props }) => readId(props) === id);
  const findText = (text: string | RegExp) => () =>
    findShown(layout, (view) => {
      const shown = String(view.props.text);
      return isRawText(view) && (text instanceof RegExp ? text.test(shown) : shown === text);
    });
  const find = (name: string) => () => findId(name)() ?? findText(name)();
  const findPage = () => findShown(layout, isPage);

  const wait = async <Found>(what: string, look: () => Found | undefined): Promise<Found> => {
    const end = performance.now() + PATIENCE_MS;
    for (;;) {
      check();
      const found = look();
      if (found) return found;
      if (performance.now() > end) {
        const texts = readShownTexts(layout).join(' | ');
        throw explain(`the screen shows no ${what}. Its texts are: ${texts.slice(0, 2000)}`);
      }
      await sleep(20);
    }
  };
  const see = (id: string) => wait(id, findId(id));
  const reach = createReach(device, display, failures);

  /** Returns the tag of the view that responds, and the function that lifts the finger. */
  const touch = async ({ x, y }: Point, { handle, tag }: ViewNode, start: number, time: number) => {
    const place = { pageX: x, pageY: y, locationX: 5, locationY: 5 };
    const finger = { ...place, identifier: 0, target: tag, force: 0, timestamp: start };
    const down = { ...finger, touches: [finger], changedTouches: [finger] };
    device.dispatch(handle, 'topTouchStart', down);
    await sleep(time);
    touchEnd = start + time;
    const lifted = { ...finger, timestamp: touchEnd };
    const lift = () =>
      device.dispatch(handle, 'topTouchEnd', { ...lifted, touches: [], changedTouches: [lifted] });
    return { responder: device.takeResponder(), lift };
  };
  /** Returns whether the touch was lost: to another view, or because the control was replaced. */
  const tap = async (name: string, find: Find, intent: Intent, time = PRESS_MS) => {
    await wait(name, find);
    const { x, y, touched, control } = await reach(name, find, intent);
    addTouch(name);
    const start = Math.max(performance.now(), touchEnd) + REACTION_MS;
    const { responder, lift } = await touch({ x, y }, touched, start, time);
    const isLost =
      control !== undefined &&
      ((responder ?? control.tag) !== control.tag || !layout.find(control.tag));
    lift();
    if (isField(touched) || isPage(touched)) keyboard.focus(touched);
    if (isSwitch(touched)) {
      const value = !(touched.props.value ?? touched.props.on);
      device.dispatch(touched.handle, 'topChange', { value, target: touched.tag });
    }
    await sleep(50);
    check();
    return isLost;
  };
  const press = async (name: string, find: Find, time?: number) => {
    // Scrolling views can take the first touch to close the keyboard. Then the user presses again.
    const isLost = await tap(name, find, 'press', time);
    if (isLost && find()) await tap(name, find, 'press', time);
  };

  /** Waits until something is in sight above the keyboard. */
  const seeAboveKeyboard = (name: string, find: Find) => reach(name, find, 'type');

  const openKeyboard = async (name: string, find: Find) => {
    const isOpen = keyboard.isOpen();
    await press(name, find);
    if (!isOpen) await sleep(OPENING_MS);
    await seeAboveKeyboard(name, find);
  };
  /**
   * Types character by character, and fails if the application changes the text meanwhile, because
   * keyboards that compose words would lose them.
   */
  const type = async (id: string, text: string) => {
    await openKeyboard(id, findId(id));
    const { tag, handle } = await see(id);
    device.takeCorrections();
    for (let end = 1; end <= text.length; end += 1) {
      const typed = text.slice(0, end);
      changes += 1;
      display.write(tag, typed);
      device.dispatch(handle, 'topChange', { target: tag, text: typed, eventCount: changes });
      const selection = { start: end, end };
      device.dispatch(handle, 'topSelectionChange', { target: tag, selection });
      await sleep(KEY_MS);
      check();
      for (const [known, written] of device.takeCorrections()) {
        if (known === changes && written !== null && written !== typed) {
          throw new Error(`The application replaced the typed text "${typed}" by "${written}".`);
        }
      }
    }
    await seeAboveKeyboard(id, findId(id));
  };

  return {
    /** Waits for a view with this `testID`. Returns the topmost one if there are several. */
    see,
    /** Waits for a text that equals the given one, or matches the pattern. */
    read: (text: string | RegExp) => wait(`"${text}"`, findText(text)),
    /**
     * Touches the topmost view where the control is drawn, and fails if that is another one. Like a
     * user, it scrolls to the control, waits until a message has gone, and closes the keyboard.
     */
    press: (id: string, time?: number) => press(id, findId(id), time),
    /** Waits until a control could be pressed, for instance because it has slid in. */
    reach: async (id: string) => void (await reach(id, findId(id), 'press')),
    /**
     * Presses a control, which is known by its label for screen readers, and quickly once more the
     * place where it was, whatever is there by then.
     */
    async pressTwice(label: string) {
      const find = () => findShown(layout, ({ props }) => props.accessibilityLabel === label);
      const { x, y } = await reach(label, find, 'press');
      await press(label, find);
      const next = findTouched(layout, { x, y });
      if (next) (await touch({ x, y }, next.view, touchEnd + DOUBLE_PRESS_MS, PRESS_MS)).lift();
      await sleep(50);
      check();
    },
    /** For elements without a `testID`. */
    pressText: (text: string) => press(`"${text}"`, findText(text)),
    /**
     * Presses a control, by its `testID` or text, that must be in sight above the keyboard and work
     * while it is open.
     */
    async pressWhileTyping(name: string) {
      const isLost = await tap(name, find(name), 'type');
      if (isLost) throw new Error(`While the keyboard is open, ${name} ignores touches.`);
    },
    /** Opens the keyboard with a press on a field, and types. The field must stay in sight. */
    type,
    /** Returns how many points are between the keyboard and a view that is in sight above it. */
    async measureAboveKeyboard(id: string) {
      await seeAboveKeyboard(id, findId(id));
      const { pageY, height } = display.measure((await see(id)).tag) ?? { pageY: 0, height: 0 };
      return keyboard.readTop() - pageY - height;
    },
    /** Types into the page of a web view, like into a field. */
    async write(text: string) {
      const name = 'the page to write in';
      await openKeyboard(name, findPage);
      const page = await wait(name, findPage);
      await wait(name, () => writeInPage(page.tag, text));
      await sleep(KEY_MS);
      await seeAboveKeyboard(name, findPage);
    },
    /** Swipes to the right on an iPhone, which closes a screen if its stack allows it. */
    async swipeBack() {
      const screen = findSwiped(layout);
      if (screen) device.dispatch(screen.handle, 'topDismissed', { dismissCount: 1 });
      await sleep(50);
      check();
    },
    /** Returns the height that a page of the internet has left while the user types in it. */
    async measurePage() {
      const page = await wait('page to type in', findPage);
      const read = () => display.measure(page.tag) ?? { height: 0, pageY: 0 };
      const before = read();
      keyboard.focus(page);
      await sleep(OPENING_MS);
      const now = read();
      // On iOS, a page makes room for the part of the keyboard that has covered it at first.
      const { height, pageY } = display.platform === 'ios' ? before : now;
      const covered = Math.max(0, pageY + height - keyboard.readTop());
      keyboard.leave();
      await sleep(OPENING_MS);
      return now.height - covered;
    },
    /** Presses a link on the page of a web view. */
    async followInPage(url: string) {
      const { handle } = await wait('page with links', findPage);
      const request = { url, isTopFrame: true, lockIdentifier: 1 };
      device.dispatch(handle, 'topShouldStartLoadWithRequest', request);
      await sleep(50);
      check();
    },
    /** Ends the page of a web view, as the system does without enough memory. */
    async losePage() {
      const { handle } = await wait('page to lose', findPage);
      device.dispatch(handle, 'topRenderProcessGone', { didCrash: false });
      device.dispatch(handle, 'topContentProcessDidTerminate', {});
      await sleep(50);
      check();
    },
    /**
     * Puts a finger on a view with gestures, such as a chart, that is inside or around this
     * `testID`.
     */
    async touch(id: string, x: number): Promise<Finger> {
      const isDetector = ({ viewName }: ViewNode) => viewName === 'RNGestureHandlerDetector';
      await see(id);
      const { view } = await reach(id, findId(id), 'gesture');
      return wait(`place for gestures around ${id}`, () => {
        const way = findWay(device.getViews(), view);
        const detector = listInside(view).findLast(isDetector) ?? way.findLast(isDetector);
        return detector && putFinger(detector, x);
      });
    },
    /** Waits, so that animations and requests can end, and reports their errors. */
    async pause(time = 500) {
      await sleep(time);
      check();
    },
  };
};

const isSwitch = ({ viewName }: ViewNode) => viewName.endsWith('Switch');
