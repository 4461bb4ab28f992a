import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';
import { convertRelative, type TradeData } from '../post-card/post-figures';

type BadgeColors = { backgroundColor?: string; color?: string };

const LOSS = '_negative';

const onItself = (color: string) => ({ backgroundColor: applyAlpha(color, 0.15), color });
const below = (backgroundColor: string) => ({ backgroundColor, color: CoreColor.BLACK });

/** Colours by type of post. A key that ends in "_negative" is for a loss. */
export const BADGE_COLORS: Readonly<Record<string, BadgeColors | undefined>> = {
  [CustomActivityType.GENERAL_QUESTION]: below('#64c2b9'),
  [CustomActivityType.OPINION]: below('#EDD6F1'),
  [CustomActivityType.INVESTMENT_DECISION]: below('#f5ed0b'),
  [CustomActivityType.PORTFOLIO_FEEDBACK]: below('#F5D5B6'),
  [CustomActivityType.MARKET_OPINION]: below('#68D3EC'),
  [SystemActivityType.ADD_WATCHLIST]: onItself('#F4742E'),
  [SystemActivityType.BUY_TRANSACTION]: onItself(CoreColor.PERSIAN_BLUE),
  [SystemActivityType.SELL_TRANSACTION]: onItself(CoreColor.EMERALD),
  [SystemActivityType.SELL_TRANSACTION + LOSS]: onItself(CoreColor.VENETIAN_RED),
};

export const getBadgeStyles = (type: string, data?: TradeData | null): BadgeColors => ({
  ...BADGE_COLORS[type],
  ...(convertRelative(data?.gains) < 0 && BADGE_COLORS[type + LOSS]),
});
