import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendDrawing } from '../http/router.ts';
import { seedOf } from '../market/walk.ts';
import { escapeHtml } from '../pages/template.ts';
import { SOURCES } from './import-sources.ts';

const ADDRESS = /^\/portfolioImport\/([\w.-]+)\/(logo|largeLogo)_(dark|light)\.png$/;
const LETTERS = 'font-family="Inter, system-ui, sans-serif" font-weight="700" text-anchor="middle"';

/** The lightness of the logo and of its letters. */
const TONES = {
  light: { sign: '42%', letters: 'white', name: '#111' },
  dark: { sign: '68%', letters: '#111', name: 'white' },
};

type Tones = (typeof TONES)['light'];

/**
 * Draws a logo for each source, because the real ones belong to their owners. The application
 * requests a PNG, but accepts the SVG, because the content type decides.
 */
export function sendImportLogo(_: IncomingMessage, response: ServerResponse, path: string) {
  const [, slug, kind, scheme = 'light'] = path.match(ADDRESS) ?? [];
  const source = SOURCES.find((other) => other.slug === slug);
  const draw = kind === 'logo' ? drawSign : drawLogo;
  const tones = TONES[scheme as keyof typeof TONES];
  sendDrawing(response, path, source && draw(source.name, tones));
}

function drawSign(name: string, tones: Tones): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">
  ${signOf(name, tones, 48, 48, 48)}
</svg>`;
}

/** The logo above the name, which has one or two lines. */
function drawLogo(name: string, tones: Tones): string {
  const lines = breakName(name);
  const longest = Math.max(...lines.map(({ length }) => length));
  const size = Math.round(Math.min(28, 150 / (longest * 0.78)));
  const height = 98 + size * 1.15 * lines.length;
  const rows = lines.map(
    (line, index) =>
      `<text x="75" y="${98 + size * (0.8 + index * 1.15)}" fill="${tones.name}" font-size="${size}" ${LETTERS}>${escapeHtml(line)}</text>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="150" height="${height}" viewBox="0 0 150 ${height}">
  ${signOf(name, tones, 75, 42, 42)}
  ${rows.join('\n  ')}
</svg>`;
}

function signOf(name: string, tones: Tones, x: number, y: number, radius: number): string {
  const seed = seedOf(name);
  const letters = name.match(/[\p{L}\d]+/gu)?.map((word) => word[0]) ?? [];
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="hsl(${seed % 360} 62% ${tones.sign})"/>
  <text x="${x}" y="${y + radius * 0.34}" fill="${tones.letters}" font-size="${radius * 0.95}" ${LETTERS}>${letters.slice(0, 2).join('').toUpperCase()}</text>`;
}

function breakName(name: string): string[] {
  const words = name.split(' ');
  if (name.length <= 10 || words.length === 1) {
    return [name];
  }
  const breaks = words
    .slice(1)
    .map((_, index) => [words.slice(0, index + 1).join(' '), words.slice(index + 1).join(' ')]);
  const width = (lines: string[]) => Math.max(...lines.map(({ length }) => length));
  return breaks.reduce((best, lines) => (width(lines) < width(best) ? lines : best));
}
