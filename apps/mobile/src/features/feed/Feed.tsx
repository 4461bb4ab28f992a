import { browserStyle, RStyleSheet } from '@korvane/ui-kit';
import { type ComponentProps, memo } from 'react';
import { PostContainer } from '../../components/post-card/PostContainer';
import { Activities } from '../../components/post-list/Activities';

type Props = Omit<ComponentProps<typeof Activities>, 'renderItem'> & {
  /** The hashtag on whose page the posts are shown. There it isn't a link. */
  hashtag?: string;
};

export const Feed = memo(({ hashtag, refreshing, ...props }: Props) => (
  <Activities
    {...props}
    contentContainerStyle={styles.content}
    refreshing={refreshing}
    renderItem={({ item }) => (
      <PostContainer hashtag={hashtag} isReCollapseNeed={refreshing} item={item} />
    )}
    style={ROOM}
  />
));

/** Keeps a control with the focus from being hidden behind the button for a new post. */
const ROOM = browserStyle({ scrollPaddingBottom: 80 });

const styles = RStyleSheet.create({ content: { paddingTop: 16 } });
