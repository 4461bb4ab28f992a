import { INDENT_ATTRIBUTE, IndentFormatValue, LIST_ATTRIBUTE, MAX_INDENT } from '@korvane/delta';
import type Quill from 'quill/core';
import type { Context } from 'quill/modules/keyboard';

interface Keyboard {
  quill: Quill;
}

export const KEYS = {
  // By default, Quill changes the level only at the beginning of a line.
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
      // On the first level, the key moves the focus out of the text, which would trap it otherwise.
      if (collapsed && !format[INDENT_ATTRIBUTE]) return true;
      this.quill.format(INDENT_ATTRIBUTE, IndentFormatValue.MINUS);
      return false;
    },
  },
  // Outside a list, the key moves the focus to the next element.
  tab: null,
  'list autofill': { prefix: /^\s*?[-*]$/ },
  underline: null,
};

const OWN_FORMATS = ['formatBold', 'formatItalic'];

/** Blocks other formats from browser shortcuts and menus, because Quill would delete their text. */
export const refuseFormats = (root: HTMLElement) =>
  root.addEventListener('beforeinput', (event) => {
    const { inputType } = event;
    if (inputType.startsWith('format') && !OWN_FORMATS.includes(inputType)) event.preventDefault();
  });
