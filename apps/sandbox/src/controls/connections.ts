import { CONNECTION_KINDS } from '../connections/connection.ts';
import { BadInput } from '../http/body.ts';
import type { Store } from '../state/store.ts';

/**
 * Ends the consent of connections, as banks do after some months, for one source or for all. If
 * `supported` is false, the bank has also closed its interface.
 */
export function outdateConnections(
  { slug, supported = true }: Record<string, unknown>,
  store: Store,
) {
  if (slug !== undefined && typeof slug !== 'string') {
    throw new BadInput('"slug" must name a source, like "scalable".');
  }
  if (typeof supported !== 'boolean') {
    throw new BadInput('"supported" must be true or false.');
  }
  const outdated = store.state.connections.filter(
    (connection) =>
      CONNECTION_KINDS[connection.type].runsOut && (!slug || connection.slug === slug),
  );
  store.change(() => {
    for (const connection of outdated) {
      connection.is_outdated = true;
      if (connection.type === 'Openbanking') {
        connection.details = { ...connection.details, is_supported: supported };
      }
    }
  });
  return { outdated: outdated.map(({ id }) => id) };
}
