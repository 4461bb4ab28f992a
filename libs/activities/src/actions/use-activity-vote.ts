import { useQueryClient } from '@korvane/query';
import { CREATE_ACTIVITY_VOTE } from '../documents/activities';
import { graphql } from '../generated';
import { changeActivity } from './change-activity';

const OWN_VOTE = graphql(`
  fragment OwnVote on Activity {
    profile_vote
  }
`);

/** Returns a function that votes for an instrument, given by its symbol, in the poll of a post. */
export const useActivityVote = (code: string) => {
  const client = useQueryClient();
  return async (vote_isin: string) => {
    const cache = client.getCache();
    const id = cache.identify({ __typename: 'Activity', code });
    // Each member has one vote. The second press may come before the first one is rendered.
    if (cache.readFragment({ fragment: OWN_VOTE, id }, true)?.profile_vote) return;
    const vote = changeActivity(client, {
      mutation: CREATE_ACTIVITY_VOTE,
      variables: { code, vote_isin },
      outcome: { profile_vote: vote_isin },
    });
    // `changeActivity` has shown the error.
    await vote.catch(() => {});
  };
};
