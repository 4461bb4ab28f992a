import { BrokerSlug } from '@korvane/utils';
import { BITPANDA } from './bitpanda';
import { SCALABLE } from './scalable';
import { TRADE_REPUBLIC } from './trade-republic';

/** The brokers that users connect with a form of this page. */
export const BROKERS = {
  [BrokerSlug.BITPANDA]: BITPANDA,
  [BrokerSlug.SCALABLE]: SCALABLE,
  [BrokerSlug.TRADEREPUBLIC]: TRADE_REPUBLIC,
};
