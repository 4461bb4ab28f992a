/*
 * Holds the common look of the pictures: colours, sizes, the two page frames and the two kinds of
 * charts. `preview` and `card` put a logo, a note and a title around the content that a drawing
 * function passes in, both on a background from `sheet`. The charts return shapes of a given size,
 * which callers place inside such a frame. Everything here is computed from the arguments and the
 * constants, in points rather than final pixels.
 */
import { column, drawing, line, row, type Shape, type Size, type Style, shape } from './canvas.ts';

export const COLOURS = {
  back: '#080a13',
  faint: '#ffffff24',
  gain: '#59e184',
  loss: '#ff7364',
  quiet: '#ffffffa6',
  text: '#ffffff',
};

/** The colours of the gradients at the top of the cards. */
export const LIGHTS = {
  blue: '#253bbd',
  green: '#12604f',
  night: '#26345f',
  violet: '#51389c',
};

/** The size of link previews in chats. */
export const PREVIEW: Size = { height: 627, scale: 1, width: 1200 };
/** The size of cards for stories, with three pixels per point. */
export const CARD: Size = { height: 536, scale: 3, width: 295 };

const CARD_MARGIN = 24;
/**
 * The width left between the margins: 295 - 2 * 24 = 247 points.
 */
export const CARD_ROOM = CARD.width - 2 * CARD_MARGIN;

/**
 * Zero counts as a gain.
 */
export const colourOf = (value: number) => (value < 0 ? COLOURS.loss : COLOURS.gain);

/** The logo and the name, for a line of this height. */
const brand = (height: number) =>
  row(
    { gap: height * 0.32 },
    shape(
      'svg',
      { height, viewBox: '0 0 20 32', width: height * 0.625 },
      shape('path', {
        d: 'M3 5v22M17 5 3 17.5 17 27',
        fill: 'none',
        stroke: COLOURS.text,
        'stroke-linecap': 'round',
        'stroke-linejoin': 'round',
        'stroke-width': 4.5,
      }),
    ),
    line({ fontSize: height * 0.86, letterSpacing: -0.02 * height }, 'korvane'),
  );

interface Frame {
  /** A text beside the logo or below the title. */
  note?: string;
  title: string;
}

export const preview = ({ note = '', title }: Frame, ...content: (Shape | undefined)[]) =>
  column(
    sheet(PREVIEW, LIGHTS.night, 56),
    row(
      { justifyContent: 'space-between' },
      brand(44),
      line({ color: COLOURS.quiet, fontSize: 32, fontWeight: 500 }, note),
    ),
    line({ color: COLOURS.quiet, fontSize: 40, fontWeight: 500, marginTop: 44 }, title),
    ...content,
  );

/**
 * The content sits in a column that takes up the free height, so a child with an automatic top
 * margin moves down to the logo.
 */
export const card = (
  light: string,
  { note = '', title }: Frame,
  ...content: (Shape | undefined)[]
) =>
  column(
    sheet(CARD, light, CARD_MARGIN),
    line({ color: COLOURS.quiet, fontSize: 13, fontWeight: 500 }, note),
    line({ fontSize: 20, marginTop: 4 }, title),
    column({ flexGrow: 1, marginBottom: 20, marginTop: 20 }, ...content),
    row({ justifyContent: 'center' }, brand(20)),
  );

/**
 * With `border-box` the padding lies inside the given size. The room for content is therefore the
 * width less twice the padding, which `CARD_ROOM` relies on.
 */
function sheet({ height, width }: Size, light: string, padding: number): Style {
  return {
    backgroundColor: COLOURS.back,
    backgroundImage: `linear-gradient(165deg, ${light}, ${COLOURS.back} 78%)`,
    boxSizing: 'border-box',
    color: COLOURS.text,
    fontFamily: 'Inter',
    fontWeight: 700,
    height,
    padding,
    width,
  };
}

/** The picture for links without one of their own. */
export const placeholder = (light: string) =>
  column(
    { ...sheet(PREVIEW, light, 56), alignItems: 'center', justifyContent: 'center' },
    brand(150),
  );

/**
 * A line chart with the area to the zero line. Long series are reduced to the visible resolution.
 */
