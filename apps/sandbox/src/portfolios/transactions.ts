import { fail } from '../api/errors.ts';
import { refuse } from '../api/input.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import { decimal, times, toNumber } from '../figures/decimal.ts';
import { ownPriceOn } from '../figures/own-price.ts';
import { isOwnAsset } from './assets.ts';
import { bookOf } from './books.ts';
import { findEditable, findTransaction, listPortfolios } from './own-portfolios.ts';
import type { Portfolio, Transaction } from './portfolio.ts';
import { readTransaction, type TransactionInput } from './transaction-input.ts';
import { toAnswer } from './transaction-lists.ts';

type Creation = TransactionInput & { dashboard: number };

const MOST_AT_ONCE = 1000;

/** Entering transactions. If one of them is invalid, none is stored. */
export const transactions: Subject = {
  signedIn: {
    cleanUpAllTransactions({ payload }: { payload: { isin: string } }, context) {
      for (const portfolio of listPortfolios(context.account, context)) {
        if (!portfolio.is_sample) {
          removeInstrument(portfolio, payload.isin, context);
        }
      }
      return true;
    },
    cleanUpDashboardTransactions(
      { payload }: { payload: { dashboard_id: number; isin: string } },
      context,
    ) {
      const portfolio = findById(payload.dashboard_id, context);
      removeInstrument(portfolio, payload.isin, context);
      return true;
    },
    createTransaction({ payload }: { payload: Creation }, context) {
      const [created] = addTransactions([inHundreds(payload, context)], context);
      return created;
    },
    deleteTransaction({ id }: { id: number }, context) {
      const { portfolio, transaction } = findEntry(id, context);
      setTransactions(
        portfolio,
        portfolio.transactions.filter((other) => other !== transaction),
        context,
      );
      return true;
    },
    importTransactions: ({ payload }: { payload: { transactions: Creation[] } }, context) =>
      addTransactions(payload.transactions, context),
    updateTransaction({ id, payload }: { id: number; payload: TransactionInput }, context) {
      const { portfolio, transaction } = findEntry(id, context);
      const isNews = isNewPrice(payload, transaction, portfolio, context);
      const input = isNews ? payload : { ...payload, current_price: null };
      const changed = read(inHundreds(input, context, transaction), context, transaction);
      setTransactions(
        portfolio,
        portfolio.transactions.map((other) => (other === transaction ? changed : other)),
        context,
      );
      if (payload.security_name && isOwnAsset(changed.isin)) {
        renameAsset(changed, context);
      }
      return toAnswer(portfolio, changed, context);
    },
  },
};

function addTransactions(inputs: Creation[], context: SignedIn) {
  refuse({ transactions: inputs.length > MOST_AT_ONCE && 'Too many at once.' });
  const created = inputs.map(({ dashboard, ...input }) => ({
    portfolio: findById(dashboard, context),
    transaction: read(input, context),
  }));
  for (const [portfolio, own] of Map.groupBy(created, (one) => one.portfolio)) {
    const added = own.map(({ transaction }) => transaction);
    setTransactions(portfolio, [...portfolio.transactions, ...added], context);
  }
  return created.map(({ portfolio, transaction }) => toAnswer(portfolio, transaction, context));
}

/**
 * Bonds are entered in pieces of their par value and stored in hundreds of the nominal amount, so
 * that a price in percent is the price of one unit. Forms that change an entry already use
 * hundreds.
 */
function inHundreds<Input extends TransactionInput>(
  input: Input,
  { market }: SignedIn,
  former?: Transaction,
): Input {
  const { isin, transaction_type, units } = input;
  const isCoupon = (transaction_type ?? former?.transaction_type) === 'COUPON';
  const parValue = market.find(isin ?? '')?.facts?.par_value;
  return parValue && units && !isCoupon
    ? { ...input, units: toNumber(times(decimal(units), decimal(Number(parValue) / 100))) }
    : input;
}

/** The present value of a custom instrument belongs to the day on which it is entered. */
function read(input: TransactionInput, { clock, market }: SignedIn, former?: Transaction) {
  const transaction = readTransaction(input, market, former);
  return input.current_price
    ? { ...transaction, current_price_time: clock.now().toISOString() }
    : transaction;
}

/**
 * Whether the sent value replaces the present one. Forms show that one rounded, and send it back
 * unchanged. What was sold has no other value any more.
 */
function isNewPrice(
  { current_price, current_price_currency }: TransactionInput,
  { isin }: Transaction,
  portfolio: Portfolio,
  context: SignedIn,
): boolean {
  const { currency } = context.account;
  const { positions, terms } = bookOf(portfolio, currency, context);
  const position = positions.find(({ symbol }) => symbol === isin);
  const price = position ? ownPriceOn(position.ownPrice, terms.today, terms) : 0;
  const isSame =
    current_price === Number(price.toFixed(2)) ||
    Math.abs(price - (current_price ?? 0)) <= price * 1e-9;
  const isSold = position?.trades && position.ownPrice.sold;
  return !isSold && !(current_price_currency === currency && isSame);
}

/** The name belongs to the asset, so all its transactions get it, also those of other portfolios. */
function renameAsset({ isin, security_name }: Transaction, context: SignedIn) {
  const isOld = (other: Transaction) =>
    other.isin === isin && other.security_name !== security_name;
  for (const portfolio of listPortfolios(context.account, context)) {
    if (portfolio.transactions.some(isOld)) {
      const renamed = portfolio.transactions.map((other) =>
        isOld(other) ? { ...other, security_name } : other,
      );
      setTransactions(portfolio, renamed, context);
    }
  }
}

/** Computes the figures immediately, so that reading them is fast. */
function setTransactions(portfolio: Portfolio, changed: readonly Transaction[], context: SignedIn) {
  context.store.change(() => {
    portfolio.transactions = changed;
  }, ['portfolios']);
  bookOf(portfolio, context.account.currency, context);
}

function removeInstrument(portfolio: Portfolio, isin: string, context: SignedIn) {
  const rest = portfolio.transactions.filter((transaction) => transaction.isin !== isin);
  if (rest.length < portfolio.transactions.length) {
    setTransactions(portfolio, rest, context);
  }
}

const findById = (id: number, context: SignedIn) =>
  findEditable((portfolio) => portfolio.id === id, context.account, context);

function findEntry(id: number, context: SignedIn) {
  const { portfolio, transaction } =
    findTransaction(id, context.account, context) ?? fail(404, 'You have no such transaction.');
  return { portfolio: findById(portfolio.id, context), transaction };
}
