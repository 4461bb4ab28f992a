import { provideLinkedTexts } from '@korvane/translations';
import { ActivitySkeleton } from '../../../components/post-list/ActivitySkeleton';
import { Skeleton } from '../../../controls/Skeleton';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';

const PostSkeleton = () => <Skeleton>{({ color }) => <ActivitySkeleton color={color} />}</Skeleton>;

/** Loaded in parallel with the posts, so that the profile's header appears earlier. */
export const LaterPost = makeLazyComponent(
  async () => {
    const { PostContainer } = await import('../../../components/post-card/PostContainer');
    return PostContainer;
  },
  { provideTexts: provideLinkedTexts, Substitute: PostSkeleton },
);
