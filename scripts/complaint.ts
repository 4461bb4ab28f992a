/** A failure whose message says it all, so that nobody needs to see where it was noticed. */
export class Complaint extends Error {}

export function explain(error: unknown): string {
  if (error instanceof Complaint) return error.message;
  return error instanceof Error ? (error.stack ?? error.message) : String(error);
}
