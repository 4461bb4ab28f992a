import { answerBack } from '../../utils/back-handlers';

const OPTIONS = '[role=menuitem]:not([aria-disabled=true])';

/** From the index of the focused option to the next one, by key. */
const STEPS: Record<string, (from: number, count: number) => number> = {
  ArrowDown: (from, count) => Math.min(from + 1, count - 1),
  ArrowUp: (from) => Math.max(from - 1, 0),
  Home: () => 0,
  End: (_, count) => count - 1,
};

/** Letters typed within this time of each other belong to the same word. */
const TYPING_PAUSE_MS = 700;
let word = { text: '', time: 0 };

/**
 * Lets the keyboard control a layer: Escape closes it, arrow keys move between its options, and
 * letters find an option, or go to the search field if there is one.
 */
export const listenToKeys = (layer: HTMLElement) => {
  const listen = (event: KeyboardEvent) => {
    if (!layer.inert && answerKey(event, layer)) event.preventDefault();
  };
  // In the capture phase, because text fields stop the propagation of key events.
  window.addEventListener('keydown', listen, true);
  return () => window.removeEventListener('keydown', listen, true);
};

/** Returns true if the key was handled, and its default action must be prevented. */
const answerKey = (event: KeyboardEvent, layer: HTMLElement): boolean => {
  const { key, timeStamp: time } = event;
  if (event.isComposing || event.altKey || event.ctrlKey || event.metaKey) return false;
  if (key === 'Escape') answerBack();

  const options = [...layer.querySelectorAll<HTMLElement>(OPTIONS)];
  const focused = document.activeElement as HTMLElement;
  if (options.length === 0) return false;
  if (focused.matches('input, textarea') && key !== 'ArrowDown') return false;

  const position = options.indexOf(focused);
  const step = STEPS[key];
  if (step) {
    options[step(position, options.length)]?.focus();
    return true;
  }
  const isLetter = key.length === 1;
  if (!isLetter) return false;

  const isInWord = time - word.time < TYPING_PAUSE_MS;
  if (key === ' ' && !isInWord) {
    // A repeated event comes from the key press that has opened the layer.
    if (!event.repeat) options[position]?.click();
    return position >= 0;
  }
  const field = layer.querySelector('input');
  if (field) {
    field.focus();
    // The browser types the letter into the field that has the focus now.
    return false;
  }
  word = { text: (isInWord ? word.text : '') + key.toLowerCase(), time };
  options.find((option) => option.textContent.toLowerCase().startsWith(word.text))?.focus();
  return true;
};
