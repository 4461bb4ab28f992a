import type { Props } from '../device/renderer.ts';
import { PIXELS_PER_POINT } from '../device/screen.ts';
import { findFont } from './fonts.ts';
import type { Size } from './yoga.ts';

/** The props of the view around a text, and those that it inherits. */
export interface TextStyle extends Props {
  fontFamily?: string;
  fontSize: number;
  lineHeight?: number;
  letterSpacing?: number;
  includeFontPadding?: boolean;
}

/** A part of a text with one style, or a view within the text. */
export interface Run {
  text: string;
  style: TextStyle;
  /** The tag of the view to which it belongs. */
  tag: number;
  attachment?: Size;
}

export interface Line {
  runs: Run[];
  y: number;
  width: number;
  height: number;
  ascent: number;
}

export interface Paragraph extends Size {
  lines: Line[];
  /** By how much the letters were made smaller. */
  scale: number;
}

interface Options {
  platform: string;
  numberOfLines?: number;
  ellipsizeMode?: string;
  adjustsFontSizeToFit?: boolean;
  minimumFontScale?: number;
}

/** Breaks a text into lines, as phones do. */
export const layOutText = (runs: Run[], limit: Size, options: Options): Paragraph => {
  const { adjustsFontSizeToFit, minimumFontScale = 0, numberOfLines = 0 } = options;
  const words = splitWords(runs);
  const smallest = Math.max(minimumFontScale, SMALLEST_SCALE);
  for (let scale = 1; ; scale = Math.max(smallest, scale - SCALE_STEP)) {
    const all = breakLines(words, limit.width, scale);
    const isCut = numberOfLines > 0 && all.length > numberOfLines;
    const shown = isCut ? shorten(all, limit.width, scale, options) : all;
    const lines = placeLines(shown, scale, options);
    const last = lines.at(-1);
    const width = Math.min(limit.width, roundUp(Math.max(0, ...lines.map((line) => line.width))));
    const height = roundUp(last ? last.y + last.height : 0);
    const fits = !isCut && height <= limit.height + 0.5;
    if (fits || !adjustsFontSizeToFit || limit.width === Infinity || scale === smallest)
      return { lines, width, height, scale };
  }
};

const SMALLEST_SCALE = 0.1;
const SCALE_STEP = 0.02;

const roundUp = (length: number) => Math.ceil(length * PIXELS_PER_POINT - 0.001) / PIXELS_PER_POINT;

interface Word {
  runs: Run[];
  /** Whether a new line follows in any case. */
  isLast: boolean;
}

const ATTACHMENT = '\ufffc';
const BREAKS = /\n|[ \t\u200b\u2009]+|(?<=[\p{L}\p{N}])[-–—/](?=\p{L})|\ufffc|(?=\ufffc)/gu;

/** A word can have parts with different styles. */
const splitWords = (runs: Run[]): Word[] => {
  const whole = runs.map(({ text, attachment }) => (attachment ? ATTACHMENT : text)).join('');
  const ends = Array.from(whole.matchAll(BREAKS), ({ 0: found, index }) => index + found.length);
  const words: Word[] = [];
  let start = 0;
  for (const end of [...ends, whole.length]) {
    if (end <= start) continue;
    const isLast = whole[end - 1] === '\n';
    // Without text, the run still has the height of its font.
    const found = slice(runs, start, end).map((run) => ({
      ...run,
      text: run.text.replace('\n', ''),
    }));
    words.push({ runs: found, isLast });
    start = end;
  }
  const last = words.at(-1);
  if (last?.isLast)
    words.push({ runs: last.runs.map((run) => ({ ...run, text: '' })), isLast: false });
  return words;
};

/** Returns the runs between two places of the whole text. */
const slice = (runs: Run[], start: number, end: number): Run[] => {
  let position = 0;
  return runs.flatMap((run) => {
    const from = start - position;
    const to = end - position;
    const length = run.attachment ? 1 : run.text.length;
    position += length;
    if (to <= 0 || from >= length) return [];
    return run.attachment ? run : { ...run, text: run.text.slice(Math.max(0, from), to) };
  });
};

