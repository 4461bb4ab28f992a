import { type InlineNode, RenderNodeType, type RenderTree } from '@korvane/delta';
import type { TextRun } from '@korvane/platform';
import { Font } from '@korvane/ui-kit';
import { getBulletWidth } from './BulletIndent';

/** One line as it was written, which may take several on the screen. */
export interface TextLine {
  runs: TextRun[];
  /** What it is narrower than others. */
  inset: number;
}

/** A tree as it is measured: the same letters in the same faces, each line as wide as it is drawn. */
export const getTextLines = (tree: RenderTree): TextLine[] =>
  tree.flatMap((block) =>
    block.type === RenderNodeType.Paragraph
      ? [{ runs: getRuns(block.children), inset: 0 }]
      : block.items.map(({ indent, children }) => ({
          runs: getRuns(children),
          inset: getBulletWidth(indent),
        })),
  );

const getRuns = (nodes: readonly InlineNode[], isBold = false): TextRun[] =>
  nodes.flatMap((node): TextRun | TextRun[] => {
    switch (node.type) {
      case RenderNodeType.Break:
        return [];
      case RenderNodeType.Hyperlink:
        return getRuns(node.children, true);
      case RenderNodeType.Mention:
        return { text: node.content, fontFamily: Font.BOLD };
      case RenderNodeType.FormattedText:
        return { text: node.content, fontFamily: getFont(isBold || node.bold, node.italic) };
      default:
        return { text: node.content, fontFamily: getFont(isBold) };
    }
  });

const getFont = (isBold?: boolean, isItalic?: boolean) => {
  if (isItalic) return isBold ? Font.BOLD_ITALIC : Font.ITALIC;
  return isBold ? Font.BOLD : Font.REGULAR;
};
