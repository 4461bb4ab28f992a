import { randomUUID } from 'node:crypto';
import type { Clock } from '../clock.ts';
import { createExpiring } from '../expiring.ts';
import type { Connection, ConnectionType } from './connection.ts';

const LIFE_MS = 30 * 60_000;

/** An attempt to connect a broker. Its page knows nothing but the uuid, and needs nobody's session. */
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
  /** A login that waits for its second factor. What was typed is compared and forgotten. */
  login?: Login;
}

interface Login {
  /** Whether later updates may use the credentials. */
  isSaved: boolean;
  /** How many codes were sent again. */
  resent: number;
  /** What the broker's application will say, after how many questions. */
  confirmation?: { status: string; questions: number };
}

/** Kept in memory alone: a uuid opens an account. */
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
