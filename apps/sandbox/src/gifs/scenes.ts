/**
 * The colour of a point, from 0 for the background to 3 for the strongest contrast. `x` runs from 0
 * to 1 to the right, `y` upwards on the same scale, `time` from 0 to 1.
 */
type Paint = (x: number, y: number, time: number) => number;

interface Scene {
  /** As a part of the width. */
  height: number;
  paint: Paint;
  /** The search words. */
  words: string;
}

const { PI, abs, cos, floor, hypot, min, max, sin } = Math;

export const SCENES: Readonly<Record<string, Scene>> = {
  rising: {
    height: 0.75,
    paint: line((x) => 0.12 + 0.45 * x * x + 0.05 * sin(15 * x)),
    words: 'economy stocks market bull profit up yes green',
  },
  bars: {
    height: 0.7,
    paint(x, y, time) {
      const bar = floor(x * 7);
      const height = (0.12 + bar * 0.07) * max(0, min(1, time * 9 - bar));
      const isGap = x * 7 - bar < 0.18;
      return y < 0.03 ? 1 : isGap || y > height + 0.03 ? 0 : y > height ? 3 : 2;
    },
    words: 'economy growth savings plan money profit dividend',
  },
  coin: {
    height: 0.9,
    paint(x, y, time) {
      const turned = max(0.06, abs(cos(time * PI)));
      const distance = hypot((x - 0.5) / turned, y - 0.45 - 0.05 * sin(time * 2 * PI));
      const isMark = abs(x - 0.5) < 0.05 * turned || (distance > 0.14 && distance < 0.19);
      return distance > 0.32 ? 0 : distance > 0.27 ? 1 : isMark ? 3 : 2;
    },
    words: 'economy money gold crypto bitcoin cash rich',
  },
  falling: {
    height: 0.75,
    paint: line((x) => 0.62 - 0.5 * x + 0.06 * sin(18 * x)),
    words: 'economy stocks market bear crash down loss no red',
  },
  rocket: {
    height: 1.2,
    paint(x, y, time) {
      const [across, up] = [x - 0.5 - 0.01 * sin(time * 20 * PI), y + 0.35 - 1.6 * time];
      const isStar = (floor(x * 23) * 7 + floor(y * 23) * 13) % 41 === 0;
      if (hypot(across * 2.6, up) < 0.22) return hypot(across, up - 0.06) < 0.04 ? 1 : 3;
      if (abs(across) < 0.14 && up > -0.24 && up < -0.06 && abs(across) < -up) return 2;
      if (up < -0.2 && up > -0.42 && abs(across) < (0.42 + up) * 0.3) return 2;
      return isStar ? 1 : 0;
    },
    words: 'rocket moon crypto up yes launch stocks',
  },
  heart: {
    height: 0.9,
    paint(x, y, time) {
      const size = 0.27 + 0.05 * sin(time * 2 * PI);
      const [across, up] = [(x - 0.5) / size, (y - 0.43) / size];
      const shape = (across ** 2 + up ** 2 - 1) ** 3 - across ** 2 * up ** 3;
      return shape > 0.25 ? 0 : shape > 0 ? 1 : hypot(across + 0.5, up - 0.45) < 0.18 ? 3 : 2;
    },
    words: 'heart love thanks happy yes',
  },
  waves: {
    height: 0.6,
    paint(x, y, time) {
      const near = 0.14 + 0.03 * sin(2 * PI * (2 * x + time));
      const far = 0.24 + 0.03 * sin(2 * PI * (1.5 * x - time));
      return y < near ? 2 : y < far ? 1 : hypot(x - 0.7, y - 0.42) < 0.09 ? 3 : 0;
    },
    words: 'economy calm patience ocean waves market holiday',
  },
};

/** Draws a line chart from left to right. */
function line(course: (x: number) => number): Paint {
  return (x, y, time) => {
    const end = min(1, time * 1.3) * 0.94;
    if (hypot(x - end, y - course(end)) < 0.035) return 3;
    if (x > end) return 0;
    const distance = y - course(x);
    return abs(distance) < 0.014 ? 3 : distance < 0 ? 1 : 0;
  };
}

/** The colours of the animations. The first one is the background. */
export const PALETTES: readonly (readonly number[])[] = [
  [0x10151f, 0x1f5d4c, 0x35c28b, 0xf5f7fa],
  [0xfdf1e3, 0xf6c48f, 0xe8793a, 0x3b2314],
  [0x1b1446, 0x4b3cc4, 0x8f7bff, 0xffe08a],
  [0xe9f4ff, 0x9ccbf5, 0x2f7de1, 0x0f2f5f],
  [0x2b0d1f, 0x8c1f4c, 0xf0547f, 0xffd9e2],
  [0xf4f6f0, 0xbfd8a5, 0x5f9e3f, 0x24401a],
];
