import type { ViewNode } from '../device/renderer.ts';

const isStack = ({ viewName }: ViewNode) => viewName === 'RNSScreenStack';

/** The screens that aren't covered by others, nor in other tabs. */
const listShown = (view: ViewNode) =>
  isStack(view)
    ? view.children.slice(-1)
    : view.children.filter(({ props }) => props.activityState !== 0);

/** Removes all other screens. */
export const showOnly = (view: ViewNode): ViewNode => ({
  ...view,
  children: listShown(view).map(showOnly),
});

/**
 * Returns the screen that a swipe closes. Each stack has a gesture of its own. If an inner stack has
 * only one screen or doesn't allow the swipe, the one around it gets the touch.
 */
export const findSwiped = (views: ViewNode[]): ViewNode | undefined => {
  for (const view of views.toReversed()) {
    const shown = listShown(view);
    const inner = findSwiped(shown);
    if (inner) return inner;
    const isAllowed = shown[0]?.props.gestureEnabled !== false;
    if (isStack(view) && view.children.length > 1 && isAllowed) return shown[0];
  }
  return undefined;
};

/** On Android, a `testID` begins with the id of the application. */
export const readId = ({ testID }: ViewNode['props']) =>
  typeof testID === 'string' ? testID.replace(/^.*\//, '') : undefined;

export const readTexts = (views: ViewNode[]): string[] =>
  views.flatMap(({ viewName, props, children }) =>
    viewName === 'RCTRawText' ? [String(props.text)] : readTexts(children),
  );

export const findTopmost = (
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
export const findWay = (views: ViewNode[], target: ViewNode): ViewNode[] => {
  for (const view of views) {
    if (view.tag === target.tag) return [view];
    const way = findWay(view.children, target);
    if (way.length > 0) return [view, ...way];
  }
  return [];
};
