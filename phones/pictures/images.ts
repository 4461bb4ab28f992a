import { globSync } from 'node:fs';
import { join } from 'node:path';
import type { Props } from '../device/renderer.ts';
import { toColor, toStyle } from './css.ts';

const ROOT = join(import.meta.dirname, '../..');

/** Each system writes the path of a file of the application in another way. */
const simplify = (path: string) =>
  path
    .replace(/(@\dx)?\.\w+$/, '')
    .replace(/[^a-z0-9]/gi, '')
    .toLowerCase();
const FILES = globSync('{apps,libs,ui-kit}/*/src/**/*.{gif,jpg,jpeg,png,webp}', { cwd: ROOT }).map(
  (path) => ({ path, name: simplify(path.replace(/^apps\/mobile\//, '')) }),
);

const FITS: Record<string, string> = { stretch: 'fill', center: 'none' };
/** In place of photos and other files that only a phone has. */
const STRIPES = 'repeating-linear-gradient(45deg, #ccc 0 4px, #eee 4px 8px)';

/** Returns a function that draws a photo, a logo and so on. */
export const createImages = (sandboxUrl: string) => {
  const findAddress = (uri: string) => {
    if (/^(https?|data):/.test(uri)) return uri.replace('http://localhost:4000', sandboxUrl);
    const wanted = simplify(decodeURIComponent(uri));
    const file = FILES.find(({ name }) => wanted.endsWith(name));
    return file && `file://${ROOT}/${file.path}`;
  };
  return (props: Props) => {
    const [source] = [props.source, props.src].flat().filter(Boolean) as { uri?: string }[];
    const address = source?.uri && findAddress(source.uri);
    const fit = String(props.contentFit ?? props.resizeMode ?? 'cover');
    const place = { position: 'absolute', inset: 0, width: '100%', height: '100%' };
    const color = toColor(props.tintColor);
    if (!source?.uri) return '';
    if (!address) return `<div style="${toStyle({ ...place, background: STRIPES })}"></div>`;
    const style = color
      ? { background: color, mask: `url(${address}) center / ${fit} no-repeat` }
      : { 'object-fit': FITS[fit] ?? fit, 'border-radius': 'inherit' };
    return color
      ? `<div style="${toStyle({ ...place, ...style })}"></div>`
      : `<img src="${address}" style="${toStyle({ ...place, ...style })}">`;
  };
};
