import type { Host } from './host.ts';

/** Views are represented in JavaScript by these objects, which React Native passes on. */
export interface Reference {
  tag: number;
}
type Tell = (...numbers: number[]) => void;

const NOWHERE = { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 };

/** The functions with which the application asks for places and sizes. */
export const simulateMeasuring = ({ display }: Host) => {
  const find = ({ tag }: Reference) => display.measure(tag) ?? NOWHERE;
  return {
    measure(view: Reference, tell: Tell) {
      const { x, y, width, height, pageX, pageY } = find(view);
      tell(x, y, width, height, pageX, pageY);
    },
    measureInWindow(view: Reference, tell: Tell) {
      const { width, height, pageX, pageY } = find(view);
      tell(pageX, pageY, width, height);
    },
    measureLayout(view: Reference, outer: Reference, _onFailure: () => void, tell: Tell) {
      const [{ width, height, pageX, pageY }, start] = [find(view), find(outer)];
      tell(pageX - start.pageX, pageY - start.pageY, width, height);
    },
    getBoundingClientRect(view: Reference) {
      const { width, height, pageX, pageY } = find(view);
      return [pageX, pageY, width, height];
    },
    getInnerSize: (view: Reference) => [find(view).width, find(view).height],
    getOffset: (view: Reference) => [null, find(view).y, find(view).x],
    setNativeProps: ({ tag }: Reference, props: Record<string, unknown>) =>
      display.animate(tag, props),
  };
};
