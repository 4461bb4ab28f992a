import {
  type AllocationGroup,
  DashboardBreakdownType,
  useDashboardBreakdown,
  usePortfolioContext,
} from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { formatNumber, formatPercent } from '@korvane/utils';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { Section, SectionAction } from '../Section';
import { AnalyticsRatio } from './AnalyticsRatio';
import { AnalyticsChart } from './donut/AnalyticsChart';
import { defaultIndex, getChartSectorsByCategories } from './donut/slices';
import { useItemIndex } from './use-item-index';

const { ANALYTICS } = TEST_IDS.PORTFOLIO_SCREEN;
const SHOWN = [DashboardBreakdownType.TYPES];

/** The preview of a portfolio's allocation by instrument type. */
export const PortfolioAnalytics = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t, i18n } = useTranslation();
  const currency = useCurrency();
  const { uuid } = usePortfolioContext();
  const { breakdown, total } = useDashboardBreakdown(uuid, SHOWN);
  const groups = breakdown?.types?.groups ?? NO_GROUPS;
  const [highlighted, highlight] = useItemIndex(groups);
  if (groups.length === 0) return null;

  const open = (selected: number) =>
    navigate(ROUTE.SHARED_ROUTES.DASHBOARD.ANALYTICS, {
      uuid,
      selected,
      initialTab: DashboardBreakdownType.TYPES,
    });
  const locale = i18n.language;
  const group = groups[highlighted];
  const text = group
    ? { title: formatPercent(group.ratio, { locale }), description: group.name }
    : {
        title: formatNumber(total, { currency, locale }),
        description: t('dashboard:portfolio_value'),
        isSensitive: true,
      };
  return (
    <Section
      style={style}
      testID={ANALYTICS.WIDGET}
      title={t('dashboard:analytics')}
      titleEnd={
        <SectionAction onPress={() => open(highlighted)} testID={ANALYTICS.BUTTON}>
          {t('shared:show_more')}
        </SectionAction>
      }
    >
      <AnalyticsChart
        {...text}
        activeSlice={highlighted}
        onBackgroundClick={() => highlight(defaultIndex)}
        onSlicePress={(index) => highlight(index === highlighted ? defaultIndex : index)}
        sections={getChartSectorsByCategories(groups)}
      />
      <View style={styles.list}>
        {groups.map(({ name, originalName, ratio, returns }, index) => (
          <AnalyticsRatio
            chevron={<ChevronRightOutlined />}
            highlightedSection={highlighted}
            index={index}
            key={originalName}
            name={name}
            onPress={() => open(index)}
            ratio={ratio}
            returns={returns}
          />
        ))}
      </View>
    </Section>
  );
};

const NO_GROUPS: readonly AllocationGroup[] = [];

const styles = RStyleSheet.create({
  // Cancels the margin of the last row.
  list: { marginTop: 30, marginBottom: -30 },
});
