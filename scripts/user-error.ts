/** An error whose message tells the user what to do, so that it is shown without its stack. */
export class UserError extends Error {}

export function explain(error: unknown): string {
  if (error instanceof UserError) return error.message;
  return error instanceof Error ? (error.stack ?? error.message) : String(error);
}
