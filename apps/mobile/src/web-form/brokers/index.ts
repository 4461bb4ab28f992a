import { BrokerSlug } from '@korvane/utils';
import { BITPANDA } from './bitpanda';
import { SCALABLE } from './scalable';
import { TRADE_REPUBLIC } from './trade-republic';

/** The brokers that are connected with what people type into a form of ours. */
export const BROKERS = {
  [BrokerSlug.BITPANDA]: BITPANDA,
  [BrokerSlug.SCALABLE]: SCALABLE,
  [BrokerSlug.TRADEREPUBLIC]: TRADE_REPUBLIC,
};
