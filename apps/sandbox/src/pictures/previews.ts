/*
 * Draws the wide pictures for link previews: the return as a curve or a single figure, the
 * dividends by year and the returns by quarter. Each drawing function reads its figures from the
 * subject, gives up with `undefined` if there is nothing to show, and otherwise fills the common
 * `preview` frame. Texts, amounts and percentages go through the writer, which knows the language.
 * The sums by year also serve the dividend card for sharing.
 */
import { column, fitted, line, row, type Shape } from './canvas.ts';
import {
  type CurvePoint,
  findInstrument,
  listHeld,
  type PictureSubject,
  readCurve,
  readReceived,
  readReturn,
  sum,
} from './holdings.ts';
import { COLOURS, colourOf, curve, drawBars, PREVIEW, preview } from './look.ts';
import { monogram } from './monogram.ts';
import type { Writer } from './wording.ts';

/**
 * The 56 has to match the padding that `preview` gives to its sheet: 1200 - 112 = 1088.
 */
const ROOM = PREVIEW.width - 2 * 56;
const FIGURE = 128;
const YEARS = 6;
const SHOWN_LOGOS = 9;
const HEAT_ROWS = 4;
const HEAT_ROOM = 264;
const QUARTERS = ['Q1', 'Q2', 'Q3', 'Q4'];

export function drawRelativeChart(subject: PictureSubject, writer: Writer): Shape | undefined {
  const points = readCurve(subject);
  const [first, last] = [points[0], points.at(-1)];
  // With a single day both are the same object, and one point makes no line.
  if (!first || !last || first === last) {
    return undefined;
  }
  const values = points.map(({ value }) => value);
  return preview(
    { note: writer.since(first.date), title: writer.say('time_weighted') },
    figure(writer.percent(last.value), colourOf(last.value)),
    // The chart fills the width of the picture.
    column({ bottom: 0, left: 0, position: 'absolute' }, curve(PREVIEW.width, 250, values, 6)),
  );
}

export function drawRelativeReturn(subject: PictureSubject, writer: Writer): Shape | undefined {
  const value = readReturn(subject);
  // The curve is read just for its first day, which gives the date in the note.
  const [first] = readCurve(subject);
  if (value === undefined || !first) {
    return undefined;
  }
  const held = listHeld(subject);
  const shown = held.slice(0, SHOWN_LOGOS);
  // Counts all held instruments, including those beyond the nine that get a logo.
  const count = String(held.length);
  return preview(
    { note: writer.since(first.date), title: writer.say('relative_return') },
    figure(writer.percent(value), colourOf(value), 176),
    row(
      { justifyContent: 'space-between', marginTop: 'auto' },
      row({ gap: 14 }, ...shown.map((isin) => monogram(isin, findInstrument(isin, subject), 72))),
      line(
        { color: COLOURS.quiet, fontSize: 32, fontWeight: 500 },
        held.length === 1 ? writer.say('positions_one') : writer.say('positions', { count }),
      ),
    ),
  );
}

export function drawReceivedDividends(subject: PictureSubject, writer: Writer): Shape | undefined {
  // Before taxes, as on the page to which the link leads.
  const received = readReceived(subject).map((one) => ({ ...one, amount: one.gross }));
  const [first] = received;
  return (
    first &&
    preview(
      { note: writer.since(first.pay_date), title: writer.say('received_dividends') },
      figure(writer.amount(sum(received)), COLOURS.text),
      column(
        { marginTop: 'auto' },
        drawBars(listYears(received, subject, writer), {
          colour: '#6a80ff',
          fontSize: 28,
          height: 260,
          width: ROOM,
        }),
      ),
    )
  );
}

