import { graphql } from '@korvane/gql';

export const CHANGE_EMAIL = graphql(`
  mutation changeEmail($payload: ChangeEmailInput!) {
    changeEmail(payload: $payload) {
      detail
    }
  }
`);

export const VERIFY_EMAIL = graphql(`
  mutation verifyChangedEmail($payload: VerifyChangedEmailInput!) {
    verifyChangedEmail(payload: $payload) {
      detail
    }
  }
`);

export const CHANGE_PASSWORD = graphql(`
  mutation changePassword($payload: ChangePasswordInput!) {
    changePassword(payload: $payload) {
      detail
    }
  }
`);

export const SEND_RESET_PASSWORD_LINK = graphql(`
  mutation sendResetPasswordLink($payload: SendResetPasswordLinkInput!) {
    sendResetPasswordLink(payload: $payload) {
      detail
    }
  }
`);

export const RESET_PASSWORD = graphql(`
  mutation resetPassword($payload: ResetPasswordInput!) {
    resetPassword(payload: $payload) {
      detail
    }
  }
`);

export const RESEND_EMAIL = graphql(`
  mutation resendEmail($payload: ResendEmailInput!) {
    resendEmail(payload: $payload) {
      detail
    }
  }
`);
