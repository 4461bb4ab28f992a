import { useEffect, useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';
import type { FillProps } from './fill-props';

const SOFT = 'cubic-bezier(0.78, 0.14, 0.15, 0.86)';

/** The browser moves it, whatever the application is busy with. */
export const Fill = ({ start, percent, duration, isSteady, style }: FillProps) => {
  const ref = useRef<HostInstance>(null);
  const [width, setWidth] = useState(start);

  useEffect(() => {
    // Without this the browser would see the last of both widths only.
    (ref.current as unknown as HTMLElement).getBoundingClientRect();
    setWidth(percent);
  }, [percent]);

  const transition: object = {
    transitionProperty: 'width',
    transitionDuration: `${duration}ms`,
    transitionTimingFunction: isSteady ? 'linear' : SOFT,
  };
  return <View ref={ref} style={[style, { width: `${width}%` }, transition]} />;
};
