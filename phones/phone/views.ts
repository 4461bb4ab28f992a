import type { Props, ViewNode } from '../device/renderer.ts';
import { type Box, isText } from '../layout/box.ts';
import type { Layout } from '../layout/index.ts';

/** A rendered view, and where it is. The parts of a text are in one place. */
interface Placed {
  view: ViewNode;
  box: Box;
}

export const listInside = (view: ViewNode): ViewNode[] => [
  view,
  ...view.children.flatMap(listInside),
];

/** Lists the views of the present screens, the topmost one last. */
const list = (layout: Layout, boxes: Box[]): Placed[] =>
  boxes.flatMap((box) =>
    isText(box.view)
      ? listInside(box.view).map((view) => ({ view, box }))
      : [{ view: box.view, box }, ...list(layout, layout.listShown(box))],
  );

/** Finds the topmost view that the user sees, or can scroll to. */
export const findShown = (layout: Layout, test: (view: ViewNode) => boolean) =>
  list(layout, layout.readRoots()).findLast(({ view, box }) => test(view) && layout.isShown(box))
    ?.view;

export const readShownTexts = (layout: Layout) =>
  list(layout, layout.readRoots())
    .filter(({ view, box }) => isRawText(view) && layout.isShown(box))
    .map(({ view }) => String(view.props.text));

/**
 * Returns the screen that a swipe closes. Each stack has a gesture of its own. If an inner stack has
 * only one screen or doesn't allow the swipe, the one around it gets the touch.
 */
export const findSwiped = (layout: Layout, boxes = layout.readRoots()): ViewNode | undefined => {
  for (const box of boxes.toReversed()) {
    const isStack = box.view.viewName === 'RNSScreenStack';
    const shown = layout.listShown(box).slice(isStack ? -1 : 0);
    const inner = findSwiped(layout, shown);
    if (inner) return inner;
    const isAllowed = shown[0]?.props.gestureEnabled !== false;
    if (isStack && box.children.length > 1 && isAllowed) return shown[0]?.view;
  }
  return undefined;
};

export const isRawText = ({ viewName }: ViewNode) => viewName === 'RCTRawText';

/** On Android, a `testID` begins with the id of the application. */
export const readId = ({ testID }: Props) =>
  typeof testID === 'string' ? testID.replace(/^.*\//, '') : undefined;

/** Returns the texts within a view. */
export const readTexts = (view: ViewNode) =>
  listInside(view)
    .filter(isRawText)
    .map(({ props }) => String(props.text));

/** Returns the views around this one, beginning with the outermost, and the view itself. */
export const findWay = (views: ViewNode[], target: ViewNode): ViewNode[] => {
  for (const view of views) {
    if (view.tag === target.tag) return [view];
    const way = findWay(view.children, target);
    if (way.length > 0) return [view, ...way];
  }
  return [];
};
