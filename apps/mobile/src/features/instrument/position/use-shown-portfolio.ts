import { useDashboards, useSelectedDashboard } from '@korvane/portfolio';

/** The portfolio that stands behind the page: where amounts are hidden there, they are here, too. */
export const useShownPortfolio = () => {
  const [list] = useDashboards();
  const selected = useSelectedDashboard();
  return (list.find(({ uuid }) => uuid === selected) ?? list[0])?.uuid ?? '';
};
