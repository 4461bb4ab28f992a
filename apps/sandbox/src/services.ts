import type { Clock } from './clock.ts';
import type { AnswerRules } from './controls/answer-rules.ts';
import type { EventLog } from './events/log.ts';
import type { Market } from './market/market.ts';
import type { QuoteBoard } from './quotes/board.ts';
import type { Store } from './state/store.ts';
import type { Files } from './uploads/files.ts';

/** What one running sandbox consists of; several can run in one process. */
export interface Services {
  answers: AnswerRules;
  clock: Clock;
  events: EventLog;
  files: Files;
  market: Market;
  quotes: QuoteBoard;
  store: Store;
}
