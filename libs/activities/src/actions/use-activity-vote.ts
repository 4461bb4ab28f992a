import { useQueryClient } from '@korvane/query';
import { CREATE_ACTIVITY_VOTE } from '../documents/activities';
import { graphql } from '../generated';
import { changeActivity } from './change-activity';

const OWN_VOTE = graphql(`
  fragment OwnVote on Activity {
    profile_vote
  }
`);

/** Votes in a post's poll, for an instrument by its symbol. */
export const useActivityVote = (code: string) => {
  const client = useQueryClient();
  return async (vote_isin: string) => {
    const cache = client.getCache();
    const id = cache.identify({ __typename: 'Activity', code });
    // Everybody has one vote, also who taps a second time before the first has been drawn.
    if (cache.readFragment({ fragment: OWN_VOTE, id }, true)?.profile_vote) return;
    const vote = changeActivity(client, {
      mutation: CREATE_ACTIVITY_VOTE,
      variables: { code, vote_isin },
      outcome: { profile_vote: vote_isin },
    });
    // Whoever has voted is told by then.
    await vote.catch(() => {});
  };
};
