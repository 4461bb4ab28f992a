/** Marks a request in its variables, for the rules by which the cache joins pages. */
export const QueryOperation = { FETCH_MORE: 0 } as const;

interface Request {
  args: Record<string, unknown> | null;
  variables?: Record<string, unknown>;
}

/** Whether an answer continues a list. That may begin at 0, where the API leaves out all that is held. */
export const isNextPage = ({ args, variables }: Request) =>
  Boolean(args?.offset) || variables?.operation === QueryOperation.FETCH_MORE;
