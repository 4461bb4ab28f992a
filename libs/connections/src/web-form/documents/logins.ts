import { graphql } from '@korvane/gql';

export const LOGIN_BITPANDA = graphql(`
  mutation LoginBitpanda($payload: LoginBitpandaInput!) {
    loginBitpanda(payload: $payload) {
      dashboard_id
      id
      is_synced
      last_update
      user_action_required
    }
  }
`);

export const LOGIN_SCALABLE = graphql(`
  mutation loginScalable($payload: LoginScalableInput!) {
    loginScalable(payload: $payload) {
      id
      is_synced
      dashboard_id
      user_action_required
    }
  }
`);

export const LOGIN_SCALABLE_BY_CONNECTION = graphql(`
  mutation loginByConnectionScalable($payload: LoginByConnectionScalableInput!) {
    loginByConnectionScalable(payload: $payload) {
      id
      is_synced
      dashboard_id
      user_action_required
    }
  }
`);

export const VALIDATE_2FA_SCALABLE = graphql(`
  mutation validate2FaScalable($payload: Validate2fAScalableInput!) {
    validate2FAScalable(payload: $payload) {
      connection {
        user_action_required
        is_synced
        last_update
        id
        dashboard_id
      }
      status
    }
  }
`);

export const LOGIN_TRADE_REPUBLIC = graphql(`
  mutation loginByWebformTradeRepublic($payload: LoginByWebformTradeRepublicInput) {
    loginByWebformTradeRepublic(payload: $payload) {
      errorCode
      countdownInSeconds
    }
  }
`);

export const CONFIRM_2FA_TRADE_REPUBLIC = graphql(`
  mutation confirm2FAByWebformTradeRepublic(
    $payload: ConfirmByWebform2FATradeRepublicInput
  ) {
    confirm2FAByWebformTradeRepublic(payload: $payload) {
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

export const RESEND_TRADE_REPUBLIC_CODE = graphql(`
  mutation resend2FAByWebformTradeRepublic($payload: ResendByWebformTradeRepublicInput) {
    resend2FAByWebformTradeRepublic(payload: $payload) {
      errorCode
      countdownInSeconds
    }
  }
`);

export const LOGIN_TR_BY_CONNECTION = graphql(`
  mutation loginByConnectionWebformTradeRepublic(
    $payload: LoginByWebformConnectionTradeRepublicInput
  ) {
    loginByConnectionWebformTradeRepublic(payload: $payload) {
      errorCode
      countdownInSeconds
    }
  }
`);
