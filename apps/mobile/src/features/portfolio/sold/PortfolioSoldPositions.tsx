import { useDashboardSoldPositions, usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { TEST_IDS } from '../../../test-ids';
import { Section, SectionAction } from '../Section';
import { SoldPosition } from './SoldPosition';

/** How many positions are shown in each section. */
const LIMIT = 2;

/** Shows the last completely and partially sold positions. */
export const PortfolioSoldPositions = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { uuid, shared } = usePortfolioContext();
  const { total, partial } = useDashboardSoldPositions(uuid);
  const sections = [
    { ...total, column: 'dashboard:sold_positions_period' as const },
    { ...partial, column: 'dashboard:sold_positions_percent' as const },
  ].filter(({ hidden }) => !hidden);
  if (sections.length === 0) return null;

  const hasMore = sections.some(({ positions }) => positions.length > LIMIT);
  return (
    <Section
      style={style}
      testID={TEST_IDS.PORTFOLIO_SCREEN.SOLD_POSITIONS}
      title={t('dashboard:sold_positions_short')}
      titleEnd={
        hasMore && (
          <SectionAction
            onPress={() => navigate(ROUTE.SHARED_ROUTES.DASHBOARD.SOLD_POSITIONS, { uuid, shared })}
          >
            {t('shared:show_all')}
          </SectionAction>
        )
      }
    >
      <View style={styles.sections}>
        {sections.map(({ title, column, positions }) => (
          <View key={column}>
            <View style={styles.heading}>
              <Typography.Headline color="secondary" size="small" style={styles.name}>
                {title}
              </Typography.Headline>
              <Typography.Headline color="secondary" size="small" style={styles.column}>
                {t(column)}
              </Typography.Headline>
            </View>
            {positions.slice(0, LIMIT).map((position) => (
              <SoldPosition key={position.isin} position={position} />
            ))}
          </View>
        ))}
      </View>
    </Section>
  );
};

const styles = RStyleSheet.create({
  sections: { gap: 20 },
  heading: { flexDirection: 'row', gap: 8 },
  name: { flex: 1 },
  // Gives the last column the space of the middle column as well.
  column: { width: 180 },
});
