import { setTimeout as sleep } from 'node:timers/promises';
import type { Device } from '../device/index.ts';
import type { ViewNode } from '../device/renderer.ts';
import {
  type Box,
  findAround,
  isField,
  isPage,
  isScroller,
  isText,
  type Point,
} from '../layout/box.ts';
import { findRun } from '../layout/runs.ts';
import { listScrollers } from '../layout/scrolling.ts';
import { findTouched } from '../layout/touch.ts';
import { readArea, toScreen } from '../layout/transforms.ts';
import type { Frame } from '../layout/yoga.ts';
import type { Display } from './display.ts';
import type { Failures } from './failures.ts';
import { findWay, readId, readTexts } from './views.ts';

/** Long enough for a machine with much other work. */
export const PATIENCE_MS = 30_000;
const LOOK_MS = 30;
/** For this long, something may be moving, so that the user waits. */
const MOTION_LOOKS = 10;
/** Where a user scrolls a control to, as parts of the visible length: first only into sight. */
const AIMS = [0.9, 0.5, 0.3, 0.15];
/** The parts of a control that a finger aims at, beginning with its middle. */
const PLACES = [0.5, 0.2, 0.8, 0.05, 0.95].flatMap((x) => [0.5, 0.2, 0.8].map((y) => [x, y]));
const KEYBOARD = 'The keyboard';

/** `press`: a tap. `gesture`: everything in the view can get it. `type`: the keyboard stays open. */
export type Intent = 'press' | 'gesture' | 'type';

/** Where a finger can touch something. */
export interface Place extends Point {
  view: ViewNode;
  touched: ViewNode;
  /** The view that has to respond, if it is one that does. */
  control?: ViewNode;
}

const getsEvents = ({ viewName }: ViewNode) => viewName !== 'RCTRawText';
/** Scrolling views respond, too, but nobody wants to press them. */
const isControl = (view: ViewNode) =>
  Boolean(view.props.onStartShouldSetResponder) && !isScroller(view);

const describe = (box: Box | undefined): string | undefined => {
  if (!box) return undefined;
  const text = readTexts(box.view).join(' ');
  const name = readId(box.props) ?? box.props.accessibilityLabel ?? text.slice(0, 60);
  return name ? `"${name}"` : describe(box.parent);
};

const findBottom = (box: Box, { y, height }: Frame) => toScreen(box, { x: 0, y: y + height }).y;

/** Finds out where a view can be touched. Like a user, it scrolls and waits until it can be. */
export const createReach = (device: Device, display: Display, { check, explain }: Failures) => {
  const { keyboard, layout, scrolling } = display;

  const look = (view: ViewNode, intent: Intent) => {
    const way = findWay(device.getViews(), view);
    // Texts within others have no box.
    const box = way.map(({ tag }) => layout.find(tag)).findLast((found) => found !== undefined);
    if (!box) return undefined;
    const isWhole = intent === 'gesture' || isPage(view);
    const control = isWhole ? undefined : way.findLast(isControl);
    const target = (control && layout.find(control.tag)) ?? box;
    const area = locateText(box, view) ?? readArea(box);
    // While the user types, a control must be in sight with its whole height.
    const bottom = isField(box.view) ? findBottom(box, area) : findBottom(target, readArea(target));

    const examine = ([across = 0, down = 0]: number[]) => {
      const inside = { x: area.x + area.width * across, y: area.y + area.height * down };
      const point = toScreen(box, inside);
      const isCovered = Math.floor(intent === 'type' ? bottom : point.y) > keyboard.readTop();
      const touched = isCovered ? undefined : findTouched(layout, point);
      const isEnd = (at: Box) => at === target || (control !== undefined && isControl(at.view));
      return {
        ...point,
        box,
        control,
        cover: isCovered ? KEYBOARD : describe(touched),
        top: touched,
        touched: touched === box ? way.findLast(getsEvents) : touched?.view,
        isHit: findAround(touched, isEnd) === target,
        isInside: findAround(touched, (at) => at === target) === target,
      };
    };
    const middle = examine([0.5, 0.5]);
    // In the middle of a control, there can be another one.
    const isBeside = !middle.isHit && middle.isInside;
    return (isBeside && PLACES.map(examine).find(({ isHit }) => isHit)) || middle;
  };

  /** Returns the place of a part of a text, or of the line in which the user writes. */
  const locateText = (box: Box, view: ViewNode) => {
    if (!isText(box.view) && !isField(box.view)) return undefined;
    const place = findRun(box, layout.readLines(box), view.tag);
    return place && { ...place, y: Math.min(place.y, box.frame.height - place.height) };
  };

  /** Scrolls so that the point comes into sight. */
  const scroll = (box: Box, point: Point, looks: number) => {
    let { x, y } = point;
    for (const scroller of listScrollers(box)) {
      const { width, height } = scroller.frame;
      const start = toScreen(scroller, { x: 0, y: 0 });
      const [left, top] = [x - start.x, y - start.y];
      const isInSight = left >= 0 && top >= 0 && left < width && top < height;
      // The application turns the pages of sliders.
      if (scroller.props.pagingEnabled || scroller.props.snapToInterval) continue;
      if (isInSight && looks < MOTION_LOOKS) continue;
      const aim = AIMS[looks % AIMS.length] ?? 0.5;
      const before = scroller.offset;
      scrolling.drag(scroller, { x: left - width * aim, y: top - height * aim });
      x -= scroller.offset.x - before.x;
      y -= scroller.offset.y - before.y;
    }
  };

  return async (name: string, find: () => ViewNode | undefined, intent: Intent): Promise<Place> => {
    const end = performance.now() + PATIENCE_MS;
    for (let looks = 0; ; looks += 1) {
      check();
      const view = find();
      const found = view && look(view, intent);
      if (view && found?.isHit && found.touched) return { ...found, view, touched: found.touched };
      if (performance.now() > end)
        throw explain(
          found?.cover
            ? `${found.cover} covers ${name}.`
            : `${name} isn't on the screen, or ignores touches.`,
        );
      if (found && intent !== 'type') {
        if (found.cover === KEYBOARD && keyboard.canBeClosed()) keyboard.leave();
        // A touch on a text under an open menu closes the menu.
        else if (looks < MOTION_LOOKS || !isPage(view) || !display.tap(found.top))
          scroll(found.box, found, looks);
      }
      await sleep(LOOK_MS);
    }
  };
};
