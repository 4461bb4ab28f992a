import { useQueryClient } from '@korvane/query';
import { CREATE_ACTIVITY_VOTE } from '../documents/activities';
import { graphql } from '../generated';
import { changeActivity } from './change-activity';

const OWN_VOTE = graphql(`
  fragment OwnVote on Activity {
    profile_vote
    securities {
      instrument {
        symbol
      }
    }
  }
`);

/** Returns a function that votes for an instrument, given by its symbol, in the poll of a post. */
export const useActivityVote = (code: string) => {
  const client = useQueryClient();
  return async (vote_isin: string) => {
    const cache = client.getCache();
    const id = cache.identify({ __typename: 'Activity', code });
    const { profile_vote, securities } = cache.readFragment({ fragment: OWN_VOTE, id }, true) ?? {};
    // Each member has one vote. The second press may come before the first one is rendered.
    // A vote for an option that its author has removed is none.
    const isOption = securities?.some(({ instrument }) => instrument?.symbol === profile_vote);
    if (profile_vote && isOption) return;
    const vote = changeActivity(client, {
      mutation: CREATE_ACTIVITY_VOTE,
      variables: { code, vote_isin },
      outcome: { profile_vote: vote_isin },
    });
    // `changeActivity` has shown the error.
    await vote.catch(() => {});
  };
};
