import { randomUUID } from 'node:crypto';
import type { Clock } from '../clock.ts';
import { createExpiring } from '../expiring.ts';
import type { Connection, ConnectionType } from './connection.ts';

const LIFE_MS = 30 * 60_000;

/** An attempt to connect a broker. Its page only knows the uuid and needs no session. */
export interface BrokerForm {
  uuid: string;
  owner: string;
  type: ConnectionType;
  flow: Connection['flow'];
  /** The connection that is renewed. */
  connection?: number;
  /** The portfolio that is attached. */
  portfolio?: string;
  isUsed: boolean;
  /** A login that waits for its second factor. The credentials aren't stored. */
  login?: Login;
}

interface Login {
  /** Whether the credentials can be used for later updates. */
  isSaved: boolean;
  /** The number of codes that were sent again. */
  resent: number;
  /** The result in the broker's application, and the number of requests until it is known. */
  confirmation?: { status: string; questions: number };
}

/** Only kept in memory, because a uuid gives access to an account. */
export interface BrokerForms {
  create(form: Omit<BrokerForm, 'isUsed' | 'uuid'>): BrokerForm;
  find(uuid: string, type: ConnectionType): BrokerForm | undefined;
}

export function createBrokerForms(clock: Clock): BrokerForms {
  const forms = createExpiring<BrokerForm>(clock, LIFE_MS);
  return {
    create(given) {
      const form = { ...given, isUsed: false, uuid: randomUUID() };
      forms.set(form.uuid, form);
      return form;
    },
    find(uuid, type) {
      const form = forms.get(uuid);
      return form?.type === type ? form : undefined;
    },
  };
}
