import type { Subject } from '../api/subject.ts';
import { type Calendar, dayText } from '../calendar.ts';
import { calendarOf } from '../portfolios/books.ts';
import { listPortfolios } from '../portfolios/own-portfolios.ts';
import { readTime } from '../portfolios/transaction-input.ts';

interface Candidate {
  isin: string;
  timestamp: string;
  transaction_type: string;
  units: string;
}

export const duplicates: Subject = {
  signedIn: {
    checkDuplicatesTransactions({ payload }: { payload: { transactions: Candidate[] } }, context) {
      const calendar = calendarOf(context.account);
      const known = new Set(
        listPortfolios(context.account, context)
          .filter(({ is_sample }) => !is_sample)
          .flatMap(({ transactions }) => transactions)
          .flatMap((transaction) => {
            const { timestamp } = transaction;
            return [
              identify(transaction, timestamp),
              identify(transaction, dayOf(timestamp, calendar)),
            ];
          }),
      );
      return {
        duplicates: payload.transactions.filter((candidate) =>
          known.has(identify(candidate, readTime(candidate.timestamp))),
        ),
      };
    },
  },
};

/** Identifies a transaction by instrument, type, units and time. */
function identify({ isin, transaction_type, units }: Candidate, time: string): string {
  return [isin, time, transaction_type, Number(units)].join(' ');
}

/** The day of a transaction, because statements have no time. */
function dayOf(timestamp: string, calendar: Calendar): string {
  return timestamp.length === 10 ? timestamp : dayText(calendar.dayOf(Date.parse(timestamp)));
}
