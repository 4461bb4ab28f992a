import type { Account } from '../accounts/account.ts';
import { givenFields, isTooLong, refuse } from '../api/input.ts';
import type { Subject } from '../api/subject.ts';
import type { Services } from '../services.ts';
import type { State } from '../state/state.ts';
import { findEditable, findOwn, listPortfolios } from './own-portfolios.ts';
import { createPortfolio, type Portfolio } from './portfolio.ts';
import { removePortfolio } from './removal.ts';

interface Creation {
  broker?: string | null;
  kind?: string | null;
  name: string;
}

type Update = Partial<
  Pick<Portfolio, 'name' | 'tax_allowance' | 'tax_allowance_enabled' | 'use_for_aggregation'>
> & { order?: number };

const LONGEST_NAME = 255;
const HIGHEST_ALLOWANCE = 1e12;

/** Creating, changing and deleting portfolios. */
export const dashboards: Subject = {
  signedIn: {
    createDashboard({ payload }: { payload: Creation }, context) {
      const { account, clock, store } = context;
      const { broker, kind, name = '' } = givenFields(payload);
      refuse({ broker: isTooLong(broker, LONGEST_NAME), name: findNameFault(name) });
      const created = clock.now().toISOString();
      const portfolio = createPortfolio({
        ...(broker && { broker }),
        ...(kind && { kind }),
        created,
        name,
        owner: account.id,
      });
      store.change(({ portfolios }) => portfolios.push(portfolio));
      return describe(portfolio, account, context);
    },
    deleteDashboard({ uuid }: { uuid: string }, context) {
      const portfolio = findEditable((other) => other.uuid === uuid, context.account, context);
      context.store.change((state) => removePortfolio(state, portfolio.uuid));
      return true;
    },
    getDashboards: (_, context) => describeAll(context.account, context),
    updateDashboard({ payload, uuid }: { payload: Update; uuid: string }, context) {
      const { account, store } = context;
      const { order, ...fields } = givenFields(payload);
      // The sample can be moved, but not changed.
      const find = Object.keys(fields).length > 0 ? findEditable : findOwn;
      const portfolio = find((other) => other.uuid === uuid, account, context);
      const { name, tax_allowance = 0 } = fields;
      refuse({
        // An empty name is accepted, because older versions of the application have sent it.
        name: isTooLong(name, LONGEST_NAME),
        tax_allowance:
          !(tax_allowance >= 0 && tax_allowance <= HIGHEST_ALLOWANCE) && 'This is no allowance.',
      });
      store.change((state) => {
        Object.assign(portfolio, fields);
        if (fields.tax_allowance !== undefined) {
          portfolio.tax_allowance_currency = account.currency;
        }
        if (order !== undefined) {
          const list = listPortfolios(account, context).filter((other) => other !== portfolio);
          saveOrder(state, account, list.toSpliced(Math.max(order, 0), 0, portfolio));
        }
      });
      return describe(portfolio, account, context);
    },
  },
};

function describeAll(account: Account, services: Services) {
  return listPortfolios(account, services).map((portfolio, order) => ({
    ...portfolio,
    is_pdf_import_available: !portfolio.is_sample,
    order,
    tax_allowance: allowanceIn(account.currency, portfolio, services),
  }));
}

/** Converts the tax allowance to the displayed currency. */
function allowanceIn(currency: string, portfolio: Portfolio, { clock, market }: Services): number {
  const { tax_allowance, tax_allowance_currency = currency } = portfolio;
  return tax_allowance_currency === currency
    ? tax_allowance
    : Number(
        (tax_allowance * market.rate(tax_allowance_currency, currency, clock.now())).toFixed(2),
      );
}

function describe({ uuid }: Portfolio, account: Account, services: Services) {
  return describeAll(account, services).find((portfolio) => portfolio.uuid === uuid);
}

/** Stores the order of a member's portfolios. The sample isn't stored, only its place. */
function saveOrder(state: State, account: Account, list: Portfolio[]) {
  const place = list.findIndex(({ is_sample }) => is_sample);
  account.sample_place = place < 0 || place === list.length - 1 ? undefined : place;
  state.portfolios = [
    ...state.portfolios.filter(({ owner }) => owner !== account.id),
    ...list.filter(({ is_sample }) => !is_sample),
  ];
}

function findNameFault(name: string) {
  return name.trim() === '' ? 'A portfolio needs a name.' : isTooLong(name, LONGEST_NAME);
}
