/** Alternates gainers and losers. Losers beyond the number of gainers are left out. */
export const mixTopMovers = <Mover>(gainers: readonly Mover[], losers: readonly Mover[]): Mover[] =>
  gainers.flatMap((gainer, place) => [gainer, ...losers.slice(place, place + 1)]);
