import type { Props } from '../device/renderer.ts';
import type { Choice, Length, YogaNode } from './yoga.ts';

type Apply = (node: YogaNode, value: unknown) => void;

const choice =
  (property: Choice): Apply =>
  (node, value) =>
    node.setChoice(property, value as string | undefined);
const number =
  (property: string): Apply =>
  (node, value) =>
    node.setNumber(property, value as number | undefined);
const length =
  (property: string, part?: string, standard?: Length): Apply =>
  (node, value) =>
    node.setLength(property, (value as Length) ?? standard, part);

/** The last part of a property such as `marginTop`, and the edges to which it belongs. */
const EDGES = {
  '': 'all',
  Horizontal: 'horizontal',
  Inline: 'horizontal',
  Vertical: 'vertical',
  Block: 'vertical',
  Left: 'left',
  Right: 'right',
  Top: 'top',
  BlockStart: 'top',
  Bottom: 'bottom',
  BlockEnd: 'bottom',
  Start: 'start',
  InlineStart: 'start',
  End: 'end',
  InlineEnd: 'end',
};
const lengthsAtEdges = Object.entries(EDGES).flatMap(([end, edge]): [string, Apply][] => [
  [`margin${end}`, length('Margin', edge)],
  [`padding${end}`, length('Padding', edge)],
  [`border${end}Width`, length('Border', edge)],
  [`inset${end}`, length('Position', edge)],
  [edge, length('Position', edge)],
]);

/** What each property of a style means for the layout. */
const STYLES: Record<string, Apply> = {
  ...Object.fromEntries(lengthsAtEdges),
  alignContent: choice('AlignContent'),
  alignItems: choice('AlignItems'),
  alignSelf: choice('AlignSelf'),
  boxSizing: choice('BoxSizing'),
  display: choice('Display'),
  flexDirection: choice('FlexDirection'),
  flexWrap: choice('FlexWrap'),
  justifyContent: choice('JustifyContent'),
  overflow: choice('Overflow'),
  position: choice('PositionType'),
  flex: number('Flex'),
  flexGrow: number('FlexGrow'),
  flexShrink: number('FlexShrink'),
  aspectRatio: (node, value) => {
    const [width, height = 1] = String(value ?? '')
      .split('/')
      .map(Number.parseFloat);
    node.setNumber('AspectRatio', (width ?? Number.NaN) / height);
  },
  flexBasis: length('FlexBasis', undefined, 'auto'),
  width: length('Width', undefined, 'auto'),
  height: length('Height', undefined, 'auto'),
  minWidth: length('MinWidth'),
  minHeight: length('MinHeight'),
  maxWidth: length('MaxWidth'),
  maxHeight: length('MaxHeight'),
  gap: length('Gap', 'all gap'),
  rowGap: length('Gap', 'row gap'),
  columnGap: length('Gap', 'column gap'),
};

/** Passes the changes between two styles to the layout engine. Returns whether there were any. */
export const applyStyles = (node: YogaNode, old: Props, next: Props) => {
  let isChanged = false;
  for (const name of new Set([...Object.keys(old), ...Object.keys(next)])) {
    if (old[name] === next[name] || !Object.hasOwn(STYLES, name)) continue;
    STYLES[name]?.(node, next[name]);
    isChanged = true;
  }
  return isChanged;
};
