import type { Props, ViewNode } from '../device/renderer.ts';
import type { Box } from '../layout/box.ts';
import { toColor, toTransform } from './css.ts';

/** The element of SVG for each view, and the properties with its own measures. */
const ELEMENTS: Record<string, [name: string, ...measures: string[]]> = {
  RNSVGCircle: ['circle', 'cx', 'cy', 'r'],
  RNSVGEllipse: ['ellipse', 'cx', 'cy', 'rx', 'ry'],
  RNSVGGroup: ['g'],
  RNSVGLine: ['line', 'x1', 'y1', 'x2', 'y2'],
  RNSVGPath: ['path', 'd'],
  RNSVGRect: ['rect', 'x', 'y', 'width', 'height', 'rx', 'ry'],
};

/** React Native passes these as numbers. */
const CAPS = ['butt', 'round', 'square'];
const JOINS = ['miter', 'round', 'bevel'];

interface Brush {
  type: number;
  payload?: unknown;
}
const CURRENT_COLOR = 2;
const readPaint = (props: Props, name: string) => {
  // Other values are only defaults, and don't replace those of the group around the shape.
  if (!(props.propList as string[] | undefined)?.includes(name)) return undefined;
  const brush = props[name] as Brush | undefined;
  if (!brush) return 'none';
  return brush.type === CURRENT_COLOR ? 'currentColor' : toColor(brush.payload ?? brush);
};

const write = (attributes: Props) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

/** Draws a picture that consists of lines and areas. */
export const drawVectors = ({ view, props, frame }: Box) => {
  const drawShape = ({ viewName, props: shape, children }: ViewNode): string => {
    const [element, ...measures] = ELEMENTS[viewName] ?? [];
    if (!element) throw new Error(`${viewName} can't be drawn yet. Add it to ELEMENTS.`);
    const { matrix, transform } = shape;
    const attributes = {
      ...Object.fromEntries(measures.map((name) => [name, shape[name]])),
      fill: readPaint(shape, 'fill'),
      stroke: readPaint(shape, 'stroke'),
      opacity: shape.opacity,
      'fill-opacity': shape.fillOpacity,
      'fill-rule': shape.fillRule === 0 ? 'evenodd' : undefined,
      'stroke-dasharray': shape.strokeDasharray,
      'stroke-dashoffset': shape.strokeDashoffset,
      'stroke-linecap': CAPS[Number(shape.strokeLinecap)],
      'stroke-linejoin': JOINS[Number(shape.strokeLinejoin)],
      'stroke-opacity': shape.strokeOpacity,
      'stroke-width': shape.strokeWidth,
      transform: Array.isArray(matrix) ? `matrix(${matrix})` : undefined,
      style: transform && !matrix ? `transform:${toTransform(transform)}` : undefined,
    };
    const content = children.map(drawShape).join('');
    return `<${element}${write(attributes)}>${content}</${element}>`;
  };
  const { minX = 0, minY = 0, vbWidth, vbHeight, align, meetOrSlice } = props;
  const attributes = {
    ...{ width: frame.width, height: frame.height },
    viewBox: vbWidth ? [minX, minY, vbWidth, vbHeight].join(' ') : undefined,
    preserveAspectRatio: align ? `${align} ${meetOrSlice === 1 ? 'slice' : 'meet'}` : undefined,
    // Otherwise a small one would stand on the baseline of a line of text.
    style: `display:block;color:${toColor(props.tintColor ?? props.color) ?? 'black'}`,
  };
  return `<svg${write(attributes)}>${view.children.map(drawShape).join('')}</svg>`;
};
