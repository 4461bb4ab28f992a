/*
 * Draws placeholders for a thread's page: a bordered header with one bar, then a comment with
 * three nested answers. All parts take their colour from the surrounding `Skeleton`.
 */
import { RStyleSheet } from '@korvane/ui-kit';
import { ScrollView, View } from 'react-native';
import { Skeleton } from '../../controls/Skeleton';
import { SkeletonBar } from '../../controls/SkeletonBar';
import { CommentSkeleton } from './CommentSkeleton';

/** The outline of a thread while it loads. */
export const ThreadSkeleton = () => (
  <ScrollView aria-busy showsVerticalScrollIndicator={false}>
    <Skeleton>
      {({ color }) => (
        <>
          <View style={[styles.header, { borderColor: color }]}>
            <SkeletonBar color={color} height={12} width={280} />
          </View>
          <View style={styles.comments}>
            <CommentSkeleton color={color} />
            <CommentSkeleton color={color} isNested />
            <CommentSkeleton color={color} isNested />
            <CommentSkeleton color={color} isNested />
          </View>
        </>
      )}
    </Skeleton>
  </ScrollView>
);

/**
 * The header is 38 high: a bar of 12, twice 12 of padding and two borders of 1. The border colour
 * is added where the header is drawn, as it isn't known here.
 */
const styles = RStyleSheet.create({
  header: { paddingHorizontal: 16, paddingVertical: 12, borderTopWidth: 1, borderBottomWidth: 1 },
  comments: { paddingHorizontal: 16 },
});
