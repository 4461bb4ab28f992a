/*
 * Sends a URL and returns the created one under `data`.
 */
import { graphql } from '../generated';

export const CREATE_SHORT_LINK = graphql(`
  mutation createShortLink($url: String!) {
    data: createShortLink(url: $url) {
      url
    }
  }
`);
