import type { ConvertedTransaction } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Alert } from '../../../components/Alert';
import { FlatList } from '../../../controls/FlatList';
import { DuplicatedTransaction } from './DuplicatedTransaction';
import { getEntryKey } from './entry-key';

type Props = {
  transactions: readonly ConvertedTransaction[];
  importAll: () => void;
  ignoreAll: () => void;
  importSingle: (index: number) => void;
  ignoreSingle: (index: number) => void;
};

/** Lets the user import or ignore transactions that seem to exist already. */
export const DuplicatedTransactions = ({
  transactions,
  importAll,
  ignoreAll,
  importSingle,
  ignoreSingle,
}: Props) => {
  const { t } = useTranslation();
  const count = transactions.length;
  return (
    <View style={styles.page}>
      <Alert
        localeProps={{ i18nKey: 'transactions:duplicates_warning', values: { count } }}
        type="warning"
      />
      <FlatList
        ItemSeparatorComponent={Gap}
        bounces={false}
        data={transactions}
        keyExtractor={getEntryKey}
        renderItem={({ item, index }) => (
          <DuplicatedTransaction
            {...item}
            accept={() => importSingle(index)}
            reject={() => ignoreSingle(index)}
          />
        )}
      />
      <View style={styles.buttons}>
        <Button onPress={importAll} size="large" style={styles.button}>
          {t('transactions:import', { count })}
        </Button>
        <Button onPress={ignoreAll} size="large" style={styles.button} type="outlined">
          {t('transactions:ignore', { count })}
        </Button>
      </View>
    </View>
  );
};

const Gap = () => <View style={styles.gap} />;

const styles = RStyleSheet.create({
  page: { flex: 1, gap: 16 },
  gap: { height: 10 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { minWidth: '48%' },
});
