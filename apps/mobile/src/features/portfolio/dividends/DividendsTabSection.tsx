import { DividendType } from '@korvane/dividends';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, px2dp, Typography, useRowHeight, useTheme } from '@korvane/ui-kit';
import { CalendarOutlined } from '@korvane/ui-kit/icons/CalendarOutlined';
import { formatDate, formatNumber } from '@korvane/utils';
import { View } from 'react-native';
import { Badge } from '../../../components/dividends/Badge';
import type {
  DividendsChartGroup,
  DividendsChartItem,
} from '../../../components/dividends/chart-group';
import { formatUnitPayout } from '../../../components/dividends/format-payout';
import { InfoHelper } from '../../../components/InfoHelper';
import { SecurityLogo } from '../../../components/Instrument/SecurityLogo';
import { useLogo } from '../../../components/Instrument/use-instrument';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { SmartlookSensitive } from '../../../controls/SmartlookSensitive';
import { SvgContainer } from '../../../controls/SvgContainer';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { DividendRelativeValue, DividendTotalValue } from './Figures';

/** All headers and rows have the same height, so that the list can scroll to any of them. */
export const SECTION_HEADER_HEIGHT = px2dp(52);
export const SECTION_ITEM_HEIGHT = px2dp(58);

/** The sign between the amount per unit and the number of units. */
const TIMES = 'x';

const { TAB_SECTION_HEADER, TAB_SECTION_ITEM } = TEST_IDS.PORTFOLIO_DIVIDENDS_SCREEN;

type HeaderProps = Pick<DividendsChartGroup, 'amount' | 'growth'> & { title: string };

/** The header of a year or month, with its total. */
export const DividendsTabSectionHeader = ({ title, amount, growth }: HeaderProps) => {
  const styles = useStyles();
  const height = useRowHeight(SECTION_HEADER_HEIGHT);
  return (
    <View style={[styles.header, { height }]} testID={`${TAB_SECTION_HEADER}_${title}`}>
      <Typography.Headline headingLevel={2} size="medium">
        {title}
      </Typography.Headline>
      <View style={styles.figures}>
        <DividendTotalValue amount={amount} size="medium" />
        <DividendRelativeValue growthRate={growth} />
      </View>
    </View>
  );
};

type ItemProps = DividendsChartItem & {
  /** Hides the line with date and units, for rows that add up several payments. */
  hideSubtitleRow?: boolean;
};

/** The dividend of one instrument. */
export const DividendsTabSectionItem = ({ hideSubtitleRow = false, ...item }: ItemProps) => {
  const { amount, color, growthRate, logo, logo_dark, name, type } = item;
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  const height = useRowHeight(SECTION_ITEM_HEIGHT);
  const isLarge = height > SECTION_ITEM_HEIGHT;
  const source = useLogo(logo, logo_dark);
  const expected = type === DividendType.PAID ? undefined : type;
  return (
    <View style={[styles.item, { height }]} testID={TAB_SECTION_ITEM}>
      <View style={[styles.dot, { backgroundColor: expected ? color.future : color.paid }]} />
      <SecurityLogo source={source} style={styles.logo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Typography.Headline numberOfLines={1} size="small" style={styles.name}>
            {name}
          </Typography.Headline>
          {expected && (
            <>
              {/* The icon beside the badge has the same meaning, and a large name needs the space. */}
              {!isLarge && <Badge style={styles.badge} type={expected} />}
              <InfoHelper iconColor={palette.textSecondary} title={t(`dashboard:${expected}`)}>
                {t(`dashboard:${expected}_description`)}
              </InfoHelper>
            </>
          )}
        </View>
        {!hideSubtitleRow && <Payment {...item} isExpected={Boolean(expected)} isLarge={isLarge} />}
      </View>
      <View style={styles.figures}>
        <DividendTotalValue amount={amount} />
        <DividendRelativeValue growthRate={growthRate} />
      </View>
    </View>
  );
};

type PaymentProps = Pick<DividendsChartItem, 'name' | 'pay_date' | 'price' | 'units'> & {
  isExpected: boolean;
  /** Whether the texts are enlarged. They must still fit into one line. */
  isLarge: boolean;
};

/** The date, the amount per unit and the number of units. */
const Payment = ({ name, pay_date, price, units, isExpected, isLarge }: PaymentProps) => {
  const { i18n } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  const currency = useCurrency();
  const locale = i18n.language;
  const fitting = isLarge ? { adjustsFontSizeToFit: true, numberOfLines: 1 } : undefined;
  return (
    <View
      style={styles.line}
      testID={`${TEST_IDS.DIVIDENDS.ALL_PAGE.SECTION_LIST_ITEM_DATA}_${name}`}
    >
      {isExpected && pay_date && (
        <>
          <SvgContainer color={palette.textSecondary} size={16}>
            <CalendarOutlined />
          </SvgContainer>
          <Typography {...fitting} color="secondary" size="medium">
            {formatDate(pay_date, 'day', locale).concat(',')}
          </Typography>
        </>
      )}
      <SmartlookSensitive style={styles.price}>
        <Typography
          adjustsFontSizeToFit
          color="secondary"
          numberOfLines={1}
          size="medium"
          weight="bold"
        >
          {formatUnitPayout(price, { currency, locale })}
        </Typography>
      </SmartlookSensitive>
      <Typography {...fitting} color="secondary" size="medium">
        {TIMES}
      </Typography>
      <View style={isLarge && styles.price}>
        <PortfolioSensitiveInfo sensitive width={30}>
          <Typography {...fitting} color="secondary" size="medium">
            {formatNumber(units, { locale })}
          </Typography>
        </PortfolioSensitiveInfo>
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  // Hides the rows that scroll behind this sticky header.
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: palette.backgroundBody,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  logo: { width: 32, height: 32 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  badge: { marginBottom: 0 },
  // The longest text shrinks if the line is too long.
  price: { flexShrink: 1 },
  figures: { alignItems: 'flex-end', gap: 4 },
}));
