import { CreateShortLinkDocument } from '@korvane/gql';
import type { QueryClient, TypedDocumentNode } from '@korvane/query';
import { Logger } from '@korvane/utils';

/** Kept short, because the share sheet waits for it and can use the long link instead. */
const REQUEST_TIMEOUT_MS = 4000;

type Mutation = TypedDocumentNode<{ data: { url: string } | null }, { url: string }>;

/** Resolves to a short link, or to the given one if the request fails. */
export const buildShortLink = async (
  url: string,
  queryClient: QueryClient,
  mutation: Mutation = CreateShortLinkDocument,
): Promise<string> => {
  try {
    const { data } = await queryClient.mutate(mutation, {
      variables: { url },
      context: { timeLimit: REQUEST_TIMEOUT_MS },
    });
    if (data?.data) return data.data.url;
    Logger.error(new Error('The answer holds no short link.'));
  } catch (error) {
    Logger.error(error);
  }
  return url;
};
