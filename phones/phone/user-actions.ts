import { setTimeout as sleep } from 'node:timers/promises';
import type { Device } from '../device/index.ts';
import type { ViewNode } from '../device/renderer.ts';
import type { Finger } from './finger.ts';
import type { createKeyboard } from './keyboard.ts';

const WAIT_TIMEOUT_MS = 10_000;
/** Short, because a quick tap must work, too. */
const PRESS_MS = 20;
/** The height by which the keyboard grows while it is open. */
const MORE_ROWS = 50;

type PutFinger = (detector: ViewNode, x: number) => Finger | undefined;
type Write = (page: number, text: string) => boolean;

/** The user's actions: finds views on the screen, presses them and types. */
export const createUserActions = (
  device: Device,
  putFinger: PutFinger,
  writeInPage: Write,
  keyboard: ReturnType<typeof createKeyboard>,
  check: () => void,
) => {
  let changes = 0;
  const getViews = () => device.getViews().map(showOnly);

  const wait = async <Found>(what: string, look: () => Found | undefined): Promise<Found> => {
    const end = performance.now() + WAIT_TIMEOUT_MS;
    for (;;) {
      check();
      const found = look();
      if (found) return found;
      if (performance.now() > end) {
        const texts = readTexts(getViews()).join(' | ');
        throw new Error(`The screen has no ${what}. Its texts are: ${texts.slice(0, 2000)}`);
      }
      await sleep(20);
    }
  };

  const see = (id: string) =>
    wait(id, () => findTopmost(getViews(), ({ props }) => readId(props) === id));

  const press = async (view: ViewNode, time = PRESS_MS) => {
    const { tag, handle } = findResponder(device.getViews(), view);
    const touch = {
      ...{ identifier: 0, target: tag, force: 0, timestamp: performance.now() },
      ...{ pageX: 50, pageY: 50, locationX: 5, locationY: 5 },
    };
    device.dispatch(handle, 'topTouchStart', {
      ...touch,
      touches: [touch],
      changedTouches: [touch],
    });
    await sleep(time);
    device.dispatch(handle, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    await sleep(50);
    check();
  };

  const type = async ({ tag, handle }: ViewNode, texts: string[]) => {
    device.dispatch(handle, 'topFocus', { target: tag, text: '' });
    device.takeCorrections();
    for (const text of texts) {
      changes += 1;
      device.dispatch(handle, 'topChange', { target: tag, text, eventCount: changes });
      const selection = { start: text.length, end: text.length };
      device.dispatch(handle, 'topSelectionChange', { target: tag, selection });
      await sleep(20);
      check();
      for (const [known, written] of device.takeCorrections()) {
        if (known === changes && written !== null && written !== text) {
          throw new Error(`The application replaced the typed text "${text}" by "${written}".`);
        }
      }
    }
  };

  return {
    /** Waits for a view with this `testID`. Returns the topmost one if there are several. */
    see,
    /** Waits for a text that equals the given one, or matches the pattern. */
    read(text: string | RegExp) {
      const isMatch = (shown: string) =>
        typeof text === 'string' ? shown === text : text.test(shown);
      return wait(`"${text}"`, () => readTexts(getViews()).find(isMatch));
    },
    press: async (id: string, time?: number) => press(await see(id), time),
    /** For elements without a `testID`. */
    pressText: async (text: string) =>
      press(await wait(`"${text}"`, () => findTopmost(getViews(), hasText(text)))),
    type: async (id: string, text: string) => type(await see(id), [text]),
    /**
     * Types character by character, and fails if the application changes the text meanwhile,
     * because keyboards that compose words would lose them. Also checks that the keyboard doesn't
     * cover the field, or the view with the `testID` `inSight`.
     */
    async typeInSight(id: string, text: string, inSight = id) {
      const field = await see(id);
      keyboard.open();
      await type(
        field,
        Array.from(text, (_, end) => text.slice(0, end + 1)),
      );
      const view = await see(inSight);
      const measure = () => keyboard.readLift(findWay(device.getViews(), view));
      const lift = measure();
      keyboard.open(MORE_ROWS);
      await wait(`${inSight} that rises with the keyboard`, () => measure() === lift + MORE_ROWS);
      keyboard.close();
    },
    /** Types into the page of a web view. */
    async write(text: string) {
      await wait('page to write in', () => {
        const page = findTopmost(getViews(), isPage);
        return page && writeInPage(page.tag, text);
      });
      await sleep(50);
      check();
    },
    /** Ends the page of a web view, as the system does without enough memory. */
    async losePage() {
      const { handle } = await wait('page to lose', () => findTopmost(getViews(), isPage));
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
      const place = await see(id);
      return wait(`place for gestures around ${id}`, () => {
        const way = findWay(device.getViews(), place);
        const detector = findTopmost(way.slice(-1), isDetector) ?? way.findLast(isDetector);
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

const isPage = ({ viewName }: ViewNode) => viewName === 'RNCWebView';

/** Removes screens that are covered by others, and those of other tabs. */
const showOnly = (view: ViewNode): ViewNode => {
  const isStack = view.viewName === 'RNSScreenStack';
  const shown = isStack
    ? view.children.slice(-1)
    : view.children.filter(({ props }) => props.activityState !== 0);
  return { ...view, children: shown.map(showOnly) };
};

/** On Android, a `testID` begins with the id of the application. */
const readId = ({ testID }: ViewNode['props']) =>
  typeof testID === 'string' ? testID.replace(/^.*\//, '') : undefined;

const readTexts = (views: ViewNode[]): string[] =>
  views.flatMap(({ viewName, props, children }) =>
    viewName === 'RCTRawText' ? [String(props.text)] : readTexts(children),
  );

const hasText =
  (text: string) =>
  ({ viewName, props }: ViewNode) =>
    viewName === 'RCTRawText' && props.text === text;

const findTopmost = (
  views: ViewNode[],
  test: (view: ViewNode) => boolean,
): ViewNode | undefined => {
  for (const view of views.toReversed()) {
    // A hidden header is still among the views.
    if (view.props.hidden) continue;
    const found = findTopmost(view.children, test) ?? (test(view) ? view : undefined);
    if (found) return found;
  }
  return undefined;
};

/** Returns the views around this one, beginning with the outermost, and the view itself. */
const findWay = (views: ViewNode[], target: ViewNode): ViewNode[] => {
  for (const view of views) {
    if (view.tag === target.tag) return [view];
    const way = findWay(view.children, target);
    if (way.length > 0) return [view, ...way];
  }
  return [];
};

/**
 * Returns the view that handles a press: the view itself, or the nearest one around it that does.
 */
const findResponder = (views: ViewNode[], view: ViewNode) => {
  const way = findWay(views, view);
  const found = way.findLast(({ props }) => props.onStartShouldSetResponder) ?? way.at(-1);
  if (!found) throw new Error('The view was removed before it could be pressed.');
  return found;
};
