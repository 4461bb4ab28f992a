/*
 * Picks the ad or the post component for a list entry and skips rendering while its props are
 * shallowly equal. Only the post receives `style`.
 */
import { isActivityAnAdCampaign } from '@korvane/activities';
import { type ComponentProps, memo } from 'react';
import { Ad } from '../ads/Ad';
import { Post } from './Post';
import type { PostRecord } from './post-types';

type Props = Omit<ComponentProps<typeof Post>, 'activity'> & {
  item: PostRecord;
};

/** A post or an ad. */
export const PostWrapper = memo(({ item, style, ...look }: Props) =>
  isActivityAnAdCampaign(item) ? (
    <Ad {...look} activity={item} />
  ) : (
    <Post {...look} activity={item} style={style} />
  ),
);
