import { CommonActions } from '@react-navigation/native';
import { ROUTE } from './route';
import type { ParamsOf } from './route-params';
import { navigationRef, push } from './service';

const { stack, FORM } = ROUTE.TRANSACTION_CREATION;

/**
 * Opens the form for a new transaction or the given one. Null as the portfolio creates a new one.
 * A form that is open below other screens stays there, because its values belong to its own
 * portfolio and transaction.
 */
export const openTransactionForm = (
  portfolioUUID: string | null,
  params: ParamsOf<typeof FORM> = {},
) => {
  // After a double tap, the form is open already.
  if (getRoutes().at(-1)?.name === stack) return;
  push(stack, { screen: FORM, portfolioUUID, params });
};

/**
 * Closes the forms below the open one. They look alike, so after a transaction was saved, users who
 * go back could take one for another.
 */
export const closeFormsBelow = () => {
  const state = navigationRef.current?.getRootState();
  const routes = getRoutes().filter(
    ({ name }, index, { length }) => name !== stack || index === length - 1,
  );
  if (!state || routes.length === state.routes.length) return;
  navigationRef.current?.dispatch({
    ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
    target: state.key,
  });
};

/** Whether the form with this key is open, also below other screens. */
export const isFormOpen = (key: string) => getRoutes().some((route) => route.key === key);

const getRoutes = () => navigationRef.current?.getRootState()?.routes ?? [];
