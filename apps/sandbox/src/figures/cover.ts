/** Prices and fractions give nothing away. Whatever isn't named here is hidden. */
const OPEN = new Set([
  'eodValue',
  'lastValue',
  'price',
  'quote',
  'relative_return',
  'splits',
  'trades',
  'twr',
  'yield_amount',
]);

/**
 * Multiplies all money and units of an answer, so that a viewer learns how a portfolio is made up
 * and what it earned, but not how large it is. The factor must stay a secret and the same.
 */
export function cover<Answer>(answer: Answer, factor: number): Answer {
  if (typeof answer === 'number') {
    return (answer * factor) as Answer;
  }
  if (Array.isArray(answer)) {
    return answer.map((item) => cover(item, factor)) as Answer;
  }
  if (answer && typeof answer === 'object') {
    return Object.fromEntries(
      Object.entries(answer).map(([key, value]) => [
        key,
        OPEN.has(key) ? value : cover(value, factor),
      ]),
    ) as Answer;
  }
  return answer;
}
