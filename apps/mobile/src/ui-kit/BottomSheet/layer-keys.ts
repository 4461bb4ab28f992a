import { answerBack } from '../../utils/back-handlers';

const OPTIONS = '[role=menuitem]:not([aria-disabled=true])';

/** From the position of an option to that of another one. */
const STEPS: Record<string, (from: number, count: number) => number> = {
  ArrowDown: (from, count) => Math.min(from + 1, count - 1),
  ArrowUp: (from) => Math.max(from - 1, 0),
  Home: () => 0,
  End: (_, count) => count - 1,
};

/** Letters that follow each other this fast are one word. */
const TYPING_PAUSE = 700;
let word = { text: '', time: 0 };

/**
 * Lets a keyboard close a layer and choose from it: arrows go from option to option, letters find
 * one, in the search field if there is one.
 */
export const listenToKeys = (layer: HTMLElement) => {
  const listen = (event: KeyboardEvent) => {
    if (!layer.inert && answerKey(event, layer)) event.preventDefault();
  };
  // Text fields keep their keys to themselves, so it has to hear them first.
  window.addEventListener('keydown', listen, true);
  return () => window.removeEventListener('keydown', listen, true);
};

/** Answers whether the key has done its work here, and is to do nothing else. */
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

  const isInWord = time - word.time < TYPING_PAUSE;
  if (key === ' ' && !isInWord) {
    // The press that has opened the layer may last.
    if (!event.repeat) options[position]?.click();
    return position >= 0;
  }
  const field = layer.querySelector('input');
  if (field) {
    field.focus();
    // The letter follows the focus.
    return false;
  }
  word = { text: (isInWord ? word.text : '') + key.toLowerCase(), time };
  options.find((option) => option.textContent.toLowerCase().startsWith(word.text))?.focus();
  return true;
};
