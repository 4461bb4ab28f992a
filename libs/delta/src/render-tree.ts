import type { Attributes, Delta } from './delta';
import { dropBlankEnd, getLines, type Line, type Run } from './lines';
import { getLinkAddress } from './link-address';
import type { Mention } from './mentions';

export const RenderNodeType = {
  Paragraph: 'paragraph',
  BulletList: 'bullet-list',
  Hyperlink: 'hyperlink',
  Mention: 'mention',
  Break: 'break',
  FormattedText: 'formatted-text',
  PlainText: 'plain-text',
} as const;

/** The ids are positions in the text, so that the same delta always gives the same ids. */
interface Node<Type> {
  id: string;
  type: Type;
}

interface PlainTextNode extends Node<typeof RenderNodeType.PlainText> {
  content: string;
}

interface FormattedTextNode extends Node<typeof RenderNodeType.FormattedText> {
  content: string;
  bold?: boolean;
  italic?: boolean;
  color?: string;
}

export type TextNode = FormattedTextNode | PlainTextNode;

export interface HyperlinkNode extends Node<typeof RenderNodeType.Hyperlink> {
  /** A safe address. A link to an unsafe one becomes plain text. */
  link: string;
  children: TextNode[];
}

export interface MentionNode extends Node<typeof RenderNodeType.Mention> {
  mention: Mention;
  content: string;
}

/** Gives an empty line the height of a line with text. */
export type BreakNode = Node<typeof RenderNodeType.Break>;

export type InlineNode = BreakNode | HyperlinkNode | MentionNode | TextNode;

interface ParagraphNode extends Node<typeof RenderNodeType.Paragraph> {
  children: InlineNode[];
}

export interface BulletItem {
  id: string;
  indent: number;
  children: InlineNode[];
}

interface BulletListNode extends Node<typeof RenderNodeType.BulletList> {
  items: BulletItem[];
}

export type BlockNode = BulletListNode | ParagraphNode;
export type RenderTree = BlockNode[];

/**
 * Converts a delta for display. Each line becomes a paragraph, and adjacent list items become a
 * list.
 */
export const deltaToRenderTree = (delta: Delta): RenderTree => {
  const tree: RenderTree = [];
  let list: BulletListNode | undefined;
  for (const [index, line] of dropBlankEnd(getLines(delta)).entries()) {
    const id = String(index);
    const children = getInlineNodes(line, id);
    if (!line.attributes?.list) {
      list = undefined;
      tree.push({ id, type: RenderNodeType.Paragraph, children });
      continue;
    }
    if (!list) {
      list = { id, type: RenderNodeType.BulletList, items: [] };
      tree.push(list);
    }
    const { indent } = line.attributes;
    list.items.push({ id, indent: typeof indent === 'number' ? indent : 0, children });
  }
  return tree;
};

const getInlineNodes = ({ runs }: Line, line: string): InlineNode[] => {
  if (runs.length === 0) return [{ id: `${line}.0`, type: RenderNodeType.Break }];

  const nodes: InlineNode[] = [];
  for (const [index, run] of runs.entries()) {
    const id = `${line}.${index}`;
    const link = run.attributes && readLink(run.attributes);
    const previous = nodes.at(-1);
    if (run.mention) {
      nodes.push({ id, type: RenderNodeType.Mention, mention: run.mention, content: run.text });
    } else if (!link) {
      nodes.push(toTextNode(id, run));
    } else if (previous?.type === RenderNodeType.Hyperlink && previous.link === link) {
      // A link with several formats, for instance with one bold word.
      previous.children.push(toTextNode(id, run));
    } else {
      nodes.push({ id, type: RenderNodeType.Hyperlink, link, children: [toTextNode(id, run)] });
    }
  }
  return nodes;
};

const readLink = ({ link }: Attributes) =>
  typeof link === 'string' ? getLinkAddress(link) : undefined;

const toTextNode = (id: string, { text: content, attributes }: Run): TextNode => {
  const formats = attributes ? getFormats(attributes) : undefined;
  return formats
    ? { id, type: RenderNodeType.FormattedText, content, ...formats }
    : { id, type: RenderNodeType.PlainText, content };
};

/** Allows only colours, because other styles could change the layout. */
const COLOR = /^(?:[a-z]+|#[\da-f]{3,8}|(?:rgb|hsl)a?\([\d\s.,%/]+\))$/i;

const getFormats = ({ bold, italic, color }: Attributes) => {
  const hasColor = typeof color === 'string' && COLOR.test(color);
  if (!bold && !italic && !hasColor) return undefined;
  return {
    ...(bold ? { bold: true } : undefined),
    ...(italic ? { italic: true } : undefined),
    ...(hasColor ? { color } : undefined),
  };
};