export const measureRuns = (runs: Run[], scale = 1) => {
  let width = 0;
  for (const { text, style, attachment } of runs) {
    if (attachment) width += attachment.width;
    else
      width +=
        findFont(style.fontFamily).measure(text) * style.fontSize * scale +
        (style.letterSpacing ?? 0) * text.length;
  }
  return width;
};

/** Removes the spaces at the end, which need no room. */
const trimEnd = (runs: Run[]): Run[] => {
  const last = runs.at(-1);
  if (!last || last.attachment) return runs;
  const text = last.text.trimEnd();
  const rest = runs.slice(0, -1);
  return text === '' ? trimEnd(rest) : [...rest, { ...last, text }];
};

/** Returns how many characters fit into the width. */
const countFitting = (runs: Run[], width: number, scale: number) => {
  let count = 0;
  let left = width;
  for (const run of runs) {
    for (const letter of run.attachment ? [ATTACHMENT] : run.text) {
      left -= measureRuns([run.attachment ? run : { ...run, text: letter }], scale);
      if (left < 0) return count;
      count += letter.length;
    }
  }
  return count;
};

const breakLines = (words: Word[], width: number, scale: number): Word[] => {
  const lines: Word[] = [];
  let line: Run[] = [];
  let used = 0;
  const end = (isLast: boolean) => {
    lines.push({ runs: line, isLast });
    line = [];
    used = 0;
  };
  for (const { runs, isLast } of words) {
    let rest = runs;
    const fits = () => used + measureRuns(trimEnd(rest), scale) <= width + 0.01;
    if (used > 0 && !fits()) end(false);
    // A word that is longer than the line is broken anywhere.
    while (!fits()) {
      const count = countFitting(rest, width, scale);
      if (count === 0) break;
      line = slice(rest, 0, count);
      rest = slice(rest, count, Infinity);
      end(false);
    }
    line.push(...rest);
    used += measureRuns(rest, scale);
    if (isLast) end(true);
  }
  if (line.length > 0) end(false);
  return lines;
};

/** Leaves out the last lines, and ends the text with dots. */
const shorten = (lines: Word[], width: number, scale: number, options: Options): Word[] => {
  const { numberOfLines = 0, ellipsizeMode } = options;
  const kept = lines.slice(0, numberOfLines);
  const last = kept.pop();
  const style = last?.runs[0]?.style;
  if (!last || !style || ellipsizeMode === 'clip') return lines.slice(0, numberOfLines);
  const rest = last.isLast ? last.runs : lines.slice(numberOfLines - 1).flatMap(({ runs }) => runs);
  const dots = { text: '…', style, tag: last.runs.at(-1)?.tag ?? 0 };
  const count = countFitting(rest, width - measureRuns([dots], scale), scale);
  return [...kept, { runs: [...trimEnd(slice(rest, 0, count)), dots], isLast: true }];
};

const placeLines = (lines: Word[], scale: number, { platform }: Options): Line[] => {
  let y = 0;
  return lines.map(({ runs }, index) => {
    const isFirst = index === 0;
    const isLast = index === lines.length - 1;
    let ascent = 0;
    let descent = 0;
    for (const { style, attachment } of runs) {
      if (attachment) {
        ascent = Math.max(ascent, attachment.height);
        continue;
      }
      const font = findFont(style.fontFamily);
      const size = style.fontSize * scale;
      const hasPadding =
        platform === 'android' && !style.lineHeight && style.includeFontPadding !== false;
      const up = (hasPadding && isFirst ? font.paddedAscent : font.ascent) * size;
      const down = (hasPadding && isLast ? font.paddedDescent : font.descent) * size;
      const extra = style.lineHeight ? style.lineHeight * scale - up - down : 0;
      ascent = Math.max(ascent, up + extra / 2);
      descent = Math.max(descent, down + extra / 2);
    }
    const width = measureRuns(isLast ? runs : trimEnd(runs), scale);
    const height = ascent + descent;
    y += height;
    return { runs, y: y - height, width, height, ascent };
  });
};
