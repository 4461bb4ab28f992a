/*
 * Draws the cards of the yearly review for a given range: the return, the dividends by month, the
 * best instrument and the comparison with other members. Each one reads its figures for the range,
 * returns `undefined` if they would say nothing, and otherwise fills the common `card` frame. The
 * note takes its year from the end of the range, and the monthly chart expects the range to lie
 * within that year.
 */
import { column, drawing, line, lines, row, shape } from './canvas.ts';
import {
  findBest,
  findInstrument,
  type PictureSubject,
  type Range,
  readCommunity,
  readCurve,
  readReceived,
  sum,
} from './holdings.ts';
import { CARD_ROOM, COLOURS, card, colourOf, curve, drawBars, LIGHTS } from './look.ts';
import { monogram, writable } from './monogram.ts';
import { total } from './share-cards.ts';
import type { Writer } from './wording.ts';

/** With fewer members, their returns could be found out. */
const LEAST_OTHERS = 5;

const noteOf = ({ end }: Range) => `korvane rewind ${end.slice(0, 4)}`;

export function drawPerformance(subject: PictureSubject, writer: Writer, range: Range) {
  const points = readCurve(subject, range);
  const last = points.at(-1);
  // A curve that never leaves zero is treated like no data. One that moved and came back to zero
  // is still drawn.
  if (!last || points.every(({ value }) => value === 0)) {
    return undefined;
  }
  const values = points.map(({ value }) => value);
  return card(
    last.value < 0 ? LIGHTS.night : LIGHTS.green,
    { note: noteOf(range), title: writer.say('return_of_year') },
    total(writer.percent(last.value), colourOf(last.value)),
    column({ marginTop: 'auto' }, curve(CARD_ROOM, 220, values, 3)),
  );
}

export function drawDividends(subject: PictureSubject, writer: Writer, range: Range) {
  const received = readReceived(subject, range);
  // The key is the month alone, so a range over several years would add up their Januaries.
  const byMonth = Map.groupBy(received, ({ pay_date }) => pay_date.slice(5, 7));
  const year = range.end.slice(0, 4);
  // All twelve months get a place, those without payments with zero.
  const months = Array.from({ length: 12 }, (_, index) => {
    const month = String(index + 1).padStart(2, '0');
    return {
      label: writer.month(`${year}-${month}-01`, { month: 'narrow' }),
      value: sum(byMonth.get(month) ?? []),
    };
  });
  return received.length > 0
    ? card(
        LIGHTS.blue,
        { note: noteOf(range), title: writer.say('dividends') },
        total(writer.amount(sum(received))),
        column(
          { marginTop: 'auto' },
          drawBars(months, { colour: COLOURS.text, fontSize: 10, height: 240, width: CARD_ROOM }),
        ),
      )
    : undefined;
}

export function drawBestAsset(subject: PictureSubject, writer: Writer, range: Range) {
  const best = findBest(subject, range);
  if (!best) {
    return undefined;
  }
  const { curve: points, isin, value } = best;
  // May find nothing. The card then shows the symbol in place of the name, as it does if no
  // character of the name can be drawn.
  const instrument = findInstrument(isin, subject);
  const values = points.map((point) => point.value);
  return card(
    LIGHTS.violet,
    { note: noteOf(range), title: writer.say('best_asset') },
    monogram(isin, instrument, 64),
    lines(
      2,
      { fontSize: 20, lineHeight: 1.2, marginBottom: 6, marginTop: 14 },
      writable(instrument?.name ?? '') || isin,
    ),
    total(writer.percent(value), colourOf(value)),
    column({ marginTop: 'auto' }, curve(CARD_ROOM, 150, values, 3)),
  );
}

export function drawCommunityComparison(subject: PictureSubject, writer: Writer, range: Range) {
  const own = readCurve(subject, range).at(-1)?.value;
  // Without an own return, or with one of zero, the books of the other members aren't worked out
  // at all.
  const others = own && readCommunity(subject, range);
  if (!others || others.length < LEAST_OTHERS) {
    return undefined;
  }
  // Relies on the ascending order from `readCommunity`. Of five returns this is the third; of six
  // it is the fourth, the upper of the two in the middle.
  const middle = others[Math.floor(others.length / 2)] ?? 0;
  // Equal returns don't count as lower. Three lower ones among five give 0.6.
  const below = others.filter((value) => value < own).length / others.length;
  // Both bars share one axis that includes zero. With 0.1 for the member and -0.05 for the
  // community, the scale is 247 / 0.15. The member's bar then starts at about 82 and is 165 wide,
  // while the other starts at 0 and ends at 82.
  const lowest = Math.min(own, middle, 0);
  const scale = CARD_ROOM / (Math.max(own, middle, 0) - lowest || 1);
  const side = (name: string, value: number, colour: string) =>
    column(
      { marginTop: 28 },
      row(
        { justifyContent: 'space-between' },
        line({ fontSize: 15, fontWeight: 500 }, name),
        line({ fontSize: 20 }, writer.percent(value)),
      ),
      row({
        backgroundColor: colour,
        borderRadius: 7,
        height: 14,
        marginLeft: (Math.min(value, 0) - lowest) * scale,
        marginTop: 8,
        width: Math.max(Math.abs(value) * scale, 4),
      }),
    );
  return card(
    LIGHTS.night,
    { note: noteOf(range), title: writer.say('community_comparison') },
    side(writer.say('me'), own, colourOf(own)),
    side(writer.say('community'), middle, COLOURS.quiet),
    crowd(below),
    lines(
      3,
      { fontSize: 20, lineHeight: 1.25, marginTop: 16 },
      writer.say('ahead', { share: writer.share(below) }),
    ),
  );
}

/** Fifty dots, which stand for the community. Those with a lower return are highlighted. */
function crowd(below: number) {
  const [across, down, distance] = [10, 5, CARD_ROOM / 10];
  // A share of 0.6 lights 30 of the 50 dots.
  const lit = Math.round(below * across * down);
  // Fills row by row from the top left. Index 13 is column 3 in row 1, both counted from zero, and
  // the half puts the dot in the middle of its field.
  const dots = Array.from({ length: across * down }, (_, index) =>
    shape('circle', {
      cx: ((index % across) + 0.5) * distance,
      cy: (Math.floor(index / across) + 0.5) * distance,
      fill: index < lit ? COLOURS.gain : COLOURS.faint,
      r: distance * 0.32,
    }),
  );
  return column({ marginTop: 'auto' }, drawing(CARD_ROOM, down * distance, ...dots));
}
