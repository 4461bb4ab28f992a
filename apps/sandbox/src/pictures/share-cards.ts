/*
 * Draws the two dividend cards for sharing, one with the sums by year and one with the instruments
 * that paid the most. Both use the received payments after taxes over all time and return
 * `undefined` if there are none. The large figure of these cards is also used by the cards of the
 * yearly review.
 */
import { column, fitted, line, lines, row, type Shape } from './canvas.ts';
import { findInstrument, type PictureSubject, readReceived, sum } from './holdings.ts';
import { CARD_ROOM, COLOURS, card, drawBars, LIGHTS } from './look.ts';
import { monogram, writable } from './monogram.ts';
import { listYears } from './previews.ts';
import type { Writer } from './wording.ts';

const TOP = 6;

export function drawDividendsChart(subject: PictureSubject, writer: Writer): Shape | undefined {
  const received = readReceived(subject);
  const [first] = received;
  // Without a payment there is no first one, and the whole expression is `undefined`.
  return (
    first &&
    card(
      LIGHTS.blue,
      { note: writer.since(first.pay_date), title: writer.say('dividends') },
      total(writer.amount(sum(received))),
      column(
        { marginTop: 'auto' },
        drawBars(listYears(received, subject, writer), {
          colour: COLOURS.text,
          fontSize: 10,
          height: 260,
          width: CARD_ROOM,
        }),
      ),
    )
  );
}

export function drawDividendsTopList(subject: PictureSubject, writer: Writer): Shape | undefined {
  const received = readReceived(subject);
  // Payments are added up per instrument before sorting, so two of 10 rank above a single one of
  // 15. The cut to six comes last.
  const payers = [...Map.groupBy(received, ({ isin }) => isin)]
    .map(([isin, payments]) => ({ amount: sum(payments), isin }))
    .sort((one, other) => other.amount - one.amount)
    .slice(0, TOP);
  return payers.length > 0
    ? card(
        LIGHTS.blue,
        { note: writer.say('dividends'), title: writer.say('dividends_top_list') },
        ...payers.map(({ amount, isin }) => {
          const instrument = findInstrument(isin, subject);
          return row(
            { gap: 10, height: 54 },
            monogram(isin, instrument, 34),
            lines(
              2,
              { flex: 1, fontSize: 13, lineHeight: 1.25 },
              writable(instrument?.short_name ?? '') || isin,
            ),
            line({ flexShrink: 0, fontSize: 13 }, writer.amount(amount)),
          );
        }),
      )
    : undefined;
}

/**
 * The text is fitted to the room between the margins of a card, starting from a size of 40.
 */
export const total = (text: string, color = COLOURS.text) =>
  line({ color, fontSize: fitted(text, CARD_ROOM, 40), letterSpacing: -0.8 }, text);
