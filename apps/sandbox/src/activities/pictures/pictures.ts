/*
 * Gives pictures their addresses and answers the requests for them. The kind and the number in the
 * path are the whole seed of the dice, so no picture is stored. The pattern in sendPicture has to
 * accept what drawnImage writes.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendDrawing } from '../../http/router.ts';
import type { Picture } from '../texts/text.ts';
import { type Chance, type Drawing, dice } from './drawing.ts';
import { bars, candles } from './figures.ts';
import { city, landscape } from './places.ts';
import { coins, desk, notebook } from './things.ts';

const DRAWINGS: Record<Picture, Drawing> = {
  bars,
  candles,
  city,
  coins,
  desk,
  landscape,
  notebook,
};

/** A picture in all sizes. */
export interface Image {
  height: number;
  url: string;
  width: number;
}

/** Pictures of one kind differ by their number. */
export function drawnImage(origin: string, kind: Picture, id: number): Image {
  const { height, width } = DRAWINGS[kind];
  return { height, url: `${origin}/pictures/${kind}-${id}.svg`, width };
}

/** Draws the pictures of the seeded posts. */
export function sendPicture(_: IncomingMessage, response: ServerResponse, path: string) {
  const [, kind = '', id = ''] = path.match(/^\/pictures\/([a-z]+)-(\d+)\.svg$/) ?? [];
  // Without a match the kind isn't found, and hasOwn keeps inherited names such as constructor
  // from passing as drawings.
  const drawing = Object.hasOwn(DRAWINGS, kind) ? DRAWINGS[kind as Picture] : undefined;
  sendDrawing(response, path, drawing && toSvg(drawing, dice(`${kind} ${id}`)));
}

/**
 * Takes draw out of its object, so a draw method must not use this.
 */
function toSvg({ draw, height, width }: Drawing, chance: Chance): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${draw(chance)}</svg>`;
}
