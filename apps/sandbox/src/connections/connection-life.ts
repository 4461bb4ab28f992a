import { randomInt } from 'node:crypto';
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
  /** How the new portfolio is called; like the provider, if nothing is said. */
  name?: string;
};

/** How often the application asks before the first data are there. */
const QUESTIONS_UNTIL_READY = 3;

/**
 * What every provider ends with: a connection that fills a new portfolio, the last in its owner's
 * list. The same account can't be connected twice.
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

/** A connection that fills nothing yet: `attach` says what. */
export function addConnection(given: Omit<NewConnection, 'name'>, { store }: Services): Connection {
  const { account, owner, type } = given;
  const isKnown = store.state.connections.some(
    (other) => other.owner === owner && other.type === type && other.account === account,
  );
  if (isKnown) {
    return fail(400, 'Connection already exists.', { detail: 'Connection already exists.' });
  }
  const connection: Connection = {
    details: {},
    ...given,
    id: randomInt(1, 10 ** 9),
    flow: 'create',
    is_outdated: false,
    last_update: null,
    pending: QUESTIONS_UNTIL_READY,
    portfolio: null,
  };
  store.change(({ connections }) => connections.push(connection));
  return connection;
}

/** From now on it fills this portfolio, instead of what filled it before. */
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

/** Its owner has allowed it again, or wants the newest data. */
export function update(
  connection: Connection,
  { store }: Services,
  flow: 'manual_update' | 'renew',
) {
  store.change(() => begin(connection, flow));
}

/** Another question whether the data are there. With the last one they are. */
export function askWhetherReady(connection: Connection, services: Services) {
  if (connection.pending > 1) {
    services.store.change(() => {
      connection.pending -= 1;
    });
  } else if (connection.pending === 1) {
    reconcile(connection, services);
  }
}

/** The portfolio keeps what it has. */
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
