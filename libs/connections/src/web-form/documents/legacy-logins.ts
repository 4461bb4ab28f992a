import { graphql } from '@korvane/gql';

export const LOGIN_TRADE_REPUBLIC_LEGACY = graphql(`
  mutation loginTradeRepublic($payload: LoginTradeRepublicInput) {
    loginTradeRepublic(payload: $payload) {
      errorCode
      countdownInSeconds
    }
  }
`);

export const CONFIRM_2FA_TRADE_REPUBLIC_LEGACY = graphql(`
  mutation confirm2faTradeRepublic($payload: Confirm2FATradeRepublicInput) {
    confirm2FATradeRepublic(payload: $payload) {
      errorCode
      connection {
        id
        is_synced
        dashboard_id
        credentials_saved
      }
    }
  }
`);

export const RESEND_TRADE_REPUBLIC_CODE_LEGACY = graphql(`
  mutation resend2FATradeRepublic {
    resend2FATradeRepublic {
      errorCode
      countdownInSeconds
    }
  }
`);

export const LOGIN_TR_BY_CONNECTION_LEGACY = graphql(`
  mutation loginByConnectionTradeRepublic($payload: LoginByConnectionTradeRepublicInput) {
    loginByConnectionTradeRepublic(payload: $payload) {
      errorCode
      countdownInSeconds
    }
  }
`);
