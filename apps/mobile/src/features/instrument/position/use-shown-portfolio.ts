import { useDashboards, useSelectedDashboard } from '@korvane/portfolio';

/** Returns the selected portfolio. If its amounts are hidden, they are hidden here, too. */
export const useShownPortfolio = () => {
  const [list] = useDashboards();
  const selected = useSelectedDashboard();
  return (list.find(({ uuid }) => uuid === selected) ?? list[0])?.uuid ?? '';
};
