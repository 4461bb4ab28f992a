import { getTickerBySymbol } from '@korvane/activities';
import { getShortFullName } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { Bold } from '../../../controls/Bold';
import type { ItemProps } from '../notification-item';
import { ProfileName } from '../parts/ProfileName';
import { TimeAgo } from '../parts/TimeAgo';
import { cutBeside, getPostPreview } from './preview';

const KEY = 'notifications:activity_with_subscribed_instrument_created_single';

/** Says who has written about an instrument that the member owns. */
export const InstrumentText = ({ item }: ItemProps) => {
  const { t } = useTranslation();
  const { activity, singleActivity, singleSymbol, user } = item;
  const post = activity ?? singleActivity;
  const ticker = activity
    ? (item.ticker ?? '')
    : getTickerBySymbol({ symbol: singleSymbol, activity: post });
  const name = getShortFullName({ profile: user ?? undefined });
  const preview = cutBeside(
    getPostPreview(post?.description_delta),
    name.length + t(KEY, { ticker }).length,
  );
  return (
    <Typography size="medium">
      <ProfileName name={name} />
      <Bold
        boldProps={{ size: 'medium' }}
        i18nKey={KEY}
        parentProps={{ size: 'medium' }}
        values={{ preview, ticker }}
      />
      <TimeAgo created={post?.created} />
    </Typography>
  );
};
