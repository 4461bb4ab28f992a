import { type InlineNode, RenderNodeType, type RenderTree } from '@korvane/delta';
import type { TextRun } from '@korvane/platform';
import { Font } from '@korvane/ui-kit';
import { getBulletWidth } from './BulletIndent';

/** A line of the text, which may take several rows on the screen. */
export interface TextLine {
  runs: TextRun[];
  /** How much narrower the line is than others. */
  inset: number;
}

/** Converts a rich text into lines to measure, with the same fonts and widths as rendered. */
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
