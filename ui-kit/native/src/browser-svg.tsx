import { Component, createElement, createRef } from 'react';
import { unstable_createElement as createStyled } from 'react-native';

/*
 * Replaces `react-native-svg` in browsers by the browser's own SVG elements. The package would add
 * its own touch handling, filters and transforms to each line of an icon. Move a shape with
 * `transform`, written as in SVG: browsers don't know `translateX`, or `x` on a group.
 */

declare module 'react-native' {
  /** Creates a DOM element that takes React Native's styles. */
  export const unstable_createElement: typeof createElement;
}

type Attributes = Record<string, unknown>;

const shape = (tag: string, create: typeof createElement = createElement) =>
  class extends Component<Attributes> {
    /** Animated components look for the element under this name. */
    elementRef = createRef<SVGElement>();

    /** Called by animations with the changed attributes, and with the same ones as a style. */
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
