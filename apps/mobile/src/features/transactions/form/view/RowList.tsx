import { IS_WEB } from '@korvane/platform';
import { px2dp, RStyleSheet } from '@korvane/ui-kit';
import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type HostInstance,
  Keyboard,
  ScrollView,
  type ScrollViewInstance,
  View,
} from 'react-native';
import type { FormRow } from './use-form-rows';

export type RowListHandle = { scrollTo(key: string | undefined): void };

type Props = { rows: readonly FormRow[]; ref?: Ref<RowListHandle> };

/** The fields of a form under each other. */
export const RowList = ({ rows, ref }: Props) => {
  const list = useRef<ScrollViewInstance>(null);
  const content = useRef<HostInstance>(null);
  const shown = useRef(new Map<string, HostInstance | null>());

  useImperativeHandle(ref, () => {
    const scrollTo = (key: string) => {
      if (!content.current) return;
      shown.current
        .get(key)
        ?.measureLayout(content.current, (_, y) =>
          list.current?.scrollTo({ y: y - px2dp(SPACE), animated: true }),
        );
    };
    // A row that has only just come is measured once it is there.
    return { scrollTo: (key) => key && setTimeout(scrollTo, 0, key) };
  }, []);

  return (
    <ScrollView
      // A browser scrolls by itself to the field that gets the focus, and would take it away again.
      keyboardDismissMode={IS_WEB ? 'none' : 'on-drag'}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
      ref={list}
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

/** Between the edge and the row next to it. */
const SPACE = 16;

/** A browser brings a field into sight with its label and its error. */
const ROOM = { scrollPaddingTop: px2dp(32), scrollPaddingBottom: px2dp(32) } as object;

const styles = RStyleSheet.create({
  rows: { gap: 30, paddingHorizontal: 16, paddingVertical: SPACE },
});
