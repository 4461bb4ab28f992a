/** A variable that marks requests for further pages, for the cache rules that join pages. */
export const QueryOperation = { FETCH_MORE: 0 } as const;

interface Request {
  args: Record<string, unknown> | null;
  variables?: Record<string, unknown>;
}

/**
 * Whether an answer continues a list. Its offset may be 0 where the API is told which entries to
 * leave out.
 */
export const isNextPage = ({ args, variables }: Request) =>
  Boolean(args?.offset) || variables?.operation === QueryOperation.FETCH_MORE;
