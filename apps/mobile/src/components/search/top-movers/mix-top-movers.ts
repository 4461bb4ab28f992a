/** Gainers and losers take turns; losers without a gainer at their place are left out. */
export const mixTopMovers = <Mover>(gainers: readonly Mover[], losers: readonly Mover[]): Mover[] =>
  gainers.flatMap((gainer, place) => [gainer, ...losers.slice(place, place + 1)]);
