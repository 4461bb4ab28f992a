import { omit } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

const NOWHERE: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

type Options = {
  /** Keeps the first layout that isn't empty. */
  once?: boolean;
  init?: Partial<LayoutRectangle>;
  /** Values that aren't stored, so that the component doesn't render again when they change. */
  ignore?: (keyof LayoutRectangle)[];
};

/**
 * The last layout of a view, the handler for its `onLayout`, and a function that replaces the
 * layout.
 */
export const useLayout = ({ once = false, init, ignore = [] }: Options = {}) => {
  const [layout, setLayout] = useState<LayoutRectangle>({ ...NOWHERE, ...init });

  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { x, y, width, height } = nativeEvent.layout;
    setLayout((stored) => {
      const isKept = once && Boolean(stored.width || stored.height);
      const next = omit(isKept ? stored : { x, y, width, height }, ignore) as LayoutRectangle;
      return isEqual(stored, next) ? stored : next;
    });
  };

  return [layout, handleLayout, setLayout] as const;
};
