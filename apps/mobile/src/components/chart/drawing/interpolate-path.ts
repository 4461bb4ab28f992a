// First, because a function for the interface thread takes along what exists when it is made.
const pick = (points: string[], share: number) => {
  'worklet';
  return points[Math.floor(share * points.length)]?.split(',').map(Number) ?? [];
};

/** A line on its way to another one. Points of the shorter one stand for several of the longer. */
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
