import type { Host } from './host.ts';
import { playLayers } from './layers.ts';
import { SCREEN, VIEW_HEIGHT } from './screen.ts';

type Props = Record<string, unknown>;

export interface ViewNode {
  tag: number;
  viewName: string;
  props: Props;
  children: ViewNode[];
  /** By which React knows whom an event is for. */
  handle: object;
}

type Dispatch = (handle: object, event: string, details: object) => void;
type Frame = (...numbers: number[]) => void;
/** For the text after so many changes; null leaves it. */
type Correction = [changes: number, text: string | null];

/** Keeps the views that React draws, in place of showing them. */
export const playRenderer = (host: Host) => {
  const { pages, timers } = host;
  let views: ViewNode[] = [];
  let dispatch: Dispatch = () => {};
  const layers = playLayers(host, (...event) => dispatch(...event));

  // React gets empty objects; what stands behind one is the device's own affair.
  const nodes = new WeakMap<object, ViewNode>();
  const hold = (node: ViewNode) => {
    const reference = {};
    nodes.set(reference, node);
    return reference;
  };
  const read = (reference: object) => {
    const node = nodes.get(reference);
    if (!node) throw new Error('React speaks of a view that it never made.');
    return node;
  };

  const corrections: Correction[] = [];
  const opened = new Set<number>();
  /** Pages of others never load. */
  const openPage = ({ tag, props, handle }: ViewNode) => {
    const { html } = props.newSource as { html?: string };
    if (!html || opened.has(tag)) return;
    opened.add(tag);
    pages.open(
      tag,
      html,
      (data) => dispatch(handle, 'topMessage', { data }),
      () => dispatch(handle, 'topLoadingFinish', { url: 'about:blank', loading: false }),
    );
  };

  const measured = new Set<number>();
  const tellLayouts = (drawn: ViewNode[]) => {
    for (const view of drawn) {
      const { tag, viewName, props, handle, children } = view;
      if (viewName === 'RNCWebView') openPage(view);
      if (props.onLayout && !measured.has(tag)) {
        measured.add(tag);
        const layout = { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height };
        timers.after(() => dispatch(handle, 'topLayout', { layout, target: tag }));
      }
      tellLayouts(children);
    }
  };

  const manager = {
    createNode: (tag: number, viewName: string, _root: number, props: Props, handle: object) =>
      hold({ tag, viewName, props: change({}, props), handle, children: [] }),
    cloneNode: (view: object) => hold({ ...read(view) }),
    cloneNodeWithNewChildren: (view: object) => hold({ ...read(view), children: [] }),
    cloneNodeWithNewProps(view: object, props: Props) {
      const node = read(view);
      return hold({ ...node, props: change(node.props, props) });
    },
    cloneNodeWithNewChildrenAndProps(view: object, props: Props) {
      const node = read(view);
      return hold({ ...node, props: change(node.props, props), children: [] });
    },
    appendChild(parent: object, child: object) {
      read(parent).children.push(read(child));
      return parent;
    },
    createChildSet: (): object[] => [],
    appendChildToSet: (set: object[], child: object) => void set.push(child),
    completeRoot(_root: number, set: object[]) {
      views = set.map(read);
      layers.follow(views);
      tellLayouts(views);
    },
    registerEventHandler(handler: Dispatch) {
      dispatch = handler;
    },

    measure: (_view: object, tell: Frame) => tell(0, 0, SCREEN.width, VIEW_HEIGHT, 0, 0),
    measureInWindow: (_view: object, tell: Frame) => tell(0, 0, SCREEN.width, VIEW_HEIGHT),
    measureLayout: (_view: object, _parent: object, _onFailure: () => void, tell: Frame) =>
      tell(0, 0, SCREEN.width, VIEW_HEIGHT),
    getBoundingClientRect: () => [0, 0, SCREEN.width, VIEW_HEIGHT],
    compareDocumentPosition: () => 0,
    findNodeAtPoint() {},
    findShadowNodeByTag_DEPRECATED: () => null,

    configureNextLayoutAnimation() {},
    dispatchCommand(view: object, name: string, values: unknown[]) {
      if (name === 'injectJavaScript') pages.run(read(view).tag, String(values[0]));
      if (name === 'setTextAndSelection') corrections.push(values as Correction);
    },
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    setNativeProps() {},

    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 1 << 28,
    unstable_getCurrentEventPriority: () => 32,
  };
  Object.assign(globalThis, {
    nativeFabricUIManager: manager,
    nativeRuntimeScheduler: playScheduler(timers),
  });

  return {
    getViews: () => layers.leaveOut(views),
    /** What the application has written into fields since the last question. */
    takeCorrections: () => corrections.splice(0),
    read,
    dispatch: (...event: Parameters<Dispatch>) => dispatch(...event),
  };
};

/** React sends only what is new, and null for what is gone. */
const change = (props: Props, changes: Props | null) =>
  Object.fromEntries(
    Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null),
  );

type Work = (isLate: boolean) => unknown;

/** Does one piece of work after the other, whatever its priority. */
const playScheduler = ({ after, cancel, now }: Host['timers']) => ({
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_now: now,
  unstable_requestPaint() {},
  unstable_shouldYield: () => false,
  unstable_scheduleCallback(_priority: number, work: Work) {
    const task = { timer: 0 };
    const schedule = (next: Work) => {
      task.timer = after(() => {
        const rest = next(false);
        if (typeof rest === 'function') schedule(rest as Work);
      });
    };
    schedule(work);
    return task;
  },
  unstable_cancelCallback: (task: { timer: number }) => cancel(task.timer),
});
