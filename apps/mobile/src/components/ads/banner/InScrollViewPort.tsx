import { toElement } from '@korvane/ui-kit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { SEEN, type SeenProps } from './seen';

/** Calls `onVisible` when its content has been visible on the screen for long enough. */
export const InScrollViewPort = ({ onVisible, disabled, children }: SeenProps) => {
  const view = useRef<ViewInstance>(null);
  const report = useEffectEvent(() => onVisible());
  useEffect(() => {
    if (disabled) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const observer = new IntersectionObserver(
      (entries) => {
        clearTimeout(timer);
        if (entries.at(-1)?.isIntersecting) timer = setTimeout(report, SEEN.durationMs);
      },
      { threshold: SEEN.part },
    );
    const element = toElement(view.current);
    if (element) observer.observe(element);
    return () => {
      clearTimeout(timer);
      observer.disconnect();
    };
  }, [disabled]);
  return <View ref={view}>{children}</View>;
};
