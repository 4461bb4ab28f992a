/** The open layers, the topmost last. */
const layers: HTMLElement[] = [];
let inertElements: HTMLElement[] = [];

/**
 * Opens a layer. If it is modal, the keyboard and screen readers can't reach anything else. Returns a
 * function that closes the layer and gives the focus back to the element that had it before.
 */
export const openLayer = (layer: HTMLElement) => {
  const origin = document.activeElement as HTMLElement | null;
  layer.inert = false;
  layers.push(layer);
  makeOthersInert();
  if (!layer.contains(document.activeElement)) {
    // Focusing an option also scrolls to it.
    const chosen = layer.querySelector<HTMLElement>('[role=menuitem][aria-current=true]');
    (chosen ?? layer).focus();
  }

  return () => {
    const { activeElement, body } = document;
    // The browser moves the focus to the body when the focused button is disabled.
    const hadFocus = activeElement === body || layer.contains(activeElement);
    layers.splice(layers.indexOf(layer), 1);
    makeOthersInert();
    // The layer ignores all input while it slides out.
    layer.inert = true;
    if (hadFocus) origin?.focus({ preventScroll: true });
  };
};

const makeOthersInert = () => {
  for (const element of inertElements) element.inert = false;
  const topmost = layers.at(-1);
  inertElements = topmost?.getAttribute('aria-modal') === 'true' ? findOthers(topmost) : [];
  for (const element of inertElements) element.inert = true;
};

/** The siblings of an element and of its ancestors, except live regions. */
const findOthers = (element: HTMLElement): HTMLElement[] => {
  const { parentElement: holder } = element;
  if (!holder || element === document.body) return [];
  const beside = [...holder.children] as HTMLElement[];
  const others = beside.filter((other) => other !== element && !other.inert && !other.ariaLive);
  return [...others, ...findOthers(holder)];
};
