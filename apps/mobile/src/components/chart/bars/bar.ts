/** A part of a bar. Positive parts are stacked upwards from zero, negative ones downwards. */
type Segment = { value: number; color: string };

export type Bar = {
  /** Shown below the bar. */
  label: string;
  /** Text for screen readers, such as the label and the value. */
  description: string;
  /** Ordered from the zero line outwards. */
  segments: readonly Segment[];
};

/** A horizontal line behind the bars. */
export type Line = { value: number; color: string; isDashed?: boolean };

type Reach = { top: number; bottom: number };

/** The highest and the lowest value in the chart, including 0. */
export const getReach = (bars: readonly Bar[], lines: readonly Line[]): Reach => {
  const reach = { top: 0, bottom: 0 };
  for (const [top, bottom] of [...bars.map(getEnds), ...lines.map(({ value }) => [value, value])]) {
    reach.top = Math.max(reach.top, top ?? 0);
    reach.bottom = Math.min(reach.bottom, bottom ?? 0);
  }
  return reach;
};

/** Distance of a value from the top, in per cent of the height. */
export const getHeight = (value: number, { top, bottom }: Reach) =>
  top > bottom ? ((top - value) / (top - bottom)) * 100 : 100;

/** Top edge and height of each segment, in per cent. */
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
 * One SVG path for each colour, in per cent of the drawing. A chart may have thousands of segments,
 * and an element for each would be slow.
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
