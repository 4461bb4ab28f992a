import { coverLastPress } from '../second-press';

/** What lies over the page, the topmost last. */
const layers: HTMLElement[] = [];
let silenced: HTMLElement[] = [];

/**
 * Puts a layer over the page: the keyboard and screen readers reach nothing else until it is
 * released. Then the focus returns to where it came from.
 */
export const openLayer = (layer: HTMLElement) => {
  const origin = document.activeElement as HTMLElement | null;
  layer.inert = false;
  layers.push(layer);
  letOnlyTopmostAnswer();
  if (!layer.contains(document.activeElement)) {
    // This scrolls to it, too.
    const chosen = layer.querySelector<HTMLElement>('[role=menuitem][aria-current=true]');
    (chosen ?? layer).focus();
  }

  return () => {
    const { activeElement, body } = document;
    // A button that was switched off meanwhile has left the focus to nobody.
    const hadFocus = activeElement === body || layer.contains(activeElement);
    layers.splice(layers.indexOf(layer), 1);
    letOnlyTopmostAnswer();
    // On its way out it answers to nothing, too.
    layer.inert = true;
    coverLastPress();
    if (hadFocus) origin?.focus({ preventScroll: true });
  };
};

const letOnlyTopmostAnswer = () => {
  for (const part of silenced) part.inert = false;
  const topmost = layers.at(-1);
  silenced = topmost ? findOthers(topmost) : [];
  for (const part of silenced) part.inert = true;
};

/** All that stands beside an element, or beside what holds it, except for what tells news. */
const findOthers = (part: HTMLElement): HTMLElement[] => {
  const { parentElement: holder } = part;
  if (!holder || part === document.body) return [];
  const beside = [...holder.children] as HTMLElement[];
  const others = beside.filter((other) => other !== part && !other.inert && !other.ariaLive);
  return [...others, ...findOthers(holder)];
};
