import { useTranslation } from '@korvane/translations';
import type { ItemProps } from '../notification-item';
import { GroupedSocialContent } from '../parts/GroupedSocialContent';
import { TimeAgo } from '../parts/TimeAgo';
import { getKindName } from './kind-name';

/** For some kinds, a single sender with several events has a text of its own. */
const ALONE = { context: '0' };

/** Names the members who caused a combined notification, and says what they have done. */
export const SendersText = ({ item: { count, created, senders, type } }: ItemProps) => {
  const { t } = useTranslation();
  const [first, second] = senders ?? [];
  const others = (count ?? 0) - 1;
  return (
    <GroupedSocialContent count={count ?? 0} sender1={first} sender2={second}>
      {t(`notifications:${getKindName(type)}`, {
        defaultValue: '',
        ...(others > 0 ? { count: others } : ALONE),
      })}
      <TimeAgo created={created} />
    </GroupedSocialContent>
  );
};