export function drawHeatMap(subject: PictureSubject, writer: Writer): Shape | undefined {
  const quarters = readQuarters(readCurve(subject));
  // Keys look like '2025 Q2', so the first four characters are the year.
  const years = [...new Set([...quarters.keys()].map((quarter) => quarter.slice(0, 4)))];
  if (years.length === 0) {
    return undefined;
  }
  // The latest four years, with the newest on top.
  const shown = years.slice(-HEAT_ROWS).reverse();
  // Rows share the room up to a limit: four get 66 each and three get 88, but two get 110 instead
  // of 132.
  const height = Math.min(HEAT_ROOM / shown.length, 110);
  const heading = { color: COLOURS.quiet, fontSize: 30, fontWeight: 500 };
  return preview(
    { title: writer.say('heatmap') },
    column(
      { gap: 12, marginTop: 'auto' },
      row(
        { gap: 12 },
        line({ ...heading, width: 100 }, ''),
        ...QUARTERS.map((quarter) => line({ ...heading, flex: 1, textAlign: 'center' }, quarter)),
      ),
      ...shown.map((year) =>
        row(
          { gap: 12 },
          line({ ...heading, width: 100 }, year),
          ...QUARTERS.map((quarter) => cell(quarters.get(`${year} ${quarter}`), height, writer)),
        ),
      ),
    ),
  );
}

function cell(value: number | undefined, height: number, writer: Writer): Shape {
  const [backgroundColor, color] = heatOf(value);
  const style = { alignItems: 'center', borderRadius: 10, flex: 1, height };
  return row(
    { ...style, backgroundColor, justifyContent: 'center' },
    line({ color, fontSize: 32 }, value === undefined ? '' : writer.percent(value)),
  );
}

/** The return of each quarter. */
function readQuarters(points: readonly CurvePoint[]): Map<string, number> {
  // Later entries replace earlier ones with the same key, so the value of the last day in each
  // quarter remains. May gives (5 - 1) / 3, rounded down to 1, which is Q2.
  const ends = new Map(
    points.map(({ date, value }) => [
      `${date.slice(0, 4)} ${QUARTERS[Math.floor((Number(date.slice(5, 7)) - 1) / 3)]}`,
      value,
    ]),
  );
  let before = 0;
  return new Map(
    [...ends].map(([quarter, value]) => {
      // Takes the growth up to the previous quarter out of the running return. If the curve stands
      // at 0.1 and then at 0.21, the second quarter earned 1.21 / 1.1 - 1 = 0.1. The quarters have
      // to be in order for this.
      const earned = (1 + value) / (1 + before) - 1;
      before = value;
      return [quarter, earned];
    }),
  );
}

/** The colours of gains and losses, as on the performance page. */
function heatOf(value: number | undefined): [back: string, text: string] {
  // Covers quarters without data as well as a return of exactly zero.
  if (!value) return [COLOURS.faint, COLOURS.text];
  // The limits of five percent belong to the strong colours on both sides: -0.05 and 0.05 are
  // already dark.
  if (value <= -0.05) return ['#ef5343', '#ffffff'];
  if (value < -0.02) return ['#fea69d', '#000000'];
  if (value < 0) return ['#ffe0dc', '#000000'];
  if (value < 0.02) return ['#b4faca', '#000000'];
  return value < 0.05 ? ['#59e184', '#000000'] : ['#26a94f', '#ffffff'];
}

/** The sums of the last years, including this one. */
export function listYears(
  received: ReturnType<typeof readReceived>,
  { book }: PictureSubject,
  writer: Writer,
) {
  // Sums whatever `amount` holds. The preview passes amounts before taxes, the card for sharing
  // those after taxes.
  const byYear = Map.groupBy(received, ({ pay_date }) => Number(pay_date.slice(0, 4)));
  // `today` is a number of days since 1970, so it is multiplied by the milliseconds of a day and
  // read in UTC.
  const last = new Date(book.terms.today * 86_400_000).getUTCFullYear();
  // Starts with the first payment, but at most six years are shown. In 2026 a first payment in
  // 2018 gives 2021 to 2026, one in 2024 gives three bars.
  const first = Math.max(Math.min(...byYear.keys()), last - YEARS + 1);
  // Goes through every year in between, so years without payments appear with zero.
  return Array.from({ length: last - first + 1 }, (_, index) => {
    const value = sum(byYear.get(first + index) ?? []);
    return { figure: writer.short(value), label: String(first + index), value };
  });
}

const figure = (text: string, color: string, size = FIGURE) =>
  line({ color, fontSize: fitted(text, ROOM, size), letterSpacing: -3, lineHeight: 1.2 }, text);
