import { getStorageOrigin } from '@korvane/connections';
import { px2dp } from '@korvane/ui-kit';
import { STATIC_STORAGE_HOST } from '../../utils/config';
import { PAGE_CODE } from './page-code';
import type { EditorColors, PageOptions } from './payloads';

interface Look {
  colors?: EditorColors;
  /** The page is as high as its text. Otherwise it fills its view, and the text scrolls in it. */
  autoSize?: boolean;
  /** CSS that is added after that of the page, with or without a `<style>` element. */
  customStyles?: readonly string[];
}

const FONTS = `${getStorageOrigin(STATIC_STORAGE_HOST)}/mobile-fonts/fonts/`;

export const DEFAULT_COLORS: EditorColors = {
  background: 'white',
  color: 'rgb(32, 35, 42)',
  placeholder: 'rgba(0,0,0,0.6)',
  link: 'currentColor',
  scheme: 'light',
};

/** The font files for normal, italic and bold text. */
const FACES = [
  ['Inter-Regular', 400, 'normal'],
  ['Inter-Italic', 400, 'italic'],
  ['Inter-Bold', 700, 'normal'],
  ['Inter-BoldItalic', 700, 'italic'],
] as const;

/** The HTML page of the editor. It loads nothing but its fonts. */
export const createHtml = (options: PageOptions, look: Look = {}, nonce = createNonce()): string =>
  `<!doctype html>
<html translate="no">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; font-src ${FONTS}; script-src 'nonce-${nonce}'; style-src 'unsafe-inline'">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>${createCss(look)}</style>
${(look.customStyles ?? []).map(toElement).join('\n')}
</head>
<body>
<div id="editor"></div>
<script id="options" type="application/json">${toScript(options)}</script>
<script nonce="${nonce}">${PAGE_CODE}</script>
</body>
</html>`;

const toElement = (css: string) => (/^\s*<style>/i.test(css) ? css : `<style>${css}</style>`);

/** Escapes the text, so that it can't close the script element. */
const toScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** Only the script with this nonce runs, even if the text contains other scripts. */
const createNonce = () => Math.random().toString(36).slice(2);

/** The bullets look like those of a published post. */
const createCss = ({ colors = DEFAULT_COLORS, autoSize = false }: Look) => `
${FACES.map(
  ([file, weight, style]) =>
    `@font-face { font-family: Inter; font-weight: ${weight}; font-style: ${style}; src: url(${FONTS}${file}.woff2); font-display: swap }`,
).join('\n')}
:root { ${Object.entries(colors)
  .map(([name, color]) => `--${name}: ${color}`)
  .join('; ')}; color-scheme: var(--scheme); font-size: ${px2dp(1)}px }
* { box-sizing: border-box; -webkit-tap-highlight-color: transparent }
body { margin: 0; overflow: hidden; color: var(--color); background: var(--background); font: 16rem/21.6rem Inter, system-ui, sans-serif; -webkit-text-size-adjust: none }
.ql-container { position: relative }
.ql-editor { ${autoSize ? 'min-height: 21.6rem' : 'height: 100vh; overflow-y: auto'}; outline: none; white-space: break-spaces; overflow-wrap: anywhere; tab-size: 4; caret-color: var(--link) }
.ql-editor.ql-blank::before { content: attr(data-placeholder); position: absolute; color: var(--placeholder); pointer-events: none }
p, ol { margin: 0; padding: 0 }
p, li { unicode-bidi: plaintext }
a, mention { color: var(--link); font-weight: bold; text-decoration: none }
li { position: relative; list-style: none; padding-inline-start: 19rem }
li.ql-indent-1 { padding-inline-start: 34rem }
li > .ql-ui::before { content: ''; position: absolute; top: 8rem; inset-inline-start: 5rem; width: 4rem; height: 4rem; border-radius: 50%; background: var(--color) }
li.ql-indent-1 > .ql-ui::before { inset-inline-start: 20rem; background: none; border: 1px solid var(--color) }
`;
