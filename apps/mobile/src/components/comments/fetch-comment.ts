import { GET_COMMENT } from '@korvane/activities';
import { lookUp, type QueryClient } from '@korvane/query';

/** Loads a comment again before it is edited. Returns nothing if it was deleted. */
export const fetchComment = async (client: QueryClient, id: number) => {
  const variables = { id, languages: [], skipTranslated: true };
  const { data } = await client.query(GET_COMMENT, { ...lookUp(), variables });
  return data?.comment?.deleted ? undefined : data?.comment;
};
