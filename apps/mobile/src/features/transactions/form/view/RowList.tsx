import { IS_WEB } from '@korvane/platform';
import { browserStyle, px2dp, RStyleSheet } from '@korvane/ui-kit';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type HostInstance, ScrollView, type ScrollViewInstance, View } from 'react-native';
import type { FormRow } from './use-form-rows';

export type RowListHandle = {
  /** Scrolls a row to the top. */
  scrollTo(key: string | undefined): void;
  /** Scrolls as little as needed to make a row visible. */
  reveal(key: string): void;
};

type Props = {
  rows: readonly FormRow[];
  /** Called when the height of the list changes. */
  onResize: () => void;
  ref?: Ref<RowListHandle>;
};

/** The scrollable list of the form's fields. */
export const RowList = ({ rows, onResize, ref }: Props) => {
  const list = useRef<ScrollViewInstance>(null);
  const content = useRef<HostInstance>(null);
  const shown = useRef(new Map<string, HostInstance | null>());
  /** The visible part of the content. */
  const sight = useRef({ top: 0, height: 0 });

  useImperativeHandle(ref, () => {
    type Choose = (top: number, bottom: number) => number;
    const scroll = (key: string, choose: Choose) => {
      const row = shown.current.get(key);
      if (!content.current || !row) return;
      row.measureLayout(content.current, (_, y, __, height) => {
        const space = px2dp(SPACE);
        const top = choose(y - space, y + height + space);
        sight.current.top = top;
        // Called even if nothing has to move, because it stops a running animation.
        list.current?.scrollTo({ y: top, animated: true });
      });
    };
    // Waits until a new row has its layout.
    const scrollSoon = (key: string | undefined, choose: Choose) =>
      void (key && setTimeout(scroll, 0, key, choose));
    return {
      scrollTo: (key) => scrollSoon(key, (top) => top),
      reveal: (key) =>
        scrollSoon(key, (top, bottom) => {
          const { top: current, height } = sight.current;
          return Math.min(top, Math.max(current, bottom - height));
        }),
    };
  }, []);

  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => {
        sight.current.height = nativeEvent.layout.height;
        onResize();
      }}
      onScroll={({ nativeEvent }) => {
        sight.current.top = nativeEvent.contentOffset.y;
      }}
      ref={list}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      style={IS_WEB && ROOM}
    >
      <View ref={content} style={styles.rows}>
        {rows.map(({ key, content: field }) => (
          <View key={key} ref={(row) => void shown.current.set(key, row)}>
            {field}
          </View>
        ))}
      </View>
    </ScrollView>
  );
};

/** The space between a row and the edge of the list. */
const SPACE = 16;

/** Makes browsers scroll a focused field into view together with its label and error. */
const ROOM = browserStyle({ scrollPaddingTop: px2dp(32), scrollPaddingBottom: px2dp(32) });

const styles = RStyleSheet.create({
  rows: { gap: 30, paddingHorizontal: 16, paddingVertical: SPACE },
});
