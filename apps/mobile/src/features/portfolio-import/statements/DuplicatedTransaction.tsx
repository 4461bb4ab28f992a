import type { ConvertedTransaction } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { View } from 'react-native';
import { Transaction } from '../../../components/transactions/Transaction';

type Props = ConvertedTransaction & { accept: () => void; reject: () => void };

export const DuplicatedTransaction = ({ accept, reject, ...transaction }: Props) => {
  const { t } = useTranslation();
  const { isin, price, price_currency, security_name, timestamp, transaction_type, units } =
    transaction;
  return (
    <View style={styles.entry}>
      <Transaction
        instrument={null}
        isin={isin ?? ''}
        preview
        price={price}
        price_currency={price_currency}
        security_name={security_name ?? ''}
        timestamp={timestamp ?? ''}
        transaction_type={transaction_type ?? ''}
        units={units}
      />
      <View style={styles.buttons}>
        <Button
          aria-label={`${t('transactions:ignore')}: ${security_name}`}
          iconStart={<XOutlined />}
          onPress={reject}
          style={styles.button}
          type="outlined"
        />
        <Button
          aria-label={`${t('transactions:import')}: ${security_name}`}
          iconStart={<CheckOutlined />}
          onPress={accept}
          style={styles.button}
        />
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  entry: { gap: 8 },
  // Aligned with the texts of the transaction.
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginLeft: 110 },
  button: { width: '48%' },
});
