/*
 * Draws a skyline and a mountain lake as SVG markup. Both begin with a sky and a disc and then add
 * layers from far to near, because later shapes cover earlier ones. drawTowers and drawRidge each
 * return the markup of a single layer.
 */
import {
  type Chance,
  circle,
  type Drawing,
  gradient,
  rectangle,
  repeat,
  round,
} from './drawing.ts';

/** A skyline in the evening. */
export const city: Drawing = {
  height: 1500,
  width: 1200,
  draw(chance) {
    const hue = chance(200, 290);
    return [
      `<defs>${gradient('sky', `hsl(${hue} 48% 26%)`, 'hsl(24 88% 72%)')}</defs>`,
      rectangle([0, 0, 1200, 1500], 'url(#sky)'),
      circle(chance(250, 950), chance(620, 820), 90, 'hsl(42 100% 84%)'),
      drawTowers(chance, 9, 160, [520, 860], `hsl(${hue} 30% 36%)`),
      drawTowers(chance, 7, 205, [260, 640], `hsl(${hue} 36% 17%)`, true),
    ].join('');
  },
};

function drawTowers(
  chance: Chance,
  count: number,
  width: number,
  [lowest, highest]: [number, number],
  colour: string,
  isNear = false,
): string {
  return repeat(count, (index) => {
    const height = chance(lowest, highest);
    // Seven towers stand 1300 / 7, about 186, apart and are 205 wide, so they overlap and leave no
    // gap.
    const x = index * (1300 / count) - 50;
    // Three windows for each 62 of height: a tower of 400 has 6 * 3 = 18 places, and place 4 is in
    // the second column of the second row.
    const windows = repeat(Math.floor(height / 62) * 3, (place) =>
      chance(0, 1) < 0.45
        ? rectangle(
            [x + 28 + (place % 3) * 56, 1530 - height + Math.floor(place / 3) * 62, 30, 32],
            'hsl(45 95% 74%)',
          )
        : '',
    );
    return rectangle([x, 1500 - height, width, height], colour) + (isNear ? windows : '');
  });
}

/** Mountains and a lake. */
export const landscape: Drawing = {
  height: 1080,
  width: 1920,
  draw(chance) {
    const hue = chance(150, 225);
    return [
      `<defs>${gradient('sky', `hsl(${chance(195, 225)} 72% 74%)`, 'hsl(35 90% 91%)')}</defs>`,
      rectangle([0, 0, 1920, 1080], 'url(#sky)'),
      circle(chance(300, 1600), chance(170, 330), 70, 'hsl(48 100% 94%)'),
      repeat(4, (row) => {
        // Nearer rows are darker and stronger: lightness falls from 66% to 27%.
        const colour = `hsl(${round(hue - row * 12)} ${26 + row * 7}% ${66 - row * 13}%)`;
        return `<path fill="${colour}" d="${drawRidge(chance, 400 + row * 150, 190 - row * 42)}"/>`;
      }),
    ].join('');
  },
};

function drawRidge(chance: Chance, level: number, swing: number): string {
  // Each curve spans 240 with its control point halfway, and the ninth ends at 8 * 240 = 1920, the
  // right edge.
  const steps = repeat(9, (index) => {
    const x = index * 240;
    const peak = `${x - 120} ${round(level - chance(0, swing))}`;
    return `Q${peak} ${x} ${round(level + chance(-swing, swing) / 3)}`;
  });
  // Begins one step outside the canvas, because the first curve ends at x = 0.
  return `M-240 ${level}${steps}V1080H-240Z`;
}
