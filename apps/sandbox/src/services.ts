import type { AnswerRules } from './answer-rules.ts';
import type { Clock } from './clock.ts';
import type { EventLog } from './events/log.ts';
import type { Market } from './market/market.ts';
import type { QuoteBoard } from './quotes/board.ts';
import type { Files } from './state/files.ts';
import type { Store } from './state/store.ts';

/** The parts of a running sandbox. Several can run in one process. */
export interface Services {
  answers: AnswerRules;
  clock: Clock;
  events: EventLog;
  files: Files;
  market: Market;
  quotes: QuoteBoard;
  store: Store;
}
