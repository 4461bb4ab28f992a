import { type Box, isBoxless, type Point, readFrame } from './box.ts';
import type { Frame, Size } from './yoga.ts';

/** Like those of CSS. */
type Matrix = [number, number, number, number, number, number];

const multiply = (m: Matrix, n: Matrix): Matrix => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];
const apply = (m: Matrix, { x, y }: Point): Point => ({
  x: m[0] * x + m[2] * y + m[4],
  y: m[1] * x + m[3] * y + m[5],
});
const invert = (m: Matrix): Matrix | undefined => {
  const size = m[0] * m[3] - m[1] * m[2];
  if (Math.abs(size) < 1e-9) return undefined;
  const [a, b, c, d] = [m[3] / size, -m[1] / size, -m[2] / size, m[0] / size];
  return [a, b, c, d, -(a * m[4] + c * m[5]), -(b * m[4] + d * m[5])];
};

const move = (x: number, y: number): Matrix => [1, 0, 0, 1, x, y];
const stretch = (x: number, y: number): Matrix => [x, 0, 0, y, 0, 0];
const turn = (value: string): Matrix => {
  const angle = Number.parseFloat(value) * (value.endsWith('deg') ? Math.PI / 180 : 1);
  return [Math.cos(angle), Math.sin(angle), -Math.sin(angle), Math.cos(angle), 0, 0];
};
const toPoints = (value: unknown, whole: number) =>
  String(value).endsWith('%') ? (Number.parseFloat(`${value}`) / 100) * whole : Number(value) || 0;

const readStep = (name: string, value: unknown, { width, height }: Size): Matrix => {
  const values = Array.isArray(value) ? value : [value];
  if (name === 'translate')
    return move(toPoints(values[0], width), toPoints(values[1] ?? 0, height));
  if (name === 'translateX') return move(toPoints(value, width), 0);
  if (name === 'translateY') return move(0, toPoints(value, height));
  if (name === 'scale') return stretch(Number(value), Number(value));
  if (name === 'scaleX') return stretch(Number(value), 1);
  if (name === 'scaleY') return stretch(1, Number(value));
  if (name === 'rotate' || name === 'rotateZ') return turn(String(value));
  if (name === 'matrix') return [0, 1, 4, 5, 12, 13].map((index) => values[index]) as Matrix;
  // Turned out of the plane.
  return move(0, 0);
};

/** Where the points of a view are in the one around it. */
const readMatrix = ({ frame, props }: Box): Matrix => {
  const place = move(frame.x, frame.y);
  const { transform, transformOrigin } = props;
  if (!Array.isArray(transform) || transform.length === 0) return place;
  const [left, top] = Array.isArray(transformOrigin) ? transformOrigin : ['50%', '50%'];
  const [x, y] = [toPoints(left, frame.width), toPoints(top, frame.height)];
  const steps = transform.flatMap((step: object) => Object.entries(step));
  return [
    move(x, y),
    ...steps.map(([name, value]) => readStep(name, value, frame)),
    move(-x, -y),
  ].reduce(multiply, place);
};

/** Converts a place in the parent into one in the view. A view without a size has none. */
export const toInside = (box: Box, point: Point): Point | undefined => {
  const inverse = invert(readMatrix(box));
  return inverse && apply(inverse, point);
};

/** Returns where the view is in its own coordinates, which `toScreen` converts. */
export const readArea = (box: Box): Frame =>
  isBoxless(box) ? readFrame(box) : { ...box.frame, x: 0, y: 0 };

/** Converts a place in the view into one on the screen. */
export const toScreen = (box: Box, point: Point): Point => {
  const { x, y } = isBoxless(box) ? point : apply(readMatrix(box), point);
  const parent = box.isLayer ? undefined : box.parent;
  return parent ? toScreen(parent, { x: x - parent.offset.x, y: y - parent.offset.y }) : { x, y };
};
