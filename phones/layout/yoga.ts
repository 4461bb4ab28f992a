import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { PIXELS_PER_POINT } from '../device/screen.ts';

export interface Size {
  width: number;
  height: number;
}
export interface Frame extends Size {
  x: number;
  y: number;
}
/** The limits can be infinite. */
type Measure = (limit: Size) => Size;
/** In points, in percent such as '50%', or 'auto'. */
export type Length = number | string | undefined;

const measurers = new Map<number, Measure>();
const module = new WebAssembly.Module(readFileSync(join(import.meta.dirname, 'yoga.wasm')));
const yoga = new WebAssembly.Instance(module, {
  view: {
    measure(node: number, ...[width, widthMode, height, heightMode, result]: Question) {
      const limit = {
        width: widthMode === FREE ? Infinity : width,
        height: heightMode === FREE ? Infinity : height,
      };
      const size = measurers.get(node)?.(limit) ?? { width: 0, height: 0 };
      new Float32Array((yoga.memory as WebAssembly.Memory).buffer, result).set([
        widthMode === EXACT ? width : Math.min(size.width, limit.width),
        heightMode === EXACT ? height : Math.min(size.height, limit.height),
      ]);
    },
  },
  // Would print an error message before the engine stops.
  wasi_snapshot_preview1: new Proxy({}, { get: () => () => 0 }),
}).exports;

type Question = [number, number, number, number, number];
/** How Yoga limits a length that it asks for. */
const FREE = 0;
const EXACT = 1;

const call = (name: string, ...values: number[]): number =>
  (yoga[name] as (...values: number[]) => number)(...values);
call('_initialize');

/** Reads the values of a type by their names in CSS. */
const list = (type: string) => {
  const values = new Map<string, number>();
  for (let value = 0; ; value += 1) {
    const start = call(`YG${type}ToString`, value);
    const bytes = new Uint8Array((yoga.memory as WebAssembly.Memory).buffer, start);
    const name = String.fromCharCode(...bytes.subarray(0, bytes.indexOf(0)));
    if (name === 'unknown') return values;
    values.set(name.replace('no-wrap', 'nowrap'), value);
  }
};
const ALIGNMENTS = list('Align');
const CHOICES = {
  AlignContent: ALIGNMENTS,
  AlignItems: ALIGNMENTS,
  AlignSelf: ALIGNMENTS,
  BoxSizing: list('BoxSizing'),
  Display: list('Display'),
  FlexDirection: list('FlexDirection'),
  FlexWrap: list('Wrap'),
  JustifyContent: list('Justify'),
  Overflow: list('Overflow'),
  PositionType: list('PositionType'),
};
export type Choice = keyof typeof CHOICES;
/** The parts of a view to which a length can belong. */
const PARTS = new Map([
  ...list('Edge'),
  ...Array.from(list('Gutter'), ([name, value]) => [`${name} gap`, value] as const),
]);

const LEFT_TO_RIGHT = 1;
const ALL_ERRATA = 0x7fffffff;
const config = call('YGConfigNew');
// As React Native does.
call('YGConfigSetErrata', config, ALL_ERRATA);
call('YGConfigSetPointScaleFactor', config, PIXELS_PER_POINT);
const UNCHANGED = call('YGNodeNewWithConfig', config);

/** A view for Yoga, React Native's layout engine. */
export class YogaNode {
  #node = call('YGNodeNewWithConfig', config);

  free() {
    measurers.delete(this.#node);
    call('YGNodeFree', this.#node);
  }

  /** Its size depends on its text, for example. */
  measureWith(measure: Measure) {
    measurers.set(this.#node, measure);
    call('YGNodeMeasureInView', this.#node);
  }
  measureAgain() {
    call('YGNodeMarkDirty', this.#node);
  }

  insertChild(child: YogaNode, index: number) {
    call('YGNodeInsertChild', this.#node, child.#node, index);
  }
  removeChild(child: YogaNode) {
    call('YGNodeRemoveChild', this.#node, child.#node);
  }

  setChoice(property: Choice, name?: string) {
    const value = CHOICES[property].get(name ?? '');
    const standard = () => call(`YGNodeStyleGet${property}`, UNCHANGED);
    call(`YGNodeStyleSet${property}`, this.#node, value ?? standard());
  }
  setNumber(property: string, value = Number.NaN) {
    call(`YGNodeStyleSet${property}`, this.#node, value);
  }
  setLength(property: string, value: Length = Number.NaN, part?: string) {
    const place = part === undefined ? [this.#node] : [this.#node, PARTS.get(part) ?? 0];
    const name = `YGNodeStyleSet${property}`;
    if (value === 'auto') return call(`${name}Auto`, ...place);
    const isPercentage = String(value).endsWith('%');
    return call(name + (isPercentage ? 'Percent' : ''), ...place, Number.parseFloat(`${value}`));
  }

  layOut(size?: Size) {
    const { width, height } = size ?? { width: Number.NaN, height: Number.NaN };
    call('YGNodeCalculateLayout', this.#node, width, height, LEFT_TO_RIGHT);
  }
  /** Whether the layout of this view, or of one in it, was calculated again since the last call. */
  takeNews() {
    const isNew = call('YGNodeGetHasNewLayout', this.#node) !== 0;
    if (isNew) call('YGNodeSetHasNewLayout', this.#node, 0);
    return isNew;
  }
  #read(value: string, edge?: string) {
    const name = `YGNodeLayoutGet${value}`;
    return edge ? call(name, this.#node, PARTS.get(edge) ?? 0) : call(name, this.#node);
  }
  readFrame(): Frame {
    return {
      x: this.#read('Left'),
      y: this.#read('Top'),
      width: this.#read('Width'),
      height: this.#read('Height'),
    };
  }
  /** Where the content is within the borders and the padding. */
  readContent(): Frame {
    const measure = (edge: string) => this.#read('Border', edge) + this.#read('Padding', edge);
    const [x, y] = [measure('left'), measure('top')];
    return {
      x,
      y,
      width: this.#read('Width') - x - measure('right'),
      height: this.#read('Height') - y - measure('bottom'),
    };
  }
}
