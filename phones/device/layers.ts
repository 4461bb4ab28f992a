import type { Host } from './host.ts';
import type { ViewNode } from './renderer.ts';

const OPENING_MS = 300;
const CLOSING_MS = 500;

/** How many layers are on their way out, the system's own included. */
let closing = 0;

/** A layer slides away, which takes a moment. */
export const closeLayer = ({ after }: Host['timers']) => {
  closing += 1;
  after(() => {
    closing -= 1;
  }, CLOSING_MS);
};

/**
 * Modals, which lie above the whole application. An iPhone shows one at a time, unless the second was
 * opened from the first: while one is open or closing, another is dropped for good, without an error.
 */
export const playLayers = (
  { platform, timers }: Host,
  dispatch: (handle: object, event: string, details: object) => void,
) => {
  const open = new Set<number>();
  const refused = new Set<number>();

  const show = ({ tag, handle }: ViewNode, isInside: boolean) => {
    if (platform === 'ios' && !isInside && (closing > 0 || open.size > 0)) return refused.add(tag);
    timers.after(() => open.has(tag) && dispatch(handle, 'topShow', {}), OPENING_MS);
    return open.add(tag);
  };
  const leaveOut = (views: ViewNode[]): ViewNode[] =>
    views
      .filter(({ tag }) => !refused.has(tag))
      .map((view) => ({ ...view, children: leaveOut(view.children) }));

  return {
    /** Compares what is drawn now with what was drawn before. */
    follow(views: ViewNode[]) {
      const layers = findLayers(views);
      for (const tag of open) {
        if (layers.some(([{ tag: other }]) => other === tag)) continue;
        open.delete(tag);
        closeLayer(timers);
      }
      for (const [layer, isInside] of layers) {
        if (!open.has(layer.tag) && !refused.has(layer.tag)) show(layer, isInside);
      }
    },
    leaveOut: (views: ViewNode[]) => (refused.size > 0 ? leaveOut(views) : views),
  };
};

/** Each with whether it stands in another one. */
const findLayers = (views: ViewNode[], isInside = false): [ViewNode, boolean][] =>
  views.flatMap((view) => {
    const isLayer = view.viewName === 'ModalHostView';
    const inner = findLayers(view.children, isInside || isLayer);
    return isLayer ? [[view, isInside], ...inner] : inner;
  });
