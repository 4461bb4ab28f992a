import { SystemActivityType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { BADGE_COLORS } from '../../../components/activity-badge/badge-colors';
import type { ReactedPost } from '../use-reactions-entity-query';
import { BuyTransaction } from './BuyTransaction';
import { Line } from './Line';
import { SellTransaction } from './SellTransaction';

type Props = { activity: ReactedPost };

/** An automatic post about a transaction or the watchlist in one line. */
export const SystemActivity = ({ activity }: Props) => {
  const type = activity.activity_type;
  if (type === SystemActivityType.BUY_TRANSACTION) return <BuyTransaction activity={activity} />;
  if (type === SystemActivityType.SELL_TRANSACTION) return <SellTransaction activity={activity} />;
  if (type === SystemActivityType.ADD_WATCHLIST) return <AddWatchlist />;
  return null;
};

const AddWatchlist = () => {
  const { t } = useTranslation();
  return (
    <Line style={{ color: BADGE_COLORS[SystemActivityType.ADD_WATCHLIST]?.color }}>
      {t('activities:watchlist_item_added')}
    </Line>
  );
};
