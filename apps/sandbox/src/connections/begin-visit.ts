import { fail } from '../api/errors.ts';
import type { SignedIn } from '../api/subject.ts';
import { findConnection } from './connection-operations.ts';
import { SOURCES } from './import-sources.ts';
import type { Visit, Visits } from './visits.ts';

/** A new connection to this source, or the renewal of an existing one. */
export interface Start {
  connection_id?: number | null;
  slug?: string | null;
}

/** Begins a visit and returns the secret in the address of the provider's page. */
export function beginVisit(
  visits: Visits,
  { back, type }: Pick<Visit, 'back' | 'type'>,
  start: Start | null | undefined,
  context: SignedIn,
): string {
  const { connection_id, slug } = start ?? {};
  const renewed = connection_id
    ? findConnection({ connection_id, connection_type: type }, context)
    : undefined;
  const source = renewed?.slug ?? slug ?? fail(400, 'The bank or broker is missing.');
  const { secret } = visits.begin({
    back,
    name: renewed?.broker_name ?? SOURCES.find((other) => other.slug === source)?.name ?? source,
    owner: context.account.id,
    renewed: renewed?.id,
    slug: source,
    source,
    type,
  });
  return secret;
}
