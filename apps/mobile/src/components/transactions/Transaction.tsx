import type { TransactionFragment } from '@korvane/gql';
import { getInstrumentName } from '@korvane/instruments';
import { IS_WEB } from '@korvane/platform';
import {
  getTransactionDay,
  TRANSACTIONS_DICTIONARY,
  usePortfolioContext,
} from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Pressable, RStyleSheet, Typography } from '@korvane/ui-kit';
import { MoreOutlined } from '@korvane/ui-kit/icons/MoreOutlined';
import { formatDate, Logger } from '@korvane/utils';
import { memo, useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { useLocale } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
import { PortfolioSensitiveInfo } from '../SensitiveInfo';
import { Description } from './Description';
import { getTransactionAmount, getTransactionDescriptionInfo } from './descriptions';
import { TransactionTag } from './TransactionTag';
import { isTransactionType } from './transaction-types';
import { useOpenTransaction } from './use-open-transaction';

type Required = 'transaction_type' | 'timestamp' | 'isin' | 'instrument';

type Props = Pick<TransactionFragment, Required> &
  Partial<Omit<TransactionFragment, Required | 'price' | 'units'>> & {
    price?: number | null;
    units?: number | null;
    /** The ratio of a split. */
    ratio?: number;
    /** Whether it is the last row of its section. */
    last?: boolean;
    /** Rows of a preview and disabled rows can't be opened. */
    preview?: boolean;
    disabled?: boolean;
    classes?: { timestamp?: StyleProp<ViewStyle> };
  };

/** A row with the date, the description and the amount of a transaction. */
export const Transaction = memo(({ last, preview, disabled, classes, ...transaction }: Props) => {
  const { i18n, t } = useTranslation();
  const locale = useLocale();
  const open = useOpenTransaction(transaction);
  const { covered } = usePortfolioContext();
  const id = useId();

  const { instrument, price = 0, ratio = 1, timestamp, units = 0 } = transaction;
  const { price_currency: currency, transaction_type: type } = transaction;
  if (!isTransactionType(type)) {
    Logger.warn(`Unsupported transaction type: ${type}`);
    return null;
  }
  const name = getInstrumentName(instrument, transaction.security_name);
  const amount = getTransactionAmount({
    ratio,
    price,
    units,
    type,
    currency,
    locale: i18n.language,
  });
  const details = {
    category: instrument?.category,
    locale,
    price,
    priceCurrency: currency,
    timestamp,
    transaction_type: type,
    units,
  };
  const date = formatDate(timestamp, 'longDate', i18n.language);
  const { key, values } = getTransactionDescriptionInfo(details);
  const facts = covered ? [date] : [date, t(`transactions:${key}`, values), amount];
  // In browsers, the description refers to the texts in the row, where covered amounts are missing.
  // Phones only support a text. It isn't a hint, because users can switch hints off.
  const description = IS_WEB
    ? { 'aria-describedby': `${id}date ${id}details ${id}amount` }
    : { accessibilityValue: { text: facts.join(', ') } };

  // A plain view, because even a disabled button would catch presses that are meant for the element
  // around the row. The texts in the row are the name of that element.
  const isFixed = preview || disabled;
  const Row = isFixed ? View : Pressable;
  const button = !isFixed && {
    ...description,
    'aria-label': `${name}, ${t(TRANSACTIONS_DICTIONARY[type].i18nKey)}`,
    onPress: open,
    role: 'button' as const,
  };
  return (
    <Row
      {...button}
      style={[styles.row, last && styles.last]}
      testID={TEST_IDS.TRANSACTIONS.TRANSACTION}
    >
      <View style={[styles.when, classes?.timestamp]}>
        <Typography.Numeric aria-label={date} id={`${id}date`} size="small">
          {getTransactionDay(timestamp, i18n.language)}
        </Typography.Numeric>
        <TransactionTag style={styles.tag} type={type} />
      </View>
      <View style={styles.what}>
        <View style={styles.line}>
          <Typography.Headline numberOfLines={1} size="medium" style={styles.name}>
            {name}
          </Typography.Headline>
          <PortfolioSensitiveInfo sensitive>
            <Typography.Numeric
              adjustsFontSizeToFit
              id={`${id}amount`}
              numberOfLines={1}
              size="small"
            >
              {amount}
            </Typography.Numeric>
          </PortfolioSensitiveInfo>
          {!preview && (
            <SvgContainer size={20} style={styles.more}>
              <MoreOutlined />
            </SvgContainer>
          )}
        </View>
        <PortfolioSensitiveInfo sensitive>
          <Description {...details} id={`${id}details`} />
        </PortfolioSensitiveInfo>
      </View>
    </Row>
  );
});

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', gap: 24 },
  last: { marginBottom: 8 },
  // Aligns the day with the name.
  when: { alignItems: 'center', marginTop: 3 },
  tag: { marginTop: 2 },
  what: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  more: { transform: [{ rotate: '90deg' }] },
});
