/*
 * Creates and decodes referral links, and reads the accepted invites.
 */
import { graphql } from '../generated';

export const CREATE_REFERRAL_LINK = graphql(`
  mutation createReferralLink($url: String!) {
    data: createReferralLink(url: $url) {
      url
    }
  }
`);

/**
 * The result sits under `decodeReferralLink`, not under `data` as in createReferralLink.
 */
export const DECODE_REFERRAL_LINK = graphql(`
  mutation decodeReferralLink($url: String!) {
    decodeReferralLink(url: $url) {
      url
    }
  }
`);

export const GET_REFERRALS = graphql(`
  query getReferral {
    referrals: getReferral {
      accepted_invites
    }
  }
`);
