import type { Host } from './host.ts';
import type { ViewNode } from './renderer.ts';

const OPENING_MS = 300;
const CLOSING_MS = 500;

/** The number of modals that are closing, including those of the system. */
let closing = 0;

/** Simulates the animation with which a modal closes. */
export const closeModal = ({ after }: Host['timers']) => {
  closing += 1;
  after(() => {
    closing -= 1;
  }, CLOSING_MS);
};

/**
 * Simulates modals. iOS shows only one at a time, except for a modal within another. If a modal
 * opens while another one is open or closing, iOS never shows it, and reports no error.
 */
export const simulateModals = (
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
  /** Views that stay as they are remain the same objects. */
  const leaveOut = (views: ViewNode[]): ViewNode[] => {
    const shown = views
      .filter(({ tag }) => !refused.has(tag))
      .map((view) => {
        const children = leaveOut(view.children);
        return children === view.children ? view : { ...view, children };
      });
    const isSame = shown.length === views.length && shown.every((view, at) => view === views[at]);
    return isSame ? views : shown;
  };

  return {
    /** Compares the rendered views with the previous ones, to find opened and closed modals. */
    follow(views: ViewNode[]) {
      const modals = findModals(views);
      for (const tag of open) {
        if (modals.some(([{ tag: other }]) => other === tag)) continue;
        open.delete(tag);
        closeModal(timers);
      }
      for (const [modal, isInside] of modals) {
        if (!open.has(modal.tag) && !refused.has(modal.tag)) show(modal, isInside);
      }
    },
    leaveOut: (views: ViewNode[]) => (refused.size > 0 ? leaveOut(views) : views),
  };
};

/** Returns all modals, and whether each is within another one. */
const findModals = (views: ViewNode[], isInside = false): [ViewNode, boolean][] =>
  views.flatMap((view) => {
    const isModal = view.viewName === 'ModalHostView';
    const inner = findModals(view.children, isInside || isModal);
    return isModal ? [[view, isInside], ...inner] : inner;
  });
