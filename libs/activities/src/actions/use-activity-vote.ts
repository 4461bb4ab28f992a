import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { CREATE_ACTIVITY_VOTE } from '../documents/activities';
import { changeActivity } from './change-activity';

/** Votes in a post's poll, for an instrument by its symbol. */
export const useActivityVote = (code: string) => {
  const client = useQueryClient();
  return async (vote_isin: string) => {
    try {
      const variables = { code, vote_isin };
      await changeActivity(client, { mutation: CREATE_ACTIVITY_VOTE, variables });
    } catch (error) {
      Logger.error(error);
    }
  };
};
