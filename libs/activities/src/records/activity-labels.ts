import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import type { TextKey } from '@korvane/translations';

/** The names of the types of posts. Reposts and advertisements have none. */
export const ACTIVITY_TO_LOCALE: Readonly<Partial<Record<string, TextKey>>> = {
  [SystemActivityType.ADD_WATCHLIST]: 'activities:watchlist_item_added',
  [SystemActivityType.REMOVE_WATCHLIST]: 'activities:watchlist_item_removed',
  [SystemActivityType.BUY_TRANSACTION]: 'transactions:bought',
  [SystemActivityType.SELL_TRANSACTION]: 'transactions:sold',
  [CustomActivityType.GENERAL_QUESTION]: 'activities:general_post',
  [CustomActivityType.INVESTMENT_DECISION]: 'activities:investment_decision',
  [CustomActivityType.PORTFOLIO_FEEDBACK]: 'activities:portfolio_feedback',
  [CustomActivityType.OPINION]: 'activities:opinion',
  [CustomActivityType.MARKET_OPINION]: 'activities:market_opinion',
};
