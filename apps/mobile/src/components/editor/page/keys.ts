export const KEYS = {
  // Elsewhere than in a list, the key leads on to what follows the text.
  tab: null,
  'list autofill': { prefix: /^\s*?[-*]$/ },
  underline: null,
};

const OWN_FORMATS = ['formatBold', 'formatItalic'];

/** By keys and menus a browser gives a text other formats, too, and Quill would drop what has them. */
export const refuseFormats = (root: HTMLElement) =>
  root.addEventListener('beforeinput', (event) => {
    const { inputType } = event;
    if (inputType.startsWith('format') && !OWN_FORMATS.includes(inputType)) event.preventDefault();
  });
