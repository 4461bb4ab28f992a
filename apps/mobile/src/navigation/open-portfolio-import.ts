import { CommonActions } from '@react-navigation/native';
import { ROUTE } from './route';
import { navigate, navigationRef, push } from './service';

const { stack, BROKER_SELECTION, FILE } = ROUTE.PORTFOLIO_IMPORT;

/** Starts the import of a new portfolio. */
export const openPortfolioImport = () => {
  // All screens of an import belong to one portfolio, so another import opens above it.
  const isImporting = navigationRef.current?.getCurrentRoute()?.name === FILE;
  (isImporting ? push : navigate)(stack, { screen: BROKER_SELECTION });
};

/**
 * Removes the finished import from below the open screen. Otherwise going back would lead into the
 * import, which would start again.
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
