import type { ViewNode } from '../device/renderer.ts';
import { type Box, isText } from './box.ts';
import { measureRuns, type Paragraph, type Run, type TextStyle } from './lines.ts';
import type { Frame } from './yoga.ts';

const STANDARD: TextStyle = { fontSize: 14 };
const CASES: Record<string, (text: string) => string> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalize: (text) => text.replace(/(?<!\S)\S/g, (letter) => letter.toUpperCase()),
};

/** Returns the parts of a text with their styles. `attach` lays out a view within the text. */
export const readRuns = (box: Box, attach: (view: ViewNode) => Frame): Run[] => {
  const read = (view: ViewNode, style: TextStyle): Run[] =>
    view.children.flatMap((child) => {
      const { tag, viewName, props } = child;
      if (viewName === 'RCTRawText') {
        const text = String(props.text ?? '');
        return { tag, style, text: CASES[String(style.textTransform)]?.(text) ?? text };
      }
      if (viewName === 'RCTVirtualText' || isText(child))
        return read(child, { ...style, ...props });
      return { tag, style, text: '', attachment: attach(child) };
    });
  return read(box.view, { ...STANDARD, ...box.props });
};

/** Returns the text that React has rendered inside a field. */
export const readInside = ({ children }: ViewNode): string =>
  children.map((child) => `${child.props.text ?? ''}${readInside(child)}`).join('');

/** Returns what is written in a field. */
export const readFieldText = ({ view, props, typed }: Box) =>
  String(typed ?? (readInside(view) || props.text) ?? '');

/** Returns the text of a field, or its placeholder. */
export const readFieldRuns = (box: Box): Run[] => {
  const { tag, props } = box;
  const text = readFieldText(box) || String(props.placeholder || 'I');
  return [{ tag, style: { ...STANDARD, ...props }, text }];
};

const SHIFTS: Record<string, number> = { center: 0.5, right: 1 };

/** Returns the place of a part of a text, or of its last line if it has several. */
export const findRun = (box: Box, { lines }: Paragraph, tag: number): Frame | undefined => {
  const { x: left, y: top, width: room } = box.yoga.readContent();
  for (const line of lines.toReversed()) {
    const index = line.runs.findIndex((run) => run.tag === tag);
    const found = line.runs[index];
    if (!found) continue;
    const start = left + (room - line.width) * (SHIFTS[String(box.props.textAlign)] ?? 0);
    const x = start + measureRuns(line.runs.slice(0, index));
    const { width, height } = found.attachment ?? {
      width: measureRuns([found]),
      height: line.height,
    };
    return { x, y: top + line.y + line.height - height, width, height };
  }
  return undefined;
};
