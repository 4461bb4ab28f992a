import type { CSSProperties } from 'react';
import type { GestureResponderEvent, HostInstance } from 'react-native';

type Style = CSSProperties & { animationKeyframes?: Record<string, CSSProperties> };

/** The DOM element of a view, such as the one in its ref. Only for code that runs in browsers. */
export const toElement = <Type extends HTMLElement = HTMLElement>(
  view: HostInstance | GestureResponderEvent['target'] | null | undefined,
) => view as unknown as Type | null;

/** Styles that React Native's types don't know, for a view's `style`. Phones ignore them. */
export const browserStyle = (style: Style): object => style;
