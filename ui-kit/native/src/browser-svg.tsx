import { Component, createElement, createRef } from 'react';
import { unstable_createElement as createStyled } from 'react-native';

/*
 * What is drawn with `react-native-svg`, as browsers have it themselves. The package would bring them
 * touches, filters and transforms of its own, and ask each line of an icon for them. So a shape is
 * moved by `transform`, written as in SVG: browsers don't know `translateX`, or the `x` of a group.
 */

declare module 'react-native' {
  /** An element of the page that takes a phone's styles. */
  export const unstable_createElement: typeof createElement;
}

type Attributes = Record<string, unknown>;

const shape = (tag: string, create: typeof createElement = createElement) =>
  class extends Component<Attributes> {
    /** So called, what moves shapes finds it. */
    elementRef = createRef<SVGElement>();

    /** What moves tells its attributes, and the same ones as a style. */
    setNativeProps({ style, ...attributes }: Attributes) {
      for (const [name, value] of Object.entries(attributes)) {
        const attribute = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
        this.elementRef.current?.setAttribute(attribute, String(value));
      }
    }

    override render() {
      return create(tag, { ...this.props, ref: this.elementRef });
    }
  };

export const Svg = shape('svg', createStyled);
export default Svg;

export const Circle = shape('circle');
export const Ellipse = shape('ellipse');
export const G = shape('g');
export const Line = shape('line');
export const Path = shape('path');
export const Polygon = shape('polygon');
export const Polyline = shape('polyline');
export const Rect = shape('rect');
