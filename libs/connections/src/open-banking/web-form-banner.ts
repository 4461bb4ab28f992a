import type { ConnectionFlow } from '@korvane/gql';
import { BrokerSlug } from '@korvane/utils';

/** The translation key of the banner above a bank's page. */
export const getOBWebFormBannerLocales = (slug: string | null | undefined, flow: ConnectionFlow) =>
  slug === BrokerSlug.TRADEREPUBLIC
    ? (`portfolio_import:trade_republic_banner_info_${flow}` as const)
    : 'portfolio_import:pin_info';
