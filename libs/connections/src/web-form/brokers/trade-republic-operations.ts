import type { Confirm2FaByWebformTradeRepublicMutation } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import {
  CONFIRM_2FA_TRADE_REPUBLIC,
  LOGIN_TR_BY_CONNECTION,
  LOGIN_TRADE_REPUBLIC,
  RESEND_TRADE_REPUBLIC_CODE,
} from '../documents/logins';
import { useWebFormContext } from '../web-form-context';

type Credentials = { phone: string; pin: string; save: boolean };

export type TrConfirmation = NonNullable<
  Confirm2FaByWebformTradeRepublicMutation['confirm2FAByWebformTradeRepublic']
>;

/** What the API is asked for; everything is about the attempt whose form is open. */
export const useTrOperations = () => {
  const queryClient = useQueryClient();
  const { uuid } = useWebFormContext();
  return {
    async logIn(credentials: Credentials) {
      const variables = { payload: { ...credentials, uuid } };
      const { data } = await queryClient.mutate(LOGIN_TRADE_REPUBLIC, { variables });
      return data?.loginByWebformTradeRepublic;
    },
    async logInByConnection() {
      const variables = { payload: { uuid } };
      const { data } = await queryClient.mutate(LOGIN_TR_BY_CONNECTION, { variables });
      return data?.loginByConnectionWebformTradeRepublic;
    },
    async resendCode() {
      const variables = { payload: { uuid } };
      const { data } = await queryClient.mutate(RESEND_TRADE_REPUBLIC_CODE, { variables });
      return data?.resend2FAByWebformTradeRepublic;
    },
    async confirm(code: string) {
      const variables = { payload: { code, uuid } };
      const { data } = await queryClient.mutate(CONFIRM_2FA_TRADE_REPUBLIC, { variables });
      return data?.confirm2FAByWebformTradeRepublic;
    },
  };
};
