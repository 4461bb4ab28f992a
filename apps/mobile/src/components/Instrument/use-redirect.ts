import { is } from '@korvane/instruments';
import { Logger, type Nullish } from '@korvane/utils';
import { useCallback } from 'react';
import { ROUTE } from '../../navigation/route';
import { push } from '../../navigation/service';

/** Opens the page of an instrument. Custom assets have none. */
export const useRedirect = (symbol: string | Nullish, category: string | Nullish) =>
  useCallback(() => {
    if (!symbol || is.custom(category)) return;
    try {
      push(ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS, { symbol });
    } catch (error) {
      Logger.error(error);
    }
  }, [symbol, category]);
