import { beginFirstPeriod, getBaseDashboard } from '@korvane/portfolio';
import type { AppStore } from '../../store';

/** So many milliseconds is what was fetched on the way to the screen as good as new. */
const FRESH_FOR = 10_000;
let preparedAt = Number.NEGATIVE_INFINITY;
/** The portfolio that was asked for, until its page takes over. */
let begun: string | undefined;

export const notePreparation = () => {
  preparedAt = Date.now();
};

/** Whether the screen need not ask again for what it begins with. */
export const isJustPrepared = () => Date.now() - preparedAt < FRESH_FOR;

/** Asks for all that the page of a portfolio is drawn from; false if its contents didn't come. */
export const beginPortfolio = (uuid: string) => async (dispatch: AppStore['dispatch']) => {
  const contents = dispatch(getBaseDashboard({ uuid }));
  dispatch(beginFirstPeriod(uuid));
  return getBaseDashboard.fulfilled.match(await contents);
};

/** The same, while there is no page yet, which asks again for what didn't come. */
export const preparePage = (uuid: string) => async (dispatch: AppStore['dispatch']) => {
  begun = uuid;
  if (!(await dispatch(beginPortfolio(uuid)))) begun = undefined;
};

/** Whether all that was just done for this page; each preparation serves once. */
export const takePreparation = (uuid: string) => {
  const isBegun = begun === uuid && isJustPrepared();
  if (isBegun) begun = undefined;
  return isBegun;
};
