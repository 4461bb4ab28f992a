import { type Box, isBoxless, isCutting, isField, isPicture, isText } from '../layout/box.ts';
import { FONT_FILES } from '../layout/fonts.ts';
import type { Run } from '../layout/lines.ts';
import { readFieldText } from '../layout/runs.ts';
import type { Frame } from '../layout/yoga.ts';
import type { Display } from '../phone/display.ts';
import { readLook, toColor, toStyle } from './css.ts';
import { createImages } from './images.ts';
import { drawVectors } from './vectors.ts';

const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };
const escapeHtml = (text: unknown) =>
  String(text).replace(/[&<"]/g, (letter) => ESCAPES[letter] ?? '');

const place = ({ x, y, width, height }: Frame) => ({
  position: 'absolute',
  left: `${x}px`,
  top: `${y}px`,
  width: `${width}px`,
  height: `${height}px`,
});
const fill = { position: 'absolute', inset: 0 };
const element = (css: object, content = '', attributes = '') =>
  `<div style="${escapeHtml(toStyle({ ...css }))}"${attributes}>${content}</div>`;

const isHeader = ({ view }: Box) => view.viewName === 'RNSScreenStackHeaderConfig';

/** Draws what is on the screen as a page for a browser. */
export const createPictures = ({ layout, keyboard }: Display, sandboxUrl: string) => {
  const { platform, screen } = layout;
  const drawImage = createImages(sandboxUrl);

  const drawRun = ({ text, style, attachment }: Run, scale: number, color: unknown) => {
    const css = attachment
      ? { display: 'inline-block', width: `${attachment.width}px` }
      : {
          'font-family': style.fontFamily ?? 'system-ui',
          'font-size': `${style.fontSize * scale}px`,
          'letter-spacing': style.letterSpacing && `${style.letterSpacing}px`,
          'text-decoration': style.textDecorationLine,
          color: toColor(color ?? style.color) ?? 'black',
        };
    return `<span style="${escapeHtml(toStyle(css))}">${escapeHtml(text)}</span>`;
  };
  const drawLines = (box: Box, change = (text: string) => text, color?: unknown) => {
    const content = box.yoga.readContent();
    const { lines, scale, height } = layout.readLines(box);
    // One line is in the middle of a field.
    const top = isField(box.view) && !box.props.multiline ? (content.height - height) / 2 : 0;
    return lines
      .map(({ runs, ...line }) =>
        element(
          {
            ...place({ ...content, y: content.y + top + line.y, height: line.height }),
            'line-height': `${line.height}px`,
            'text-align': box.props.textAlign,
            'white-space': 'pre',
            'font-size': 0,
          },
          runs.map((run) => drawRun({ ...run, text: change(run.text) }, scale, color)).join(''),
        ),
      )
      .join('');
  };
  const drawField = (box: Box) => {
    const { placeholder, placeholderTextColor, secureTextEntry } = box.props;
    const text = readFieldText(box);
    if (!text)
      return placeholder ? drawLines(box, undefined, placeholderTextColor ?? 0xff999999) : '';
    return drawLines(box, secureTextEntry ? (part) => '•'.repeat(part.length) : undefined);
  };

  const drawGradient = ({ props, frame }: Box) => {
    const colors = props.colors as number[];
    const places = props.locations as number[] | undefined;
    const [[x1, y1], [x2, y2]] = [
      props.startPoint ?? [0.5, 0],
      props.endPoint ?? [0.5, 1],
    ] as number[][] as [[number, number], [number, number]];
    const angle = Math.atan2((y2 - y1) * frame.height, (x2 - x1) * frame.width) + Math.PI / 2;
    const stops = colors.map(
      (color, at) => `${toColor(color)} ${places ? `${(places[at] ?? 0) * 100}%` : ''}`,
    );
    return element({
      ...fill,
      'border-radius': 'inherit',
      background: `linear-gradient(${angle}rad, ${stops})`,
    });
  };
  const drawSwitch = ({ props }: Box) => {
    const isOn = Boolean(props.value ?? props.on);
    const color = toColor(isOn ? (props.onTintColor ?? props.trackTintColor) : props.tintColor);
    const thumb = element({
      position: 'absolute',
      width: '27px',
      height: '27px',
      top: '2px',
      [isOn ? 'right' : 'left']: '2px',
      'border-radius': '50%',
      background: 'white',
    });
    return element({ ...fill, 'border-radius': '16px', background: color ?? '#ccc' }, thumb);
  };
  /** The bar also covers the status bar. */
  const drawHeader = ({ props, parent, frame, children }: Box) => {
    const top = parent && layout.isSheet(parent) ? 0 : screen.insets.top;
    const bar = element({ ...fill, top: `${-top}px`, background: toColor(props.backgroundColor) });
    if (!props.title || children.some((child) => child.props.type === 'center')) return bar;
    const css = {
      ...fill,
      color: toColor(props.titleColor),
      'font-family': props.titleFontFamily,
      'line-height': `${frame.height}px`,
      'text-align': 'center',
    };
    return bar + element(css, escapeHtml(props.title));
  };
  const drawPage = ({ props }: Box) => {
    const { html } = props.newSource as { html?: string };
    const bridge = '<head><script>window.ReactNativeWebView = { postMessage() {} }</script>';
    return html
      ? `<iframe style="border:0;width:100%;height:100%" srcdoc="${escapeHtml(html.replace('<head>', bridge))}"></iframe>`
      : '';
  };
  const drawContent = (box: Box): string => {
    const { viewName } = box.view;
    if (isText(box.view)) return drawLines(box);
    if (isField(box.view)) return drawField(box);
    if (isPicture(box.view)) return drawVectors(box);
    if (/ImageView$|ExpoImage/.test(viewName)) return drawImage(box.props);
    if (viewName.includes('LinearGradient')) return drawGradient(box);
    if (viewName.endsWith('Switch')) return drawSwitch(box);
    if (viewName === 'RNCWebView') return drawPage(box);
    return isHeader(box) ? drawHeader(box) : '';
  };

  const drawAll = (boxes: Box[], layers: Box[]): string =>
    boxes
      .map((box) => {
        if (box.isLayer && !layers.includes(box)) {
          layers.push(box);
          return '';
        }
        const children = drawAll(layout.listShown(box), layers);
        if (isBoxless(box)) return children;
        const { x, y } = box.offset;
        const css = {
          'box-sizing': 'border-box',
          ...place(box.frame),
          ...readLook(box.props, platform),
          overflow: isCutting(box) ? 'hidden' : undefined,
        };
        const moved =
          x || y
            ? element({ ...fill, transform: `translate(${-x}px, ${-y}px)` }, children)
            : children;
        return element(
          css,
          drawContent(box) + moved,
          ` data-id="${escapeHtml(box.props.testID ?? '')}"`,
        );
      })
      .join('');

  return () => {
    const layers: Box[] = [];
    let body = drawAll(layout.readRoots(), layers);
    // Grows meanwhile, because a modal can contain others.
    for (const layer of layers)
      body += element({ ...fill, 'z-index': 1 }, drawAll([layer], layers));
    const fonts = Array.from(
      FONT_FILES,
      ([name, file]) => `@font-face { font-family: ${name}; src: url(file://${file}) }`,
    );
    const keys = keyboard.isOpen()
      ? element({ ...fill, top: `${keyboard.readTop()}px`, 'z-index': 2, background: '#cdd0d6' })
      : '';
    // Without the same colour scheme around it, the editor's page would have a background.
    return `<!doctype html><meta charset="utf-8"><style>${fonts.join('')} :root { color-scheme: light dark } body { margin: 0; background: white }</style>${body}${keys}`;
  };
};
