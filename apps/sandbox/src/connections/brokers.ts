import type { SignedIn, Subject } from '../api/subject.ts';
import type { Clock } from '../clock.ts';
import { findEditable } from '../portfolios/own-portfolios.ts';
import { type BrokerForm, createBrokerForms } from './brokers-forms.ts';
import { createBrokerLogins, refuseLogin } from './brokers-logins.ts';
import type { Connection, ConnectionType } from './connection.ts';
import { findConnection } from './connection-operations.ts';

interface Address {
  connection_type: ConnectionType;
  uuid: string;
}

interface Creation {
  connection_id?: number | null;
  connection_type: ConnectionType;
  dashboard_uuid?: string | null;
  flow_type: Connection['flow'];
}

/** Connecting brokers with the user's own credentials, on a page without a session. */
export function createBrokers(clock: Clock): Subject {
  const forms = createBrokerForms(clock);

  function open(uuid: string | undefined, type: ConnectionType): BrokerForm {
    const form = forms.find(uuid ?? '', type) ?? refuseLogin('WEBFORM_NOT_FOUND');
    return form.isUsed ? refuseLogin('WEBFORM_ALREADY_USED') : form;
  }

  return {
    open: {
      getAdapterWebform({ connection_type, uuid }: Address) {
        const form = forms.find(uuid, connection_type);
        return (
          form && {
            connection_id: form.connection,
            dashboard_uuid: form.portfolio,
            flow_type: form.flow,
            integration_type: form.type,
            status: form.isUsed ? 'completed' : 'created',
          }
        );
      },

      ...createBrokerLogins(open),
    },

    signedIn: {
      createAdapterWebform({ payload }: { payload: Creation }, context: SignedIn) {
        const { connection_id, connection_type, dashboard_uuid, flow_type } = payload;
        if (flow_type === 'renew') {
          findConnection({ connection_id: connection_id ?? 0, connection_type }, context);
        }
        if (flow_type === 'reattach') {
          findEditable(({ uuid }) => uuid === dashboard_uuid, context.account, context);
        }
        return forms.create({
          connection: connection_id ?? undefined,
          flow: flow_type,
          owner: context.account.id,
          portfolio: dashboard_uuid ?? undefined,
          type: connection_type,
        });
      },
    },
  };
}
