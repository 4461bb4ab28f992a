import { useEffect, useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';
import { browserStyle, toElement } from '../../browser';
import type { FillProps } from './fill-props';

const EASE_IN_OUT = 'cubic-bezier(0.78, 0.14, 0.15, 0.86)';

/** Uses a CSS transition, which stays smooth while scripts are running. */
export const Fill = ({ start, percent, duration, isSteady, style }: FillProps) => {
  const ref = useRef<HostInstance>(null);
  const [width, setWidth] = useState(start);

  useEffect(() => {
    // Forces a layout, so that the browser animates from the first width to the second.
    toElement(ref.current)?.getBoundingClientRect();
    setWidth(percent);
  }, [percent]);

  const transition = browserStyle({
    transitionProperty: 'width',
    transitionDuration: `${duration}ms`,
    transitionTimingFunction: isSteady ? 'linear' : EASE_IN_OUT,
  });
  return <View ref={ref} style={[style, { width: `${width}%` }, transition]} />;
};
