/*
 * Shows a portfolio as a checkbox row whose state comes from the benchmarking context. The row
 * keeps no state of its own, so it changes when the context's `items` change.
 */
import type { DashboardEntry } from '@korvane/portfolio';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { useDashboardTitle } from '../../../../hooks/use-dashboard-title';
import { useBenchmarkingContext } from '../../benchmarking-context';
import { SelectedMark } from './SelectedMark';

/** One of the user's portfolios. A press adds it to the comparison or removes it. */
export const PortfolioItem = (dashboard: DashboardEntry) => {
  const { items, toggleSelection } = useBenchmarkingContext();
  const { uuid } = dashboard;
  // The hook returns a function, which is then called with this dashboard.
  const name = useDashboardTitle()(dashboard);
  // A chosen portfolio is recognised by its `uuid`, not by the dashboard's `id`.
  const isSelected = items.some(({ id }) => id === uuid);
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      onPress={() => toggleSelection({ name, uuid })}
      style={styles.row}
    >
      <Typography numberOfLines={1} style={styles.name} weight="bold">
        {name}
      </Typography>
      {isSelected && <SelectedMark />}
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  name: { flex: 1 },
});
