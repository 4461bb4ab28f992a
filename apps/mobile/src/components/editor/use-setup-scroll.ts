import { px2dp } from '@korvane/ui-kit';
import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { useEditorContext } from './editor-context';
import type { Caret } from './payloads';
import { EditorEvent } from './protocol';

/** Space between the line with the caret and the visible edge. */
const MARGIN = px2dp(12);

type ScrollProps = Pick<
  ScrollViewProps,
  'onContentSizeChange' | 'onLayout' | 'onScroll' | 'scrollEventThrottle'
> & { ref: RefObject<ScrollViewInstance | null> };

/**
 * Keeps the line with the caret visible. The props are for the scroll view around the editor;
 * `editorTop` is the distance between the top of its content and the editor.
 */
export const useSetupScroll = (editorTop = 0) => {
  const editor = useEditorContext();
  const ref = useRef<ScrollViewInstance>(null);
  const view = useRef({ caret: null as Caret | null, height: 0, offset: 0 });

  const showCaret = () => {
    const { caret, height, offset } = view.current;
    if (!caret || height === 0) return;
    const top = editorTop + caret.top - MARGIN;
    const bottom = editorTop + caret.bottom + MARGIN;
    const wanted = Math.max(0, Math.min(Math.max(offset, bottom - height), top));
    if (wanted !== offset) ref.current?.scrollTo({ y: wanted, animated: false });
  };
  const follow = useRef(showCaret);
  useEffect(() => {
    follow.current = showCaret;
  });

  useEffect(() => {
    const stops = [
      editor.on(EditorEvent.CARET_CHANGE, (caret) => {
        view.current.caret = caret;
        follow.current();
      }),
      editor.on(EditorEvent.BLUR, () => {
        view.current.caret = null;
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [editor]);

  const scrollProps: ScrollProps = {
    ref,
    scrollEventThrottle: 16,
    onContentSizeChange: () => follow.current(),
    onLayout({ nativeEvent }) {
      view.current.height = nativeEvent.layout.height;
      follow.current();
    },
    onScroll({ nativeEvent }) {
      view.current.offset = nativeEvent.contentOffset.y;
    },
  };
  return scrollProps;
};
