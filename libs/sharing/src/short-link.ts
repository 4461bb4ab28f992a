import { CreateShortLinkDocument } from '@korvane/gql';
import type { QueryClient, TypedDocumentNode } from '@korvane/query';
import { Logger } from '@korvane/utils';

/** A long link does as well; nobody should wait much longer for the sheet that offers it. */
const TIME_LIMIT = 4000;

type Mutation = TypedDocumentNode<{ data: { url: string } | null }, { url: string }>;

/** A short address for the link, or the link itself if there is none to be had. */
export const buildShortLink = async (
  url: string,
  queryClient: QueryClient,
  mutation: Mutation = CreateShortLinkDocument,
): Promise<string> => {
  try {
    const { data } = await queryClient.mutate(mutation, {
      variables: { url },
      context: { timeLimit: TIME_LIMIT },
    });
    if (data?.data) return data.data.url;
    Logger.error(new Error('The answer holds no short link.'));
  } catch (error) {
    Logger.error(error);
  }
  return url;
};
