/*
 * Draws two financial charts as SVG markup. Each drawing holds its size and a draw method that
 * joins the shapes into one string from back to front, since later shapes cover earlier ones.
 */
import { circle, type Drawing, gradient, rectangle, repeat } from './drawing.ts';

/** A bar chart of twelve months. */
export const bars: Drawing = {
  height: 1000,
  width: 1600,
  draw(chance) {
    const hue = chance(170, 265);
    return [
      `<defs>${gradient('bar', `hsl(${hue} 70% 62%)`, `hsl(${hue} 62% 44%)`)}</defs>`,
      rectangle([0, 0, 1600, 1000], `hsl(${hue} 45% 97%)`),
      repeat(5, (line) => rectangle([120, 180 + line * 160, 1360, 3], `hsl(${hue} 25% 87%)`)),
      repeat(12, (month) => {
        // The range rises with the month: month 0 gets 110 plus -70 to 130, so 40 to 240, and
        // month 11 gets 528 plus the same, so 458 to 658.
        const height = 110 + month * 38 + chance(-70, 130);
        return [
          rectangle([150 + month * 112, 820 - height, 70, height], 'url(#bar)', 'rx="10"'),
          rectangle([160 + month * 112, 850, 50, 12], `hsl(${hue} 18% 76%)`, 'rx="6"'),
        ].join('');
      }),
      rectangle([120, 80, chance(300, 520), 34], `hsl(${hue} 30% 34%)`, 'rx="17"'),
    ].join('');
  },
};

/** A candlestick chart on a dark screen. */
export const candles: Drawing = {
  height: 900,
  width: 1600,
  draw(chance) {
    // Runs on from candle to candle. The circle and the last line read its final value, so they
    // must stay after the candles in the array.
    let price = 520;
    return [
      rectangle([0, 0, 1600, 900], '#10151f'),
      repeat(6, (line) => rectangle([0, 110 + line * 130, 1600, 2], '#1e2736')),
      repeat(36, (index) => {
        const open = price;
        price = Math.min(760, Math.max(130, price + chance(-75, 68)));
        // y grows downwards, so a price below the opening one is a rise.
        const colour = price < open ? '#35c28b' : '#ef5d6c';
        const x = 40 + index * 42;
        const [top, bottom] = [Math.min(open, price), Math.max(open, price)];
        const shadow = chance(8, 50);
        return [
          rectangle([x + 11, top - shadow, 4, bottom - top + 2 * shadow], colour),
          rectangle([x, top, 26, Math.max(6, bottom - top)], colour, 'rx="3"'),
        ].join('');
      }),
      circle(1567, price, 9, '#f5f7fa'),
      rectangle([0, price - 1, 1600, 2], '#f5f7fa', 'opacity=".35"'),
    ].join('');
  },
};
