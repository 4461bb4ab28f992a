import {
  getMentionText,
  LIST_ATTRIBUTE,
  ListAttributeValue,
  MAX_INDENT,
  MENTION_ATTRIBUTE,
  type Mention,
} from '@korvane/delta';
import { ClassAttributor, Scope } from 'parchment';
import Inline from 'quill/blots/inline';
import Quill from 'quill/core';
import Bold from 'quill/formats/bold';
import Italic from 'quill/formats/italic';
import Link from 'quill/formats/link';
import ListItem from 'quill/formats/list';

/** Posts have only bullet lists, so numbered lists become bullets. */
class BulletItem extends ListItem {
  static create() {
    return ListItem.create.call(BulletItem, ListAttributeValue.bullet);
  }

  format(name: string, value: string) {
    super.format(name, name === LIST_ATTRIBUTE && value ? ListAttributeValue.bullet : value);
  }
}

/** Lists have two levels. Deeper items, for instance pasted ones, get the second level. */
class Indent extends ClassAttributor {
  add(node: HTMLElement, value: unknown) {
    const level = Number(this.value(node) ?? 0);
    const wanted = typeof value === 'string' && /^[+-]/.test(value) ? level + Number(value) : value;
    const indent = Math.min(Number(wanted), MAX_INDENT);
    if (indent > 0) return super.add(node, indent);
    this.remove(node);
    return true;
  }

  value(node: HTMLElement) {
    return Number(super.value(node)) || undefined;
  }
}

/** A mention, such as a profile or a hashtag. Other formats don't apply to it. */
export class MentionFormat extends Inline {
  static blotName = MENTION_ATTRIBUTE;
  static className = 'mention';
  static tagName = 'mention';

  static create(mention: Mention) {
    const node = document.createElement(MentionFormat.tagName);
    node.className = MentionFormat.className;
    write(node, mention);
    return node;
  }

  static formats({ dataset }: HTMLElement) {
    const { scheme, type, value } = dataset;
    return { scheme, type, value };
  }

  format(name: string, value: Mention | false) {
    if (name === MENTION_ATTRIBUTE && value) write(this.domNode as HTMLElement, value);
    else super.format(name, value);
  }

  formatAt(index: number, length: number, name: string, value: unknown) {
    if (name === MENTION_ATTRIBUTE) super.formatAt(index, length, name, value);
  }

  /**
   * Joins the two parts that undoing a deletion leaves side by side. Two whole mentions of the same
   * name stay apart.
   */
  optimize(...context: Parameters<Inline['optimize']>) {
    super.optimize(...context);
    const { next } = this;
    if (!(next instanceof MentionFormat) || next.prev !== this) return;
    if (next.formats().mention.scheme !== this.formats().mention.scheme) return;
    if (this.readLength() > 0 || next.readLength() > 0) return;
    next.moveChildren(this);
    next.remove();
  }

  /**
   * The length of its name, or 0 if the name has changed. Browsers put what is typed after a mention
   * into it: a letter changes the name, but a comma doesn't.
   */
  readLength() {
    const { type = '', value = '' } = (this.domNode as HTMLElement).dataset;
    const name = getMentionText({ type, value }) ?? '';
    const text = this.domNode.textContent ?? '';
    const isKept = text.startsWith(name) && !/^[\p{L}\p{M}\p{N}_]/u.test(text.slice(name.length));
    return isKept ? name.length : 0;
  }
}

const write = ({ dataset }: HTMLElement, { scheme, type, value }: Mention) =>
  Object.assign(dataset, { scheme, type, value });

export const registerFormats = () => {
  Quill.register(
    {
      'formats/bold': Bold,
      'formats/italic': Italic,
      'formats/link': Link,
      'formats/list': BulletItem,
      'formats/indent': new Indent('indent', 'ql-indent', { scope: Scope.BLOCK }),
      'formats/mention': MentionFormat,
    },
    true,
  );
};
