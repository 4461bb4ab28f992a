import { useTranslation } from '@korvane/translations';
import type { ItemProps } from '../notification-item';
import { GroupedSocialContent } from '../parts/GroupedSocialContent';
import { TimeAgo } from '../parts/TimeAgo';
import { getKindName } from './kind-name';

/** Some kinds have words of their own for one sender of many things. */
const ALONE = { context: '0' };

/** Who, and how many others, have done the same. */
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