export function curve(width: number, height: number, days: readonly number[], stroke: number) {
  // Keeps about one point per stroke width. For 365 days, a stroke of 3 and a width of 247, this
  // is 1095 / 247, rounded up to 5, which leaves 73 points.
  const step = Math.ceil((days.length * stroke) / width);
  // Counts from the end, so the last day is kept whatever the step is. Its value decides the
  // colour and has to match the figure beside the chart.
  const values = days.filter((_, index) => (days.length - 1 - index) % step === 0);
  // Zero is part of the scale even if all values lie on one side, because the area and the dashed
  // line need it.
  const lowest = Math.min(0, ...values);
  const highest = Math.max(0, ...values);
  // One stroke stays free above and below, so the line isn't cut off. The 1 avoids a division by
  // zero when all values are zero.
  const scale = (height - 2 * stroke) / (highest - lowest || 1);
  // SVG counts downwards, so the highest value gets the smallest y. With a height of 250, a stroke
  // of 6 and values from 0 to 0.5, the highest lies at 6.0 and zero at 244.0.
  const y = (value: number) => (stroke + (highest - value) * scale).toFixed(1);
  // The lower bound of 1 avoids a division by zero for a single point.
  const x = (index: number) => ((index * width) / Math.max(values.length - 1, 1)).toFixed(1);
  const path = `M${values.map((value, index) => `${x(index)} ${y(value)}`).join('L')}`;
  const last = values.at(-1) ?? 0;
  const colour = colourOf(last);
  const stop = (offset: number, opacity: number) =>
    shape('stop', { offset, 'stop-color': colour, 'stop-opacity': opacity });
  // Later shapes cover earlier ones: the area comes first, then the zero line, then the curve. The
  // gradient runs downwards and is strongest at the far end from zero, which is the top for gains
  // and the bottom for losses.
  return drawing(
    width,
    height,
    shape(
      'linearGradient',
      { id: 'light', x2: 0, y2: 1 },
      stop(0, last < 0 ? 0.05 : 0.4),
      stop(1, last < 0 ? 0.4 : 0.05),
    ),
    shape('path', { d: `${path}V${y(0)}H0Z`, fill: 'url(#light)' }),
    shape('path', {
      d: `M0 ${y(0)}H${width}`,
      stroke: COLOURS.quiet,
      'stroke-dasharray': `${stroke} ${2 * stroke}`,
      'stroke-width': stroke / 3,
    }),
    shape('path', {
      d: path,
      fill: 'none',
      stroke: colour,
      'stroke-linejoin': 'round',
      'stroke-width': stroke,
    }),
  );
}

interface Bar {
  /** Above it. */
  figure?: string;
  label: string;
  value: number;
}

interface BarLooks {
  colour: string;
  fontSize: number;
  /**
   * Includes the two texts, so the highest bar is lower than this.
   */
  height: number;
  width: number;
}

/** A bar chart; negative values have no bar. */
export function drawBars(
  list: readonly Bar[],
  { colour, fontSize, height, width }: BarLooks,
): Shape {
  // The 1 stands in if no value is above zero, because the bar heights are divided by this.
  const highest = Math.max(...list.map(({ value }) => value), 0) || 1;
  const place = width / list.length;
  // Reserves space for the figure and the label. At a height of 240 and a font size of 10, the
  // highest bar gets 206 and one of half its value 103. Values of zero or less keep a faint stub
  // of 3.
  const room = height - fontSize * 3.4;
  return row(
    { alignItems: 'flex-end', height, width },
    ...list.map(({ figure = '', label, value }) =>
      column(
        { alignItems: 'center', width: place },
        line({ fontSize, marginBottom: fontSize * 0.4 }, figure),
        row({
          backgroundColor: value > 0 ? colour : COLOURS.faint,
          borderRadius: Math.min(place * 0.14, 10),
          height: Math.max((room * value) / highest, fontSize * 0.3),
          width: Math.min(place * 0.62, fontSize * 4),
        }),
        line({ color: COLOURS.quiet, fontSize, fontWeight: 500, marginTop: fontSize * 0.5 }, label),
      ),
    ),
  );
}
