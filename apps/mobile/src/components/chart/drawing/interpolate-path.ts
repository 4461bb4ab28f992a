// Declared first: a worklet captures only functions that exist when it is created.
const pick = (points: string[], share: number) => {
  'worklet';
  return points[Math.floor(share * points.length)]?.split(',').map(Number) ?? [];
};

/** A path between two others. If one has fewer points, its points are used several times. */
export const interpolatePath = (from: string, to: string, progress: number) => {
  'worklet';
  if (progress >= 1 || !from || !to) return to;
  const starts = from.slice(1).split('L');
  const ends = to.slice(1).split('L');
  const count = Math.max(starts.length, ends.length);
  const places: string[] = [];
  for (let index = 0; index < count; index += 1) {
    const [x = 0, y = 0] = pick(starts, index / count);
    const [nextX = 0, nextY = 0] = pick(ends, index / count);
    places.push(`${x + (nextX - x) * progress},${y + (nextY - y) * progress}`);
  }
  return `M${places.join('L')}`;
};
