import { provideLinkedTexts } from '@korvane/translations';
import { ActivitySkeleton } from '../../../components/post-list/ActivitySkeleton';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import { Skeleton } from '../../../ui-kit/Skeleton';

const PostSkeleton = () => <Skeleton>{({ color }) => <ActivitySkeleton color={color} />}</Skeleton>;

/** What draws posts comes while they are asked for; who has written them can be seen before. */
export const LaterPost = makeLazyComponent(
  async () => {
    const { PostContainer } = await import('../../../components/post-card/PostContainer');
    return PostContainer;
  },
  { provideTexts: provideLinkedTexts, Substitute: PostSkeleton },
);
