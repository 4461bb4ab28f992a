import {
  correctLabels,
  getLinkAddress,
  getMentionText,
  linkMatcher,
  type Mention,
  type Operation,
} from '@korvane/delta';
import type Quill from 'quill/core';
import { Delta, type Op } from 'quill/core';
import Clipboard from 'quill/modules/clipboard';
import { readInsertion } from './insertion';

const LONGEST_ADDRESS = 2000;

/** The link target of a web or mail address in a text. */
const getTarget = ({ schema, text, url }: { schema: string; text: string; url: string }) =>
  schema ? url : `https://${text}`;

/** Turns the address that ends at a position into a link, if there is one. */
export const linkWordBefore = (editor: Quill, end: number) => {
  const start = Math.max(end - LONGEST_ADDRESS, 0);
  const [word = ''] = /\S*$/.exec(editor.getText(start, end - start)) ?? [];
  const match = word && linkMatcher.match(word)?.at(-1);
  // Only punctuation may follow the address.
  if (!match || /[\p{L}\p{N}]/u.test(word.slice(match.lastIndex))) return;
  const index = end - word.length + match.index;
  const length = match.lastIndex - match.index;
  const { link, mention } = editor.getFormat(index, length);
  const target = getTarget(match);
  if (!mention && link !== target) editor.formatText(index, length, { link: target }, 'user');
};

/** Turns addresses into links while the user types. */
export const linkAddresses = (editor: Quill) =>
  editor.on('text-change', (change, _, source) => {
    const written = source === 'user' && readInsertion(change);
    if (!written || !/\s$/.test(written.text)) return;
    linkWordBefore(editor, written.start + written.text.trimEnd().length);
  });

/**
 * Quill gives a typed letter the formats of the text that it replaces. So without this, the first
 * letter typed over a link would still open it.
 */
export const removeReplacedLinks = (editor: Quill) =>
  editor.root.addEventListener('beforeinput', ({ data, defaultPrevented, inputType }) => {
    // Quill replaces a selection itself. A corrected spelling has another type, and keeps its link.
    if (!data || !defaultPrevented || inputType !== 'insertText') return;
    const end = editor.selection.savedRange.index;
    const link = editor.getLeaf(end)[0]?.domNode.parentElement?.closest('a');
    if (link?.textContent !== data) return;
    editor.formatText(end - data.length, data.length, { link: false }, 'user');
  });

/** Keeps only what a post can contain, and removes unsafe links. */
export class SafeClipboard extends Clipboard {
  constructor(...options: ConstructorParameters<typeof Clipboard>) {
    super(...options);
    // These elements were invisible where the text was copied.
    this.addMatcher('script, template, title', () => new Delta());
  }

  convert(...content: Parameters<Clipboard['convert']>) {
    const result = new Delta();
    const texts = super.convert(...content).filter(isText) as Operation[];
    for (const { insert, attributes } of correctLabels(texts)) {
      const { link, mention, ...formats } = attributes ?? {};
      if (isGenuine(mention, insert)) result.insert(insert, { ...formats, mention });
      else if (typeof link === 'string' && getLinkAddress(link))
        result.insert(insert, { ...formats, link });
      else insertWithLinks(result, insert, formats);
    }
    return result;
  }
}

const isText = ({ insert }: Op) => typeof insert === 'string';

/** A pasted mention could show the name of one user and link to another. */
const isGenuine = (mention: unknown, text: string): mention is Mention =>
  Boolean(mention) && getMentionText(mention as Mention) === text;

const insertWithLinks = (delta: Delta, text: string, formats: Record<string, unknown>) => {
  let end = 0;
  for (const match of linkMatcher.match(text) ?? []) {
    delta.insert(text.slice(end, match.index), formats);
    delta.insert(text.slice(match.index, match.lastIndex), { ...formats, link: getTarget(match) });
    end = match.lastIndex;
  }
  delta.insert(text.slice(end), formats);
};
