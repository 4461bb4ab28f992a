import { seedOf } from '../../market/walk.ts';

/** Gives a pseudo-random number between two others. */
export type Chance = (from: number, to: number) => number;

export interface Drawing {
  height: number;
  width: number;
  draw(chance: Chance): string;
}

/** The numbers depend on the name alone, so each start gives the same ones. */
export function dice(name: string): Chance {
  let throws = 0;
  return (from, to) => from + (to - from) * (seedOf(`${name} ${++throws}`) / 2 ** 32);
}

/** Draws `count` elements, each by its index. */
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

/** A vertical colour gradient. */
export function gradient(id: string, top: string, bottom: string): string {
  return `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`;
}

export function round(value: number): number {
  return Math.round(value * 10) / 10;
}
