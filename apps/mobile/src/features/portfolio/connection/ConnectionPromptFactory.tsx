/*
 * Decides whether the current portfolio shows a connection prompt, and loads the prompt's code
 * only then. The connection comes with the uuid of its own dashboard, which on the aggregated page
 * isn't the page's uuid, so the name is looked up by `dashboardUuid`.
 */
import { useBankConnectionPrompt } from '@korvane/connections';
import { isAggregated, useDashboardOverviewField, usePortfolioContext } from '@korvane/portfolio';
import { lazy, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { EmptyComponent } from '../../../components/EmptyComponent';
import { ErrorBoundary } from '../../../navigation/ErrorBoundary';
import { loadConnectionPrompt } from './load-connection-prompt';

type Props = {
  /** Where the prompt is shown. */
  screen: 'dashboard' | 'settings';
  style?: StyleProp<ViewStyle>;
};

/** Loaded separately, because most portfolios never show a prompt. */
const ConnectionPrompt = lazy(async () => ({
  default: (await loadConnectionPrompt()).ConnectionPrompt,
}));

/** Shows a prompt if a connection of the portfolio needs the user. */
export const ConnectionPromptFactory = ({ screen, style }: Props) => {
  const { uuid } = usePortfolioContext();
  const prompt = useBankConnectionPrompt(uuid);
  const { connection, dashboardUuid, hiddenTemporary, kind, showPrompt, supported } = prompt;
  const name = useDashboardOverviewField(dashboardUuid, 'name');
  // A temporary hiding counts only on the dashboard; the settings still show the prompt. The
  // return stays below the hooks, which must run in the same order on each render.
  if (!connection || !showPrompt || (screen === 'dashboard' && hiddenTemporary)) return null;
  // The boundary encloses the lazy component, so a failed download ends in `EmptyComponent` and
  // leaves the rest of the page standing.
  return (
    <ErrorBoundary ErrorFallback={EmptyComponent}>
      <Suspense>
        <ConnectionPrompt
          connection={connection}
          dashboardUuid={dashboardUuid}
          kind={kind}
          portfolio={isAggregated(uuid) ? name : undefined}
          screen={screen}
          style={style}
          supported={supported}
        />
      </Suspense>
    </ErrorBoundary>
  );
};
