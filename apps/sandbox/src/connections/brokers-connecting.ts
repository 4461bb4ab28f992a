import { randomUUID } from 'node:crypto';
import { fail } from '../api/errors.ts';
import type { Services } from '../services.ts';
import type { BrokerForm } from './brokers-forms.ts';
import type { Connection, ConnectionType, Holding } from './connection.ts';
import { addConnection, attach, connect, update } from './connection-life.ts';

type Broker = Pick<Connection, 'broker_name' | 'holdings' | 'slug'>;

const SECURITIES: Holding[] = [
  { symbol: 'IE00B4L5Y983', units: '42', monthsAgo: 21 },
  { symbol: 'US0378331005', units: '12', monthsAgo: 13 },
  { symbol: 'US67066G1040', units: '8.5', monthsAgo: 6 },
];

const BROKERS: Partial<Record<ConnectionType, Broker>> = {
  Bitpanda: {
    broker_name: 'Bitpanda',
    holdings: [
      { symbol: 'BTC', units: '0.031', monthsAgo: 15 },
      { symbol: 'ETH', units: '0.75', monthsAgo: 9 },
    ],
    slug: 'bitpanda',
  },
  ScalableScraper: {
    broker_name: 'Scalable Capital',
    holdings: SECURITIES,
    slug: 'scalable',
  },
  TradeRepublicScraper: {
    broker_name: 'Trade Republic',
    holdings: SECURITIES.slice(0, 2),
    slug: 'trade-republic',
  },
};

/** Creates, attaches or renews the connection after a successful login, once for each form. */
export function finish(form: BrokerForm, isSaved: boolean, services: Services) {
  const connection = bring(form, isSaved, services);
  form.isUsed = true;
  form.login = undefined;
  const portfolio = services.store.state.portfolios.find(
    ({ uuid }) => uuid === connection.portfolio,
  );
  return {
    id: connection.id,
    credentials_saved: isSaved,
    dashboard_id: portfolio?.id ?? null,
    is_synced: false,
    last_update: connection.last_update,
    user_action_required: false,
  };
}

function bring(form: BrokerForm, isSaved: boolean, services: Services): Connection {
  const { flow, owner, portfolio, type } = form;
  const broker = BROKERS[type] ?? fail(400, 'There is no form for this kind of connection.');
  const details = { credentials_saved: isSaved };
  if (flow === 'renew') {
    const connection = findRenewed(form, services) ?? fail(404, 'You have no such connection.');
    services.store.change(() => Object.assign(connection.details, details));
    update(connection, services, 'renew');
    return connection;
  }
  // A random id, so that the same account can be connected to several portfolios.
  const given = { ...broker, account: randomUUID(), details, owner, type };
  if (flow !== 'reattach' || portfolio === undefined) {
    return connect(given, services);
  }
  const connection = addConnection(given, services);
  attach(connection, portfolio, services);
  return connection;
}

export function findRenewed(form: BrokerForm, { store }: Services): Connection | undefined {
  return store.state.connections.find(
    ({ id, owner, type }) => id === form.connection && type === form.type && owner === form.owner,
  );
}
