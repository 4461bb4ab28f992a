/*
 * Draws placeholder bars in the order of a post's page: text, details, buttons, then a comment
 * with two nested ones. `Skeleton` hands one colour to the render function, which passes it on to
 * the bars, the dividing rule and the comments, so that they change together.
 */
import { RStyleSheet } from '@korvane/ui-kit';
import { ScrollView, View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';
import { CommentSkeleton } from './CommentSkeleton';

/** The outline of a post's page while it loads. */
export const PostDetailsSkeleton = () => (
  <ScrollView aria-busy showsVerticalScrollIndicator={false}>
    <Skeleton>
      {({ color }) => (
        <View style={styles.page}>
          <View style={styles.text}>
            <SkeletonBar color={color} height={12} width={343} />
            <SkeletonBar color={color} height={12} width={343} />
            <SkeletonBar color={color} height={12} width={208} />
          </View>
          <View style={styles.row}>
            <SkeletonBar color={color} height={12} width={118} />
            <SkeletonBar color={color} height={12} width={62} />
          </View>
          <View style={styles.row}>
            <SkeletonBar color={color} height={18} width={90} />
            <SkeletonBar color={color} height={18} width={80} />
          </View>
          <View style={[styles.rule, { backgroundColor: color }]} />
          <View style={styles.row}>
            {BUTTONS.map((button) => (
              <SkeletonBar color={color} height={18} key={button} width={70} />
            ))}
          </View>
          <CommentSkeleton color={color} />
          <CommentSkeleton color={color} isNested />
          <CommentSkeleton color={color} isNested />
        </View>
      )}
    </Skeleton>
  </ScrollView>
);

/**
 * Serves as the keys of three equal bars. The words are never displayed, but they must differ from
 * one another.
 */
const BUTTONS = ['react', 'comment', 'share'];

/**
 * The gap of the page separates the blocks, so they need no margins of their own. In the text
 * block, three bars of 12 with two gaps of 4 make a height of 44. The rule has no colour here
 * because it comes from the render function.
 */
const styles = RStyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16 },
  text: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  rule: { height: 1 },
});
