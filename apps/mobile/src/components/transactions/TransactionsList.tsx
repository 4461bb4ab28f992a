import { getTransactionMonth, type TransactionRow } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import {
  SectionList,
  type SectionListProps,
  type SectionListRenderItemInfo,
  View,
} from 'react-native';
import { useScrollSettings } from '../../controls/use-scroll-settings';
import { Transaction } from './Transaction';

interface TransactionsSection {
  key: string;
  /** Timestamp of the first row. */
  title: string;
  data: TransactionRow[];
}

type Props = Omit<SectionListProps<TransactionRow, TransactionsSection>, 'renderItem'> &
  Partial<Pick<SectionListProps<TransactionRow, TransactionsSection>, 'renderItem'>>;

/** Transactions grouped by month. */
export const TransactionsList = (props: Props) => {
  const scrollSettings = useScrollSettings();
  return (
    <SectionList
      {...scrollSettings}
      ItemSeparatorComponent={Separator}
      keyboardDismissMode="on-drag"
      // Splits on the same day have the same id.
      keyExtractor={({ id, isin }) => `${isin} ${id}`}
      renderItem={renderTransaction}
      renderSectionHeader={renderMonth}
      {...props}
    />
  );
};

const renderTransaction = ({
  item,
  index,
  section,
}: SectionListRenderItemInfo<TransactionRow, TransactionsSection>) => (
  <Transaction {...item} last={index === section.data.length - 1} />
);

const renderMonth = ({ section }: { section: TransactionsSection }) => (
  <Month timestamp={section.title} />
);

const Month = ({ timestamp }: { timestamp: string }) => {
  const styles = useStyles();
  const { i18n } = useTranslation();
  return (
    <Typography.Headline headingLevel={2} size="medium" style={styles.month}>
      {getTransactionMonth(timestamp, i18n.language)}
    </Typography.Headline>
  );
};

const Separator = () => <View style={useStyles().separator} />;

const useStyles = createDynamicStyles(({ palette }) => ({
  // The title of a month can be sticky, so rows that scroll below it must not shine through.
  month: { paddingVertical: 16, backgroundColor: palette.backgroundBody },
  separator: { height: 24 },
}));
