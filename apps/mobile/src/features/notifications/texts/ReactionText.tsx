import { getShortFullName } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import type { ItemProps } from '../notification-item';
import { GroupedSocialContent } from '../parts/GroupedSocialContent';
import { ProfileName } from '../parts/ProfileName';
import { TimeAgo } from '../parts/TimeAgo';
import { cutBeside, describeReacted, getReactedName } from './preview';

export const ReactionText = ({ item, isDetailed }: ItemProps) => {
  const { t } = useTranslation();
  const { created, type, user } = item;
  const name = getShortFullName({ profile: user ?? undefined });
  // On the screen with single reactions, the header links to the post or comment already.
  const { key, ...values } = isDetailed
    ? { key: `notifications:${getReactedName(type)}` as const }
    : describeReacted(item);
  return (
    <Typography size="medium">
      <ProfileName name={name} />
      {cutBeside(t(`${key}_single`, values), name.length)}
      <TimeAgo created={created} />
    </Typography>
  );
};

export const ReactionsText = ({ item }: ItemProps) => {
  const { t } = useTranslation();
  const { context, count, senders } = item;
  const [first, second] = senders ?? [];
  const { key, ...values } = describeReacted(item);
  const newest = context?.reactions?.results[0]?.created;
  return (
    <GroupedSocialContent count={count ?? 0} sender1={first} sender2={second}>
      {cutBeside(t(key, { ...values, count: (count ?? 0) - 1 }), 0)}
      <TimeAgo created={newest} />
    </GroupedSocialContent>
  );
};
