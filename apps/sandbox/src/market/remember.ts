/** Caches the results of a function by day. */
export function remember<Result>(find: (day: number) => Result): (day: number) => Result {
  const known = new Map<number, Result>();
  return (day) => {
    if (!known.has(day)) {
      known.set(day, find(day));
    }
    return known.get(day) as Result;
  };
}
