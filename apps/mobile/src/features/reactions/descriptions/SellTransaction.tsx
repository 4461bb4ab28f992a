import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { isNotNullish } from '@korvane/utils';
import { capitalize } from 'es-toolkit/string';
import { View } from 'react-native';
import { getBadgeStyles } from '../../../components/activity-badge/badge-colors';
import { getRelativeData, type TradeData } from '../../../components/post-card/post-figures';
import type { ReactedPost } from '../use-reactions-entity-query';
import { Line } from './Line';
import { RelativePill } from './RelativePill';

/** A sale in one line, with its return if that is known. */
export const SellTransaction = ({ activity }: { activity: ReactedPost }) => {
  const { t } = useTranslation();
  const data = activity.data as TradeData | null;
  const { color } = getBadgeStyles(activity.activity_type, data);
  const { relative } = getRelativeData(data);
  const sold = capitalize(t('activities:sell_transaction'));
  const isKnown = isNotNullish(data?.gains?.relative);
  const text = isKnown ? `${sold} ${t('activities:sell_transaction_position')}` : sold;
  return (
    <View style={styles.row}>
      <Line style={[styles.text, { color }]}>{text}</Line>
      {isKnown && (
        <RelativePill
          classes={{ container: { backgroundColor: color } }}
          small
          textProps={{ size: 'small' }}
          value={relative.value}
        />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
