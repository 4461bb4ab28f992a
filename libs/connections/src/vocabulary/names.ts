import { BrokerSlug } from '@korvane/utils';
import { CustomSlug } from './custom-slug';
import { ExchangeSlug } from './exchange-slugs';
import { WalletSlug } from './wallet-slugs';

/** The names of providers on the import screens. */
export const BANK_NAME_BY_SLUG: Readonly<Record<string, string>> = {
  [BrokerSlug.COMDIRECT]: 'Comdirect',
  [BrokerSlug.SCALABLE]: 'Scalable Capital Broker',
  [BrokerSlug.TRADEREPUBLIC]: 'Trade Republic',
  [BrokerSlug.FLATEX]: 'Flatex',
  [BrokerSlug.CONSORSBANK]: 'Consorsbank',
  [BrokerSlug.ING]: 'ING',
  [BrokerSlug.OSKAR]: 'Oskar',
  [BrokerSlug.EBASE]: 'Ebase',
  [BrokerSlug.ERSTE]: 'Erstebank',
  [BrokerSlug.GRATISBROKER]: 'Gratisbroker',
  [BrokerSlug.DEGIRO]: 'Degiro',
  [CustomSlug.PORTFOLIO_PERFORMANCE]: 'Portfolio Performance',
  [BrokerSlug.UNIONINVEST]: 'Union Investment',
  [BrokerSlug.SMARTBROKER]: 'Smartbroker',
  [BrokerSlug.SBROKER]: 'SBroker',
  [ExchangeSlug.BINANCE]: 'Binance',
  [ExchangeSlug.KRAKEN]: 'Kraken',
  [ExchangeSlug.CRYPTOCOM]: 'Crypto.com',
  [WalletSlug.METAMASK]: 'Metamask',
};

/** The names of brokers as on their statements. */
export const BROKER_NAME_SWITCHER: Readonly<Record<string, string>> = {
  [BrokerSlug.SCALABLE]: 'Scalable Capital',
  [BrokerSlug.GRATISBROKER]: 'Gratis Broker',
  [BrokerSlug.CONSORSBANK]: 'Cortal Consors',
  [BrokerSlug.DKB]: 'DKB',
  [BrokerSlug.ING]: 'ING',
  [BrokerSlug.EBASE]: 'ebase',
  [BrokerSlug.ONVISTA]: 'onvista',
  [BrokerSlug.COMDIRECT]: 'comdirect',
  [BrokerSlug.ERSTE]: 'Erste Bank',
  [BrokerSlug.TRADEREPUBLIC]: 'Trade Republic',
  [BrokerSlug.UNIONINVEST]: 'Union Investment',
};
