import type { Confirm2FaByWebformTradeRepublicMutation } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { clearNullishFields } from '@korvane/utils';
import * as legacy from '../documents/legacy-logins';
import * as current from '../documents/logins';
import { useWebFormContext } from '../web-form-context';

type Credentials = { phone: string; pin: string; save: boolean };

/** A code is on its way; after `countdownInSeconds` another one may be asked for. */
export type CodeAnswer =
  { errorCode?: string | null; countdownInSeconds?: number | null } | Nullish;
type Nullish = null | undefined;

export type TrConfirmation = NonNullable<
  Confirm2FaByWebformTradeRepublicMutation['confirm2FAByWebformTradeRepublic']
>;

/** What the API is asked for; how an attempt is named differs between two generations of it. */
export interface TrOperations {
  /** Another attempt has another one. */
  attempt: string | number;
  logIn(credentials: Credentials): Promise<CodeAnswer>;
  logInByConnection(): Promise<CodeAnswer>;
  resendCode(): Promise<CodeAnswer>;
  confirm(code: string): Promise<TrConfirmation | Nullish>;
}

/** Everything is about the attempt whose form is open. */
export const useTrOperations = (): TrOperations => {
  const queryClient = useQueryClient();
  const { uuid } = useWebFormContext();
  return {
    attempt: uuid,
    async logIn(credentials) {
      const variables = { payload: { ...credentials, uuid } };
      const { data } = await queryClient.mutate(current.LOGIN_TRADE_REPUBLIC, { variables });
      return data?.loginByWebformTradeRepublic;
    },
    async logInByConnection() {
      const variables = { payload: { uuid } };
      const { data } = await queryClient.mutate(current.LOGIN_TR_BY_CONNECTION, { variables });
      return data?.loginByConnectionWebformTradeRepublic;
    },
    async resendCode() {
      const variables = { payload: { uuid } };
      const { data } = await queryClient.mutate(current.RESEND_TRADE_REPUBLIC_CODE, { variables });
      return data?.resend2FAByWebformTradeRepublic;
    },
    async confirm(code) {
      const variables = { payload: { code, uuid } };
      const { data } = await queryClient.mutate(current.CONFIRM_2FA_TRADE_REPUBLIC, { variables });
      return data?.confirm2FAByWebformTradeRepublic;
    },
  };
};

type Target = { connectionId?: number; dashboardUuid?: string };

/** Everything is about whoever is signed in, and about the portfolio and the connection given. */
export const useLegacyTrOperations = ({
  connectionId,
  dashboardUuid,
}: Target = {}): TrOperations => {
  const queryClient = useQueryClient();
  const connection = connectionId || -1;
  return {
    attempt: connection,
    async logIn(payload) {
      const variables = { payload };
      const { data } = await queryClient.mutate(legacy.LOGIN_TRADE_REPUBLIC_LEGACY, { variables });
      return data?.loginTradeRepublic;
    },
    async logInByConnection() {
      const variables = { payload: { connection_id: connection } };
      const { data } = await queryClient.mutate(legacy.LOGIN_TR_BY_CONNECTION_LEGACY, {
        variables,
      });
      return data?.loginByConnectionTradeRepublic;
    },
    async resendCode() {
      const { data } = await queryClient.mutate(legacy.RESEND_TRADE_REPUBLIC_CODE_LEGACY);
      return data?.resend2FATradeRepublic;
    },
    async confirm(code) {
      const target = { dashboard_uuid: dashboardUuid, connection_id: connectionId };
      const variables = { payload: { ...clearNullishFields(target), code } };
      const { data } = await queryClient.mutate(legacy.CONFIRM_2FA_TRADE_REPUBLIC_LEGACY, {
        variables,
      });
      return data?.confirm2FATradeRepublic;
    },
  };
};
