import type { BlockNode, InlineNode, RenderTree, TextNode } from './render-tree';
import { RenderNodeType } from './render-tree';

/** Something of a text that knows where in it it stands. */
interface Part {
  index: number;
  length: number;
}

/**
 * The parts up to a place. The one across it becomes what `cut` makes of it, or is left out; `trim`
 * ends the last one.
 */
export const truncateInlineNode = <Item extends Part>(
  parts: readonly Item[],
  lastIndex: number,
  cut: (part: Item, lastIndex: number) => Item | null,
  trim: (part: Item) => Item,
): Item[] => {
  const kept: Item[] = [];
  for (const part of parts) {
    const isWhole = part.index + part.length <= lastIndex;
    const item = isWhole ? part : part.index < lastIndex && cut(part, lastIndex);
    if (item) kept.push(item);
    if (!isWhole) break;
  }
  const last = kept.pop();
  return last ? [...kept, trim(last)] : kept;
};

interface PlainPart {
  text: string;
  lastIndex: number;
  /** Where the part begins in the whole text. */
  start: number;
}

export const truncatePlainNodeText = ({ text, lastIndex, start }: PlainPart): string =>
  text.slice(0, Math.max(lastIndex - start, 0));

/** The tree of a text's first characters, without the white space at their end. */
export const trimRenderTree = (tree: RenderTree, lastIndex: number): RenderTree => {
  let start = 0;
  const cutLine = <Line extends { children: InlineNode[] }>(line: Line): Line[] => {
    if (start >= lastIndex) return [];
    const children = cutNodes(line.children, start, lastIndex);
    start += getLength(line.children) + 1;
    return [{ ...line, children }];
  };
  const blocks = tree.flatMap((block): BlockNode[] =>
    block.type === RenderNodeType.Paragraph
      ? cutLine(block)
      : [{ ...block, items: block.items.flatMap(cutLine) }],
  );
  return trimLast(blocks, trimBlock);
};

const getLength = (nodes: readonly InlineNode[]): number => {
  let length = 0;
  for (const node of nodes) {
    if (node.type === RenderNodeType.Hyperlink) length += getLength(node.children);
    else if (node.type !== RenderNodeType.Break) length += node.content.length;
  }
  return length;
};

type NodePart<Node> = Part & { node: Node };

const cutNodes = <Node extends InlineNode>(
  nodes: readonly Node[],
  start: number,
  lastIndex: number,
): Node[] => {
  let index = start;
  const parts = nodes.map((node): NodePart<Node> => {
    const part = { node, index, length: getLength([node]) };
    index += part.length;
    return part;
  });
  return truncateInlineNode(parts, lastIndex, cutPart, (part) => part).map(({ node }) => node);
};

/** Half a mention would name somebody else. */
const cutPart = <Node extends InlineNode>(
  part: NodePart<Node>,
  lastIndex: number,
): NodePart<Node> | null => {
  const { node, index: start } = part;
  if (node.type === RenderNodeType.Mention || node.type === RenderNodeType.Break) return null;
  const shorter =
    node.type === RenderNodeType.Hyperlink
      ? { children: cutNodes(node.children, start, lastIndex) }
      : { content: truncatePlainNodeText({ text: node.content, lastIndex, start }) };
  return { ...part, node: { ...node, ...shorter } };
};

/** Ends a list with the last of its items of which `trim` leaves something. */
const trimLast = <Item>(items: readonly Item[], trim: (item: Item) => Item | undefined): Item[] => {
  for (let index = items.length - 1; index >= 0; index--) {
    const item = trim(items[index] as Item);
    if (item) return [...items.slice(0, index), item];
  }
  return [];
};

const trimBlock = (block: BlockNode): BlockNode | undefined => {
  if (block.type === RenderNodeType.Paragraph) return trimLine(block);
  const items = trimLast(block.items, trimLine);
  return items.length > 0 ? { ...block, items } : undefined;
};

const trimLine = <Line extends { children: InlineNode[] }>(line: Line): Line | undefined => {
  const children = trimLast(line.children, trimNode);
  return children.length > 0 ? { ...line, children } : undefined;
};

const trimNode = (node: InlineNode): InlineNode | undefined => {
  if (node.type === RenderNodeType.Mention) return node;
  if (node.type === RenderNodeType.Break) return undefined;
  if (node.type !== RenderNodeType.Hyperlink) return trimText(node);
  const children = trimLast(node.children, trimText);
  return children.length > 0 ? { ...node, children } : undefined;
};

const trimText = (node: TextNode): TextNode | undefined => {
  const content = node.content.trimEnd();
  return content ? { ...node, content } : undefined;
};
