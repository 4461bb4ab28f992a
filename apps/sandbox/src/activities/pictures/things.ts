/*
 * Draws piles of coins, a desk and a notebook page as SVG markup. Each draw method picks its hues
 * first and then joins the shapes from back to front, since later ones cover earlier ones. Details
 * stand at fixed steps, while chance varies colours, lengths and offsets.
 */
import { circle, type Drawing, gradient, rectangle, repeat } from './drawing.ts';

/** Stacks of coins. */
export const coins: Drawing = {
  height: 1400,
  width: 1400,
  draw(chance) {
    const hue = chance(0, 360);
    return [
      `<defs>${gradient('back', `hsl(${hue} 46% 90%)`, `hsl(${hue} 42% 78%)`)}${gradient('coin', '#ffdc7c', '#e0a02e')}</defs>`,
      rectangle([0, 0, 1400, 1400], 'url(#back)'),
      rectangle([0, 1150, 1400, 250], `hsl(${hue} 32% 66%)`),
      repeat(4, (pile) => {
        // The first pile has 3 to 7 coins and the last 12 to 16. The sixteenth coin lies at 1130 -
        // 15 * 50 = 380, still inside the canvas.
        const height = 3 + pile * 3 + Math.round(chance(0, 4));
        return repeat(height, (index) => {
          // Piles are 295 apart and coins 250 wide, so a shift of up to 9 to either side never
          // makes them touch.
          const x = 130 + pile * 295 + chance(-9, 9);
          const y = 1130 - index * 50;
          return (
            rectangle([x, y, 250, 46], 'url(#coin)', 'rx="16"') +
            rectangle([x + 14, y + 8, 222, 6], '#fff1c2', 'rx="3" opacity=".8"')
          );
        });
      }),
    ].join('');
  },
};

/** A desk with a tablet and a cup of coffee. */
export const desk: Drawing = {
  height: 1200,
  width: 1600,
  draw(chance) {
    const wood = chance(20, 36);
    const hue = chance(180, 300);
    let level = 640;
    const line = repeat(14, (index) => {
      level += chance(-62, 38);
      // The first point moves the pen and the others draw. Only the drawn value stops at 300,
      // which keeps the line below the upper edge of the screen at 215; level itself runs on.
      return `${index ? 'L' : 'M'}${430 + index * 56} ${Math.max(300, Math.round(level))}`;
    });
    return [
      rectangle([0, 0, 1600, 1200], `hsl(${wood} 42% 72%)`),
      repeat(7, (board) => rectangle([0, board * 180, 1600, 5], `hsl(${wood} 34% 63%)`)),
      rectangle([330, 180, 940, 620], '#20242d', 'rx="34"'),
      rectangle([365, 215, 870, 550], `hsl(${hue} 45% 97%)`, 'rx="12"'),
      `<path d="${line}" fill="none" stroke="hsl(${hue} 65% 52%)" stroke-width="12" stroke-linejoin="round" stroke-linecap="round"/>`,
      rectangle([290, 800, 1020, 210], '#c9ced8', 'rx="26"'),
      repeat(36, (key) =>
        rectangle(
          [350 + (key % 12) * 76, 830 + Math.floor(key / 12) * 50, 62, 38],
          '#f4f6f9',
          'rx="8"',
        ),
      ),
      circle(1440, 330, 112, '#fbfbf8'),
      circle(1440, 330, 86, '#5b3824'),
      circle(1418, 306, 20, '#7b5137'),
    ].join('');
  },
};

/** A notebook with figures. */
export const notebook: Drawing = {
  height: 1600,
  width: 1200,
  draw(chance) {
    const hue = chance(0, 360);
    // Everything inside the group tilts together by 3 degrees around the middle of the canvas,
    // while the background stays straight.
    return [
      rectangle([0, 0, 1200, 1600], `hsl(${hue} 34% 58%)`),
      '<g transform="rotate(-3 600 800)">',
      rectangle([160, 150, 900, 1300], '#fdfbf3', 'rx="22"'),
      repeat(19, (line) => rectangle([230, 290 + line * 60, 760, 3], '#d8e2ee')),
      rectangle([290, 150, 4, 1300], '#efa7a7'),
      repeat(17, (line) => {
        const isSum = line === 16;
        const ink = isSum ? '#b23b48' : '#2f4a7d';
        // The last row, the sum, lies at 264 + 16 * 60 = 1224, just below the red rule that ends
        // at 1209.
        const y = 264 + line * 60;
        return (
          rectangle([320, y, chance(180, 400), 13], ink, 'rx="6" opacity=".82"') +
          rectangle([850, y, chance(70, 130), 13], ink, 'rx="6" opacity=".82"')
        );
      }),
      rectangle([840, 1203, 150, 6], '#b23b48'),
      '</g>',
    ].join('');
  },
};
