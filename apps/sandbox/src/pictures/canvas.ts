import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import satori from 'satori';

/** A box, a text or a drawing, with its style. */
export interface Shape {
  type: string;
  props: Record<string, unknown>;
}

export type Style = Record<string, number | string>;
type Content = Shape | string | false | undefined;

export interface Size {
  height: number;
  /** Pixels per point. */
  scale: number;
  width: number;
}

const FONTS = [
  [500, '500Medium'],
  [700, '700Bold'],
] as const;

let fonts: ReturnType<typeof loadFonts> | undefined;

export const column = (style: Style, ...children: Content[]) =>
  box({ flexDirection: 'column', ...style }, children);

export const row = (style: Style, ...children: Content[]) =>
  box({ alignItems: 'center', ...style }, children);

/** One line of text, which is shortened with dots. */
export const line = (style: Style, text: string) =>
  box({ display: 'block', lineClamp: 1, wordBreak: 'break-all', ...style }, [text]);

/** A text with at most `count` lines. */
export const lines = (count: number, style: Style, text: string) =>
  box({ display: 'block', lineClamp: count, wordBreak: 'break-word', ...style }, [text]);

export const shape = (
  type: string,
  props: Record<string, unknown>,
  ...children: Shape[]
): Shape => ({
  type,
  props: { ...props, children },
});

export const drawing = (width: number, height: number, ...shapes: Shape[]) =>
  shape('svg', { height, viewBox: `0 0 ${width} ${height}`, width }, ...shapes);

/** The largest font size in which the text fits on one line, up to the wanted one. */
export const fitted = (text: string, width: number, wanted: number) =>
  Math.min(wanted, Math.floor(width / (text.length * WIDEST)));

/** The width of a bold digit, in relation to its height. */
const WIDEST = 0.64;

export async function paint(picture: Shape, { height, scale, width }: Size): Promise<Buffer> {
  fonts ??= loadFonts();
  // The library expects React's type, but only uses these fields.
  const svg = await satori(picture as never, { fonts: await fonts, height, width });
  const options = {
    fitTo: { mode: 'width', value: width * scale },
    font: { loadSystemFonts: false },
  } as const;
  return new Resvg(svg, options).render().asPng();
}

function box(style: Style, children: Content[]): Shape {
  return { type: 'div', props: { children, style: { display: 'flex', ...style } } };
}

function loadFonts() {
  const { resolve } = createRequire(import.meta.url);
  return Promise.all(
    FONTS.map(async ([weight, name]) => ({
      data: await readFile(resolve(`@expo-google-fonts/inter/${name}/Inter_${name}.ttf`)),
      name: 'Inter',
      style: 'normal' as const,
      weight,
    })),
  );
}
