import type { Confirm2FaByWebformTradeRepublicMutation } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { clearNullishFields, type Nullish } from '@korvane/utils';
import * as legacy from '../documents/legacy-logins';
import * as current from '../documents/logins';
import { useWebFormContext } from '../web-form-context';

type Credentials = { phone: string; pin: string; save: boolean };

/** The answer after a code was sent. Another one can be requested after `countdownInSeconds`. */
export type CodeAnswer =
  { errorCode?: string | null; countdownInSeconds?: number | null } | Nullish;

export type TrConfirmation = NonNullable<
  Confirm2FaByWebformTradeRepublicMutation['confirm2FAByWebformTradeRepublic']
>;

/** The API operations of a login. There are two sets of them. */
export interface TrOperations {
  /** Identifies the login. */
  attempt: string | number;
  logIn(credentials: Credentials): Promise<CodeAnswer>;
  logInByConnection(): Promise<CodeAnswer>;
  resendCode(): Promise<CodeAnswer>;
  confirm(code: string): Promise<TrConfirmation | Nullish>;
}

/** The operations for an open web form. */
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

/** The older operations, without a web form. They use the signed-in user. */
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
