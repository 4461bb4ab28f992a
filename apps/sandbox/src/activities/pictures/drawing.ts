import { seedOf } from '../../market/walk.ts';

/** A number between two others, another one each time. */
export type Chance = (from: number, to: number) => number;

export interface Drawing {
  height: number;
  width: number;
  draw(chance: Chance): string;
}

/** Falls the same way for the same name. */
export function dice(name: string): Chance {
  let throws = 0;
  return (from, to) => from + (to - from) * (seedOf(`${name} ${++throws}`) / 2 ** 32);
}

/** Each of so many, drawn by its place. */
export function repeat(count: number, draw: (index: number) => string): string {
  return Array.from({ length: count }, (_, index) => draw(index)).join('');
}

export function rectangle(
  [x, y, width, height]: readonly [number, number, number, number],
  fill: string,
  more = '',
): string {
  const place = `x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}"`;
  return `<rect ${place} fill="${fill}" ${more}/>`;
}

export function circle(x: number, y: number, radius: number, fill: string, more = ''): string {
  return `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}" ${more}/>`;
}

/** From the top to the bottom. */
export function gradient(id: string, top: string, bottom: string): string {
  return `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`;
}

export function round(value: number): number {
  return Math.round(value * 10) / 10;
}
