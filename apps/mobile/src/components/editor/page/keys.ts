import { INDENT_ATTRIBUTE, IndentFormatValue, LIST_ATTRIBUTE, MAX_INDENT } from '@korvane/delta';
import type Quill from 'quill/core';
import type { Context } from 'quill/modules/keyboard';

interface Keyboard {
  quill: Quill;
}

export const KEYS = {
  // By itself, Quill changes the level only where a line begins.
  indent: {
    key: 'Tab',
    format: [LIST_ATTRIBUTE],
    handler(this: Keyboard, _: unknown, { format }: Context) {
      if (format[INDENT_ATTRIBUTE] !== MAX_INDENT)
        this.quill.format(INDENT_ATTRIBUTE, IndentFormatValue.PLUS);
    },
  },
  outdent: {
    key: 'Tab',
    shiftKey: true,
    format: [LIST_ATTRIBUTE],
    handler(this: Keyboard, _: unknown, { collapsed, format }: Context) {
      // On the first level the key leads out of the text, which would hold the keyboard otherwise.
      if (collapsed && !format[INDENT_ATTRIBUTE]) return true;
      this.quill.format(INDENT_ATTRIBUTE, IndentFormatValue.MINUS);
      return false;
    },
  },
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
