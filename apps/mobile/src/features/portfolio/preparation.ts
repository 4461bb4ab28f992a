import { beginFirstPeriod, getBaseDashboard } from '@korvane/portfolio';
import type { AppStore } from '../../store';

/** So many milliseconds is what the start has fetched as good as new. */
const FRESH_FOR = 10_000;
let preparedAt = Number.NEGATIVE_INFINITY;
/** The portfolio that the start has asked for, until its page takes over. */
let begun: string | undefined;

export const notePreparation = () => {
  preparedAt = Date.now();
};

/** Whether the screen need not ask again for what it begins with. */
export const isJustPrepared = () => Date.now() - preparedAt < FRESH_FOR;

/** Asks for all that the page of a portfolio is drawn from. */
export const beginPortfolio = (uuid: string) => (dispatch: AppStore['dispatch']) => {
  dispatch(getBaseDashboard({ uuid }));
  dispatch(beginFirstPeriod(uuid));
};

/** The same, while there is no page yet. */
export const prepareFirstPortfolio = (uuid: string) => (dispatch: AppStore['dispatch']) => {
  begun = uuid;
  dispatch(beginPortfolio(uuid));
};

/** Whether all that was just done for this page; each preparation serves once. */
export const takePreparation = (uuid: string) => {
  const isBegun = begun === uuid && isJustPrepared();
  if (isBegun) begun = undefined;
  return isBegun;
};
