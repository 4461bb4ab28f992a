import type { Platform } from '../device/host.ts';
import type { Props } from '../device/renderer.ts';

/** React Native passes colours as numbers, with the opacity first. */
export const toColor = (value: unknown): string | undefined => {
  if (typeof value !== 'number') return typeof value === 'string' ? value : undefined;
  const [opacity = 0, ...parts] = [24, 16, 8, 0].map((shift) => (value >>> shift) & 255);
  return `rgb(${parts.join(' ')} / ${opacity / 255})`;
};

const toLength = (value: unknown) => (typeof value === 'number' ? `${value}px` : String(value));

const toStep = ([name, value]: [string, unknown]) => {
  const values = Array.isArray(value) ? value : [value];
  if (name === 'matrix') return `matrix3d(${values})`;
  if (name.startsWith('translate') || name === 'perspective')
    return `${name}(${values.map(toLength)})`;
  return `${name}(${values})`;
};
export const toTransform = (transform: unknown) =>
  Array.isArray(transform)
    ? transform.flatMap((step: object) => Object.entries(step).map(toStep)).join(' ')
    : undefined;

const CORNERS = {
  TopLeft: 'TopStart',
  TopRight: 'TopEnd',
  BottomRight: 'BottomEnd',
  BottomLeft: 'BottomStart',
};
const readCorners = (props: Props) =>
  Object.entries(CORNERS)
    .map(
      ([left, start]) =>
        props[`border${left}Radius`] ?? props[`border${start}Radius`] ?? props.borderRadius ?? 0,
    )
    .map(toLength)
    .join(' ');

const EDGES = { Top: 'Top', Right: 'End', Bottom: 'Bottom', Left: 'Start' };
const readBorders = (props: Props) =>
  Object.entries(EDGES).map(([edge, other]): [string, string] => {
    const read = (end: string) =>
      props[`border${edge}${end}`] ?? props[`border${other}${end}`] ?? props[`border${end}`];
    const color = toColor(read('Color')) ?? 'black';
    return [
      `border-${edge.toLowerCase()}`,
      `${toLength(read('Width') ?? 0)} ${props.borderStyle ?? 'solid'} ${color}`,
    ];
  });

interface Shadow {
  offsetX?: number;
  offsetY?: number;
  blurRadius?: number;
  spreadDistance?: number;
  color?: unknown;
  inset?: boolean;
}
const readShadows = ({ boxShadow, elevation, ...props }: Props, platform: Platform) => {
  const shadows = (Array.isArray(boxShadow) ? boxShadow : []) as Shadow[];
  const list = shadows.map(
    ({ offsetX = 0, offsetY = 0, blurRadius = 0, spreadDistance = 0, color, inset }) =>
      [
        inset ? 'inset' : '',
        ...[offsetX, offsetY, blurRadius, spreadDistance].map(toLength),
        toColor(color) ?? 'black',
      ].join(' '),
  );
  if (platform === 'android' && elevation)
    list.push(`0 ${Number(elevation) / 2}px ${elevation}px rgb(0 0 0 / 0.24)`);
  if (platform === 'ios' && props.shadowOpacity) {
    const { width = 0, height = 0 } = (props.shadowOffset ?? {}) as {
      width?: number;
      height?: number;
    };
    const color = toColor(props.shadowColor) ?? 'black';
    list.push(
      `${width}px ${height}px ${Number(props.shadowRadius ?? 3) * 1.5}px rgb(from ${color} r g b / ${props.shadowOpacity})`,
    );
  }
  return list.join(', ') || undefined;
};

type Css = Record<string, unknown>;

/** What a view looks like, without its place and its content. */
export const readLook = (props: Props, platform: Platform): Css => ({
  'background-color': toColor(props.backgroundColor),
  'border-radius': readCorners(props),
  'box-shadow': readShadows(props, platform),
  opacity: props.opacity,
  transform: toTransform(props.transform),
  'transform-origin': Array.isArray(props.transformOrigin)
    ? props.transformOrigin.map(toLength).join(' ')
    : undefined,
  'z-index': props.zIndex ?? 0,
  ...Object.fromEntries(readBorders(props)),
});

export const toStyle = (css: Css) =>
  Object.entries(css)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}:${value}`)
    .join(';');
