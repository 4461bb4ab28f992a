import { type BlockNode as BlockNodeData, RenderNodeType, type RenderTree } from '@korvane/delta';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { BulletIndent } from './BulletIndent';
import { InlineNode } from './InlineNode';
import type { TextLook } from './text-look';

type Props = {
  deltaTree: RenderTree;
  look: TextLook;
  /** Rendered at the end of the last line. */
  afterCollapse?: ReactNode;
};

/** Renders a rich text. All contents are rendered as text, never as markup. */
export const RenderDelta = ({ deltaTree, afterCollapse, look }: Props) =>
  deltaTree.map((block, index) => (
    <BlockNode
      after={index === deltaTree.length - 1 && afterCollapse}
      look={look}
      key={block.id}
      node={block}
    />
  ));

type BlockNodeProps = { node: BlockNodeData; look: TextLook; after: ReactNode };

const BlockNode = ({ node, after, look }: BlockNodeProps) => {
  if (node.type === RenderNodeType.Paragraph)
    return <InlineNode after={after} look={look} nodes={node.children} />;

  return node.items.map(({ id, indent, children }, index) => (
    <View key={id} style={styles.item} testID={TEST_IDS.RENDER_TREE.BULLET_LIST_ITEM}>
      <BulletIndent indent={indent} />
      <InlineNode after={index === node.items.length - 1 && after} look={look} nodes={children} />
    </View>
  ));
};

const styles = RStyleSheet.create({ item: { flexDirection: 'row' } });
