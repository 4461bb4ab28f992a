import type { BlockNode, InlineNode, RenderTree, TextNode } from './render-tree';
import { RenderNodeType } from './render-tree';

/** A part of a text. */
interface Part {
  /** The position of its first character in the whole text. */
  index: number;
  length: number;
}

/**
 * Returns the parts before `lastIndex`. `cut` shortens the part that contains this position, or
 * removes it by returning null. `trim` is applied to the last remaining part.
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
  /** The position of the part in the whole text. */
  start: number;
}

export const truncatePlainNodeText = ({ text, lastIndex, start }: PlainPart): string =>
  text.slice(0, Math.max(lastIndex - start, 0));

/** Cuts a tree after a number of characters, and removes white space at the end. */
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

/** Removes a mention that would be cut, because a shorter name can belong to another profile. */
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

/** Trims the last item. Removes it if nothing is left, and goes on with the item before. */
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
