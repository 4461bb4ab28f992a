import { fail } from '../api/errors.ts';
import type { ApiContext, SignedIn, Subject } from '../api/subject.ts';
import { removePortfolio } from '../portfolios/removal.ts';
import { type ConnectionType, describeConnection } from './connection.ts';
import { askWhetherReady, disconnect, update } from './connection-life.ts';

interface Address {
  connection_id: number;
  connection_type: ConnectionType;
}

/** The operations for connections of all providers. */
export const connections: Subject = {
  signedIn: {
    deleteAdapterConnection(address: Address & { deleteDashboard?: boolean | null }, context) {
      const connection = findConnection(address, context);
      disconnect(connection, context);
      if (address.deleteDashboard) {
        context.store.change((state) => removePortfolio(state, connection.portfolio ?? ''));
      }
      return true;
    },
    getAdapterConnection(
      { connection_type, id }: { connection_type: ConnectionType; id: number },
      context,
    ) {
      const connection = findConnection({ connection_id: id, connection_type }, context);
      askWhetherReady(connection, context);
      return describeConnection(connection);
    },
    getAdapterConnections: (_, { account, store }) =>
      store.state.connections.filter(({ owner }) => owner === account.id).map(describeConnection),
    updateAdapterConnection(address: Address, context) {
      const connection = findConnection(address, context);
      if (connection.is_outdated) {
        return fail(403, 'This connection must be renewed first.');
      }
      update(connection, context, 'manual_update');
      return describeConnection(connection);
    },
  },
  types: {
    Dashboard: {
      connection({ uuid }: { uuid: string }, _, { store }: ApiContext) {
        const connection = store.state.connections.find(({ portfolio }) => portfolio === uuid);
        return connection ? describeConnection(connection) : null;
      },
    },
  },
};

/** Ends the operation for connections of other members, as if they didn't exist. */
export function findConnection(
  { connection_id, connection_type }: Address,
  { account, store }: SignedIn,
) {
  return (
    store.state.connections.find(
      ({ id, owner, type }) =>
        id === connection_id && type === connection_type && owner === account.id,
    ) ?? fail(404, 'You have no such connection.')
  );
}
