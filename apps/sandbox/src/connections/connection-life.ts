import { fail } from '../api/errors.ts';
import { createPortfolio } from '../portfolios/portfolio.ts';
import type { Services } from '../services.ts';
import { CONNECTION_KINDS, type Connection } from './connection.ts';
import { reconcile } from './connection-booking.ts';

type NewConnection = Pick<
  Connection,
  'account' | 'broker_name' | 'holdings' | 'owner' | 'slug' | 'type'
> & {
  details?: Connection['details'];
  /** The name of the new portfolio; by default, that of the provider. */
  name?: string;
};

/** The number of requests until the first data are available. */
const QUESTIONS_UNTIL_READY = 3;

/**
 * Creates a connection with a new portfolio at the end of the owner's list. The same account can't
 * be connected twice.
 */
export function connect(given: NewConnection, services: Services): Connection {
  const { name = given.broker_name, ...known } = given;
  const connection = addConnection(known, services);
  const portfolio = createPortfolio({
    broker: given.slug,
    created: services.clock.now().toISOString(),
    name,
    owner: given.owner,
  });
  services.store.change(({ portfolios }) => portfolios.push(portfolio));
  attach(connection, portfolio.uuid, services, 'create');
  return connection;
}

/** Creates a connection without a portfolio. `attach` adds one. */
export function addConnection(given: Omit<NewConnection, 'name'>, { store }: Services): Connection {
  const { account, owner, type } = given;
  const isKnown = store.state.connections.some(
    (other) => other.owner === owner && other.type === type && other.account === account,
  );
  if (isKnown) {
    return fail(400, 'Connection already exists.', { detail: 'Connection already exists.' });
  }
  return store.change(({ connectionCounts, connections }) => {
    const id = (connectionCounts[type] ?? 0) + 1;
    connectionCounts[type] = id;
    const connection: Connection = {
      details: {},
      ...given,
      id,
      flow: 'create',
      is_outdated: false,
      last_update: null,
      pending: QUESTIONS_UNTIL_READY,
      portfolio: null,
    };
    connections.push(connection);
    return connection;
  });
}

/** Lets the connection fill this portfolio, and removes the portfolio's former connection. */
export function attach(
  connection: Connection,
  uuid: string,
  { store }: Services,
  flow: Connection['flow'] = 'reattach',
) {
  store.change((state) => {
    state.connections = state.connections.filter(
      (other) => other === connection || other.portfolio !== uuid,
    );
    connection.portfolio = uuid;
    for (const portfolio of state.portfolios.filter((other) => other.uuid === uuid)) {
      portfolio.broker = connection.slug;
      portfolio.kind = CONNECTION_KINDS[connection.type].dashboard;
    }
    begin(connection, flow);
  });
}

/** Begins an update after the owner has renewed the consent or asked for new data. */
export function update(
  connection: Connection,
  { store }: Services,
  flow: 'manual_update' | 'renew',
) {
  store.change(() => begin(connection, flow));
}

/** Counts the requests. At the last one, the data are available and are booked. */
export function askWhetherReady(connection: Connection, services: Services) {
  if (connection.pending > 1) {
    services.store.change(() => {
      connection.pending -= 1;
    });
  } else if (connection.pending === 1) {
    reconcile(connection, services);
  }
}

/** Removes the connection. The portfolio keeps its transactions. */
export function disconnect(connection: Connection, { store }: Services) {
  store.change((state) => {
    state.connections = state.connections.filter((other) => other !== connection);
    for (const portfolio of state.portfolios) {
      if (portfolio.uuid === connection.portfolio) {
        portfolio.kind = CONNECTION_KINDS[connection.type].disconnected ?? 'MANUAL';
      }
    }
  });
}

function begin(connection: Connection, flow: Connection['flow']) {
  connection.flow = flow;
  connection.is_outdated = false;
  connection.pending = QUESTIONS_UNTIL_READY;
}
