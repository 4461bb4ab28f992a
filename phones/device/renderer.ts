import type { Host } from './host.ts';
import { type Reference, simulateMeasuring } from './measuring.ts';
import { simulateModals } from './modals.ts';
import { PICTURE } from './screen.ts';

export type Props = Record<string, unknown>;

export interface ViewNode {
  tag: number;
  viewName: string;
  props: Props;
  children: ViewNode[];
  /** With this, React finds the component that receives an event. */
  handle: object;
}

type Dispatch = (handle: object, event: string, details: object) => void;
/**
 * The text that the application writes into a field after this number of changes; null keeps it.
 */
type Correction = [changes: number, text: string | null];

const nodes = new WeakMap<object, ViewNode>();
/** The handles of the views around others, by the handles of those. */
const parents = new WeakMap<object, object>();
export const findParent = (view: object) => parents.get(nodes.get(view)?.handle ?? view) ?? null;

/** Stores the views that React renders, instead of showing them. */
export const simulateRenderer = (host: Host) => {
  const { display, pages, surroundings, timers } = host;
  let views: ViewNode[] = [];
  let dispatch: Dispatch = () => {};
  const modals = simulateModals(host, (...event) => dispatch(...event));

  // React receives objects as references that tell it nothing, as it does from the native renderer.
  const hold = (node: ViewNode): Reference => {
    const reference = { tag: node.tag };
    nodes.set(reference, node);
    return reference;
  };
  const read = (reference: object) => {
    const node = nodes.get(reference);
    if (!node) throw new Error('React uses a view that it hasn’t created.');
    return node;
  };

  let responder: number | undefined;
  const corrections: Correction[] = [];
  const opened = new Set<number>();
  /** Loads a page if the application provides its HTML, but no page from the internet. */
  const openPage = ({ tag, props, handle }: ViewNode) => {
    const { html, uri } = props.newSource as { html?: string; uri?: string };
    if (uri) surroundings.pagesWithCookies.add(uri);
    if (!html || opened.has(tag)) return;
    opened.add(tag);
    pages.open(
      tag,
      html,
      (data) => dispatch(handle, 'topMessage', { data }),
      () => dispatch(handle, 'topLoadingFinish', { url: 'about:blank', loading: false }),
    );
  };

  const loaded = new Map<number, Props>();
  /** Pictures are loaded again after each change, for instance of their place or size. */
  const loadPicture = ({ tag, props, handle }: ViewNode) => {
    if (loaded.get(tag) === props) return;
    loaded.set(tag, props);
    timers.after(() => dispatch(handle, 'topLoad', { source: { ...PICTURE } }));
  };

  const load = (drawn: ViewNode[]) => {
    for (const view of drawn) {
      if (view.viewName === 'RNCWebView') openPage(view);
      if (view.viewName === 'ViewManagerAdapter_ExpoImage') loadPicture(view);
      load(view.children);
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
      parents.set(read(child).handle, read(parent).handle);
      read(parent).children.push(read(child));
      return parent;
    },
    createChildSet: (): object[] => [],
    appendChildToSet: (set: object[], child: object) => void set.push(child),
    completeRoot(_root: number, set: object[]) {
      views = set.map(read);
      modals.follow(views);
      load(views);
      display.render(modals.leaveOut(views));
    },
    registerEventHandler(handler: Dispatch) {
      dispatch = handler;
    },

    ...simulateMeasuring(host),
    compareDocumentPosition: () => 0,
    findNodeAtPoint() {},
    findShadowNodeByTag_DEPRECATED: () => null,

    configureNextLayoutAnimation() {},
    dispatchCommand({ tag }: Reference, name: string, values: unknown[]) {
      if (name === 'injectJavaScript') pages.run(tag, String(values[0]));
      display.command(tag, name, values);
      if (name === 'setTextAndSelection') corrections.push(values as Correction);
    },
    sendAccessibilityEvent() {},
    setIsJSResponder: ({ tag }: Reference, isResponder: boolean) => {
      if (isResponder) responder = tag;
    },

    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 1 << 28,
    unstable_getCurrentEventPriority: () => 32,
  };
  Object.assign(globalThis, {
    nativeFabricUIManager: manager,
    nativeRuntimeScheduler: simulateScheduler(timers),
  });

  return {
    getViews: () => modals.leaveOut(views),
    /** The texts that the application has written into fields since the last call. */
    takeCorrections: () => corrections.splice(0),
    /**
     * Sends an event to the application. The details are copied, because it doesn't recognise the
     * objects of another realm.
     */
    dispatch: (handle: object, event: string, details: object) =>
      dispatch(handle, event, JSON.parse(JSON.stringify(details))),
    /** The tag of the view that React has chosen for the last touch. */
    takeResponder() {
      const taken = responder;
      responder = undefined;
      return taken;
    },
  };
};

/** React sends only changed props, and null for removed ones. */
const change = (props: Props, changes: Props | null) =>
  Object.fromEntries(
    Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null),
  );

type Work = (isLate: boolean) => unknown;

/** Runs all tasks in their order, and ignores priorities. */
const simulateScheduler = ({ after, cancel, now }: Host['timers']) => ({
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
