import { CommonActions } from '@react-navigation/native';
import { ROUTE } from './route';
import { navigate, navigationRef, push } from './service';

const { stack, BROKER_SELECTION, FILE } = ROUTE.PORTFOLIO_IMPORT;

/** Leads to a new portfolio. */
export const openPortfolioImport = () => {
  // All screens of one import fill the same portfolio, so the new one begins above it.
  const isImporting = navigationRef.current?.getCurrentRoute()?.name === FILE;
  (isImporting ? push : navigate)(stack, { screen: BROKER_SELECTION });
};

/**
 * Once the portfolio is there, the way back from what was opened above the import leads to it, and
 * not through the import, which would begin another one.
 */
export const leavePortfolioImportBehind = () => {
  const state = navigationRef.current?.getRootState();
  if (!state) return;
  const routes = state.routes.filter(({ name }) => name !== stack);
  navigationRef.current?.dispatch({
    ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
    target: state.key,
  });
};
