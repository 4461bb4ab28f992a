/** The size of every element after `simulateLayout`. */
export const SIZE = { width: 300, height: 250 };

class Observer {
  private readonly tell: (entries: object[]) => void;
  constructor(tell: (entries: object[]) => void) {
    this.tell = tell;
  }
  observe(target: Element) {
    this.tell([{ target, contentRect: SIZE }]);
  }
  unobserve() {}
  disconnect() {}
}

class Touch extends MouseEvent {
  constructor(type: string, { pointerId, ...place }: PointerEventInit) {
    super(type, place);
    Object.assign(this, { pointerId, pointerType: 'touch' });
  }
}

/** Charts are only drawn when their size is known, and the test document has no layout or touches. */
export const simulateLayout = () => {
  Object.assign(window, { PointerEvent: Touch, ResizeObserver: Observer });
  Object.defineProperties(HTMLElement.prototype, {
    offsetHeight: { value: SIZE.height },
    offsetWidth: { value: SIZE.width },
  });
  Object.assign(Range.prototype, { getClientRects: () => [] });
  Object.assign(document, { elementsFromPoint: () => [] });
};
