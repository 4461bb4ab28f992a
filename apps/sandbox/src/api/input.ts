import { fail } from './errors.ts';

/** Ends the operation if there is any fault, and reports the faults of all input fields at once. */
export function refuse(faults: Record<string, string | string[] | false | undefined>) {
  const found = Object.entries(faults).flatMap(([field, fault]) =>
    fault && fault.length > 0 ? [[field, fault] as const] : [],
  );
  if (found.length > 0) {
    const fields = found.map(([field]) => field).join(', ');
    fail(400, `Please correct: ${fields}.`, Object.fromEntries(found));
  }
}

export function isTooLong(text: string | null | undefined, most: number): false | string {
  return (text?.length ?? 0) > most && `At most ${most} characters, please.`;
}

/** The fields that were sent with a value; the others stay as they are. */
export function givenFields<Input extends object>(input: Input) {
  const given = Object.entries(input).filter(([, value]) => value !== null && value !== undefined);
  return Object.fromEntries(given) as { [Key in keyof Input]?: NonNullable<Input[Key]> };
}
