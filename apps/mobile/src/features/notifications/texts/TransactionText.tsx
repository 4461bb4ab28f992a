import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Pill } from '../../../controls/Pill';
import type { ItemProps } from '../notification-item';
import { TimeAgo } from '../parts/TimeAgo';

/** Says that a transaction was created automatically. */
export const TransactionText = ({ item: { created, isDeleted, transaction } }: ItemProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { instrument, transaction_type } = transaction ?? {};
  const state = isDeleted ? 'deleted' : 'created';
  return (
    <>
      {transaction_type && instrument?.short_name && (
        <View style={styles.row}>
          <Pill
            classes={{ container: styles.type }}
            text={t(toUncheckedKey(`transactions:${transaction_type.toLowerCase()}`))}
            textProps={{ size: 'small', transform: 'uppercase' }}
          />
          <Typography.Headline
            numberOfLines={1}
            size="small"
            style={styles.name}
            transform="uppercase"
          >
            {instrument.short_name}
          </Typography.Headline>
        </View>
      )}
      <Typography size="medium">
        {t(`notifications:automatic_transaction_${state}`, { count: 1 })}
        <TimeAgo created={created} />
      </Typography>
    </>
  );
};

export const TransactionsText = ({ item: { count, created } }: ItemProps) => {
  const { t } = useTranslation();
  return (
    <Typography size="medium">
      {t('notifications:automatic_transaction_created', { count: count ?? 0 })}
      <TimeAgo created={created} />
    </Typography>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  type: { paddingHorizontal: 10, paddingVertical: 2, backgroundColor: palette.tagTextGray },
  name: { flexShrink: 1, paddingLeft: 10 },
}));
