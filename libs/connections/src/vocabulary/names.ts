import { BrokerSlug } from '@korvane/utils';

/** How brokers call themselves on their statements. */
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
