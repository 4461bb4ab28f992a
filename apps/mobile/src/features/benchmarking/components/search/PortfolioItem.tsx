import type { DashboardEntry } from '@korvane/portfolio';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { useDashboardTitle } from '../../../../hooks/use-dashboard-title';
import { useBenchmarkingContext } from '../../benchmarking-context';
import { Mark } from './Mark';

/** One of the person's portfolios; a press compares it, or does so no longer. */
export const PortfolioItem = (dashboard: DashboardEntry) => {
  const { items, toggleSelection } = useBenchmarkingContext();
  const { uuid } = dashboard;
  const name = useDashboardTitle()(dashboard);
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => toggleSelection({ name, uuid })}
      style={styles.row}
    >
      <Typography numberOfLines={1} style={styles.name} weight="bold">
        {name}
      </Typography>
      {items.some(({ id }) => id === uuid) && <Mark />}
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  name: { flex: 1 },
});
