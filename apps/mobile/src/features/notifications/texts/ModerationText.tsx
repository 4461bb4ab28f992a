import { getNotificationContent } from '@korvane/notifications';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { followAbove } from '../../../navigation/service';
import type { ItemProps } from '../notification-item';
import { ProfileName } from '../parts/ProfileName';
import { toModeratedPost } from '../targets';

/** Says what a moderator has changed, and links to it. */
export const ModerationText = ({ item }: ItemProps) => {
  const { t } = useTranslation();
  const { data, senders } = item;
  const target = toModeratedPost(item);
  return (
    <Typography
      accessibilityRole={target && 'link'}
      onPress={target && (() => followAbove(target))}
      size="medium"
    >
      <ProfileName name={senders?.[0]?.username} />
      {data &&
        t(toUncheckedKey(`notifications:${getNotificationContent(data)}`), { defaultValue: '' })}
    </Typography>
  );
};
