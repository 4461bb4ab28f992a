import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendDrawing } from '../http/router.ts';

const SKINS: Record<string, [skin: string, shade: string]> = {
  brown: ['#b07a4f', '#99663d'],
  dark: ['#7d4f35', '#693f28'],
  light: ['#f6cfae', '#e8b58f'],
  tan: ['#dfa679', '#cb8f62'],
};

const HAIR_COLOURS: Record<string, string> = {
  black: '#2b2627',
  blond: '#e3b964',
  brown: '#6b4530',
  grey: '#9c9aa0',
  red: '#b9562f',
  white: '#e9e6e1',
};

const FRINGE =
  'M30 47C29 30 37 22 51 22S71 31 70 47C67 41 64 37 60 34C51 39 40 39 34 37Q31 41 30 47Z';
const PARTING = 'M30 48C28 29 39 21 51 22S72 31 70 48C67 39 60 33 51 31C42 33 34 39 30 48Z';

/** The hair behind the head and in front of it. */
const HAIRCUTS: Record<string, [behind: string, before: string]> = {
  bald: ['', 'M30 49Q28 42 31 38L33 48ZM70 49Q72 42 69 38L67 48Z'],
  bob: ['M27 46C26 27 37 19 50 19S74 27 73 46L74 62Q66 68 50 68T26 62Z', PARTING],
  bun: ['M50 5A9 9 0 1 1 49.9 5ZM29 44C29 28 38 20 50 20S71 28 71 44Z', PARTING],
  curls: [
    'M32 50a8 8 0 0 1-4-13a8 8 0 0 1 6-12a9 9 0 0 1 12-7a9 9 0 0 1 14 1a9 9 0 0 1 9 9a8 8 0 0 1 3 12a8 8 0 0 1-4 11Z',
    'M31 44C31 30 38 24 50 24S69 30 69 44a5 5 0 0 1-7-6a6 6 0 0 1-9-1a6 6 0 0 1-9 1a6 6 0 0 1-6 1a5 5 0 0 1-7 5Z',
  ],
  long: ['M27 46C26 27 37 19 50 19S74 27 73 46L77 84H23Z', PARTING],
  ponytail: [
    'M66 26C82 24 84 44 77 62C73 56 75 44 66 40ZM29 44C29 28 38 20 50 20S71 28 71 44Z',
    FRINGE,
  ],
  short: ['', FRINGE],
  waves: [
    'M29 46C28 30 37 21 50 21S72 30 71 46Z',
    'M30 46C25 33 33 21 45 21C53 14 72 21 71 35Q72 41 70 47C68 42 67 38 63 36C54 39 51 32 44 34S33 39 30 46Z',
  ],
};

const EXTRAS: Record<string, (hair: string) => string> = {
  beard: (hair) =>
    `<path d="M30.5 49C32 53 36 55 41 54Q50 50 59 54C64 55 68 53 69.5 49C70 64 62 73 50 73S30 64 30.5 49Z" fill="${hair}"/>`,
  earrings: () =>
    '<g fill="#f2c14e"><circle cx="29.5" cy="56" r="1.9"/><circle cx="70.5" cy="56" r="1.9"/></g>',
  freckles: () =>
    '<g fill="#b5653a" opacity=".55"><circle cx="37" cy="53" r=".8"/><circle cx="40" cy="55" r=".8"/><circle cx="42.5" cy="52.5" r=".8"/><circle cx="57.5" cy="52.5" r=".8"/><circle cx="60" cy="55" r=".8"/><circle cx="63" cy="53" r=".8"/></g>',
  glasses: () =>
    '<g fill="#fff" fill-opacity=".25" stroke="#34373d" stroke-width="1.6"><circle cx="42" cy="47" r="6.2"/><circle cx="58" cy="47" r="6.2"/><path d="M48.2 46Q50 44.8 51.8 46M35.8 46L31 45M64.2 46L69 45" fill="none"/></g>',
  moustache: (hair) =>
    `<path d="M41 58Q45 53.5 50 56Q55 53.5 59 58Q54 60 50 58.200Q46 60 41 58Z" fill="${hair}"/>`,
};

const BACKGROUNDS = ['#cfe5ff', '#ffe0c7', '#d8f0d3', '#ecdcff', '#fff0b8', '#ffd6dd', '#cdeeed'];
const CLOTHES = [
  '#2f5d8c',
  '#d9643a',
  '#3c7a57',
  '#7a4fa3',
  '#e0a526',
  '#b3405a',
  '#39434f',
  '#f4f1ea',
];

/**
 * Draws the face in an address such as `bob-brown-light-glasses-12`: haircut, hair colour, skin,
 * accessories, and a number for the clothes.
 */
function drawFace(name: string): string | undefined {
  const [haircut = '', colour = '', tone = '', ...others] = name.split('-');
  const number = Number(others.pop());
  const hair = own(HAIR_COLOURS, colour);
  const cut = own(HAIRCUTS, haircut);
  const skin = own(SKINS, tone);
  const extras = others.map((extra) => own(EXTRAS, extra));
  if (!hair || !cut || !skin || !Number.isInteger(number) || extras.includes(undefined)) {
    return undefined;
  }
  const has = (extra: string) => others.includes(extra);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="230" height="230" viewBox="8 4 84 84">
<rect width="100" height="100" fill="${at(BACKGROUNDS, number)}"/>
<path d="${cut[0]}" fill="${hair}"/>
<path d="M14 101C15 83 29 78 42 76H58C71 78 85 83 86 101Z" fill="${at(CLOTHES, number * 3)}"/>
<path d="M42 62H58V77Q50 85 42 77Z" fill="${skin[1]}"/>
<g fill="${skin[0]}"><circle cx="30" cy="49" r="4"/><circle cx="70" cy="49" r="4"/>
<path d="M31 42C31 29 39 25 50 25S69 29 69 42V50C69 63 60 71 50 71S31 63 31 50Z"/></g>
${has('beard') ? EXTRAS.beard?.(hair) : ''}
<g fill="#2c2a2e"><circle cx="42" cy="47" r="2"/><circle cx="58" cy="47" r="2"/></g>
<path d="M38 41.500Q42 39.5 45 41.200M55 41.200Q58 39.5 62 41.5" stroke="${hair}" stroke-width="1.6" fill="none" stroke-linecap="round"/>
<path d="M50 49Q51.8 53 49.2 53.6" stroke="${skin[1]}" stroke-width="1.6" fill="none" stroke-linecap="round"/>
<path d="M44 59.500Q50 65.5 56 59.500Q50 61 44 59.500Z" fill="#fff" stroke="#a2483f" stroke-width="1.2" stroke-linejoin="round"/>
<path d="${cut[1]}" fill="${hair}"/>
${others.map((extra) => (extra === 'beard' ? '' : own(EXTRAS, extra)?.(hair))).join('')}
</svg>`;
}

export function sendFace(_: IncomingMessage, response: ServerResponse, path: string) {
  sendDrawing(response, path, drawFace(path.replace(/^\/faces\/|\.svg$/g, '')));
}

const own = <Item>(table: Record<string, Item>, name: string): Item | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

const at = (list: string[], number: number) => list[number % list.length];
