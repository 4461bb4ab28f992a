import { getShortFullName } from '@korvane/profile';
import { Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { Bold } from '../../../controls/Bold';
import type { ItemProps, NotificationItem } from '../notification-item';
import { GroupedSocialContent } from '../parts/GroupedSocialContent';
import { ProfileName } from '../parts/ProfileName';
import { TimeAgo } from '../parts/TimeAgo';

/** Names the author of the post that others have commented on. */
const OnActivity = ({ context, ...props }: OnActivityProps) => (
  <Bold
    {...props}
    boldProps={{ size: 'medium' }}
    parentProps={{ size: 'medium' }}
    values={{ activityOwner: getShortFullName({ profile: context?.profile ?? undefined }) }}
  />
);

type OnActivityProps = Pick<NotificationItem, 'context'> &
  Pick<ComponentProps<typeof Bold>, 'count' | 'i18nKey'>;

export const CommentedText = ({ item: { context, created, user } }: ItemProps) => (
  <Typography size="medium">
    <ProfileName name={getShortFullName({ profile: user ?? undefined })} />
    <OnActivity
      context={context}
      i18nKey="notifications:commented_activity_commented_by_following"
    />
    <TimeAgo created={created} />
  </Typography>
);

export const CommentersText = ({ item: { context, count, created, senders } }: ItemProps) => {
  const [first, second] = senders ?? [];
  return (
    <GroupedSocialContent count={count ?? 0} sender1={first} sender2={second}>
      <OnActivity
        context={context}
        count={(count ?? 0) - 1}
        i18nKey="notifications:commented_activity_commented_by_x_others"
      />
      <TimeAgo created={created} />
    </GroupedSocialContent>
  );
};
