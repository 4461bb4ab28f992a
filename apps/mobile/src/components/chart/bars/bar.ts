/** What a bar is made of. What is above zero is stacked upwards, what is below downwards. */
type Segment = { value: number; color: string };

export type Bar = {
  /** Stands below it. */
  label: string;
  /** What a screen reader says of it, such as its label and its figure. */
  description: string;
  /** Those next to the zero line come first. */
  segments: readonly Segment[];
};

/** Goes across behind the bars. */
export type Line = { value: number; color: string; isDashed?: boolean };

type Reach = { top: number; bottom: number };

/** How far up and down the chart reaches. */
export const getReach = (bars: readonly Bar[], lines: readonly Line[]): Reach => {
  const reach = { top: 0, bottom: 0 };
  for (const [top, bottom] of [...bars.map(getEnds), ...lines.map(({ value }) => [value, value])]) {
    reach.top = Math.max(reach.top, top ?? 0);
    reach.bottom = Math.min(reach.bottom, bottom ?? 0);
  }
  return reach;
};

/** How far from the top a value is, in per cent of the height. */
export const getHeight = (value: number, { top, bottom }: Reach) =>
  top > bottom ? ((top - value) / (top - bottom)) * 100 : 100;

/** Where each segment begins and how high it is, in per cent. */
export const stack = ({ segments }: Bar, reach: Reach) => {
  const ends = { up: 0, down: 0 };
  return segments.map(({ value, color }) => {
    const side = value < 0 ? 'down' : 'up';
    const from = ends[side];
    ends[side] += value;
    const [start, end] = [getHeight(from, reach), getHeight(ends[side], reach)];
    return { color, y: Math.min(start, end), height: Math.abs(end - start) };
  });
};

/**
 * The outlines of all bars by colour, in per cent of the drawing. Hundreds of instruments may pay
 * for many years, and each element takes its time.
 */
export const outline = (bars: readonly Bar[], reach: Reach, barWidth: number) => {
  const outlines: Record<string, string> = {};
  const slot = 100 / bars.length;
  const width = slot * barWidth;
  bars.forEach((bar, index) => {
    const x = index * slot + (slot - width) / 2;
    for (const { color, height, y } of stack(bar, reach)) {
      outlines[color] = `${outlines[color] ?? ''}M${x} ${y}h${width}v${height}h${-width}z`;
    }
  });
  return outlines;
};

const getEnds = ({ segments }: Bar) => {
  const sumOf = (isCounted: (value: number) => boolean) =>
    segments.reduce((sum, { value }) => (isCounted(value) ? sum + value : sum), 0);
  return [sumOf((value) => value > 0), sumOf((value) => value < 0)];
};
