import { getLinkAddress, getMentionText, linkMatcher, type Mention } from '@korvane/delta';
import type Quill from 'quill/core';
import { Delta } from 'quill/core';
import Clipboard from 'quill/modules/clipboard';
import { readInsertion } from './insertion';

const LONGEST_ADDRESS = 2000;

/** Where a web or mail address in a text leads. */
const getTarget = ({ schema, text, url }: { schema: string; text: string; url: string }) =>
  schema ? url : `https://${text}`;

/** Makes a link of the address that ends before a place, if one does. */
export const linkWordBefore = (editor: Quill, end: number) => {
  const start = Math.max(end - LONGEST_ADDRESS, 0);
  const [word = ''] = /\S*$/.exec(editor.getText(start, end - start)) ?? [];
  const match = word && linkMatcher.match(word)?.at(-1);
  // Nothing but the signs that end a sentence may follow it.
  if (!match || /[\p{L}\p{N}]/u.test(word.slice(match.lastIndex))) return;
  const index = end - word.length + match.index;
  const length = match.lastIndex - match.index;
  const { link, mention } = editor.getFormat(index, length);
  const target = getTarget(match);
  if (!mention && link !== target) editor.formatText(index, length, { link: target }, 'user');
};

/** Makes links of addresses while they are written. */
export const linkAddresses = (editor: Quill) =>
  editor.on('text-change', (change, _, source) => {
    const written = source === 'user' && readInsertion(change);
    if (!written || !/\s$/.test(written.text)) return;
    linkWordBefore(editor, written.start + written.text.trimEnd().length);
  });

/** Takes from the clipboard what a post can keep: no links that run or open something else. */
export class SafeClipboard extends Clipboard {
  constructor(...options: ConstructorParameters<typeof Clipboard>) {
    super(...options);
    // Nobody has read what these say.
    this.addMatcher('script, template, title', () => new Delta());
  }

  convert(...content: Parameters<Clipboard['convert']>) {
    const result = new Delta();
    for (const { insert, attributes } of super.convert(...content).ops) {
      if (typeof insert !== 'string') continue;
      const { link, mention, ...formats } = attributes ?? {};
      if (isGenuine(mention, insert)) result.insert(insert, { ...formats, mention });
      else if (typeof link === 'string' && getLinkAddress(link))
        result.insert(insert, { ...formats, link });
      else insertWithLinks(result, insert, formats);
    }
    return result;
  }
}

/** Others could write one person's name and mean another. */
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
