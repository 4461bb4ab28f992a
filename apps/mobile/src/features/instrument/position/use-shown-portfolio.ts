import { useDashboards, useSelectedDashboard } from '@korvane/portfolio';

/**
 * The uuid of the selected portfolio. If the user hides the amounts of that portfolio, those on the
 * pages of instruments are hidden as well.
 */
export const useShownPortfolio = () => {
  const [list] = useDashboards();
  const selected = useSelectedDashboard();
  return (list.find(({ uuid }) => uuid === selected) ?? list[0])?.uuid ?? '';
};
