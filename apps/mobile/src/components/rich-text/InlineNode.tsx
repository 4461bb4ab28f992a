import {
  type HyperlinkNode,
  type InlineNode as InlineNodeData,
  isMentionType,
  type MentionNode as MentionNodeData,
  RenderNodeType,
  type TextNode,
} from '@korvane/delta';
import { Typography, type TypographyProps } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { TEST_IDS } from '../../test-ids';
import { getMentionRedirectData, openMention } from './mention-target';
import { isEmail, openTextLink } from './open-text-link';
import { SearchedText } from './SearchedText';
import type { TextLook } from './text-look';

const EM_SPACE = '\u2003';

type Props = {
  nodes: readonly InlineNodeData[];
  look: TextLook;
  /** Rendered at the end of the line. */
  after?: ReactNode;
};

/** One line of a text with its formats, links and mentions. */
export const InlineNode = ({ nodes, look, after }: Props) => (
  <Typography onPress={look.onPress} size={look.size} testID={TEST_IDS.RENDER_TREE.TEXT}>
    {nodes.map((node) => {
      switch (node.type) {
        case RenderNodeType.Hyperlink:
          return <LinkNode key={node.id} look={look} node={node} />;
        case RenderNodeType.Mention:
          return <MentionNode key={node.id} look={look} node={node} />;
        case RenderNodeType.Break:
          return <BreakNode key={node.id} look={look} />;
        default:
          return <TypographyNode key={node.id} look={look} node={node} />;
      }
    })}
    {after}
  </Typography>
);

type NodeProps<Node> = { node: Node; look: TextLook };

const LinkNode = ({ node: { link, children }, look }: NodeProps<HyperlinkNode>) => (
  <Typography
    onPress={() => openTextLink(link)}
    size={look.size}
    testID={isEmail(link) ? look.testIds.mail : look.testIds.url}
  >
    {children.map((node) => (
      <TypographyNode color="link" key={node.id} look={look} node={node} weight="bold" />
    ))}
  </Typography>
);

const MentionNode = ({ node: { mention, content }, look }: NodeProps<MentionNodeData>) => (
  <Typography
    color="link"
    onPress={() => openMention(getMentionRedirectData(mention), look.hashtag)}
    size={look.size}
    testID={isMentionType(mention.type) ? look.testIds[mention.type] : undefined}
    weight="bold"
  >
    {look.search ? <SearchedText search={look.search} text={content} /> : content}
  </Typography>
);

type Formats = { bold?: boolean; italic?: boolean; color?: string };

type TypographyNodeProps = NodeProps<TextNode> & Pick<TypographyProps, 'color' | 'weight'>;

const TypographyNode = ({ node, look, ...textProps }: TypographyNodeProps) => {
  const { bold, italic, color }: Formats = node.type === RenderNodeType.FormattedText ? node : {};
  const weight = bold ? 'bold' : 'regular';
  return (
    <Typography
      italic={italic}
      size={look.size}
      weight={weight}
      {...textProps}
      style={color && { color }}
      testID={TEST_IDS.RENDER_TREE.SUBTEXT}
    >
      {look.search ? <SearchedText search={look.search} text={node.content} /> : node.content}
    </Typography>
  );
};

/** Gives an empty line the height of a line with text. */
const BreakNode = ({ look }: { look: TextLook }) => (
  <Typography size={look.size}>{EM_SPACE}</Typography>
);
