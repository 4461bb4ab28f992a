import { isMaybeAmount, type MentionType } from '@korvane/delta';
import { createDynamicStyles, px2dp, Touchable } from '@korvane/ui-kit';
import { useEffectEvent, useId, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { FlatList } from '../../controls/FlatList';
import { KEEP_FOCUS } from '../../controls/keep-focus';
import { Layer } from '../../controls/Layer/Layer';
import { useAnnounced } from '../../controls/use-announced';
import { TEST_IDS } from '../../test-ids';
import { TABLET_MAX_WIDTH } from '../../utils/app-constants';
import { ActivityIndicator } from '../ActivityIndicator';
import type { MentionsProps } from './Mentions';
import type { SuggestionOption } from './mention-record';
import { showRow } from './show-row';
import { useSuggestions } from './use-suggestions';

/** On the design screen. */
export const SUGGESTIONS_HEIGHT = 210;
const NO_ROW = -1;

type Props = Omit<MentionsProps, 'isFocus' | 'keyword' | 'type'> & {
  type: MentionType;
  keyword: string;
  keyboardHeight: number;
};

export const MentionSuggestions = ({
  type,
  keyword,
  keyboardHeight,
  mentionRef,
  onSuggestionPress,
  bottomOffset = 0,
  autoSize = false,
  onActiveRow,
  isAnnounced = false,
}: Props) => {
  const styles = useStyles();
  const id = useId();
  const { options, isFetchMore, onEndReached, clear } = useSuggestions(type, keyword);
  const [choice, setChoice] = useState({ options, index: 0 });
  // New results start with the first row selected, or none for what may be an amount of money.
  // Loading more pages keeps the selection.
  const isSame = choice.options[0] === options[0];
  const index = isSame ? choice.index : isMaybeAmount(type, keyword) ? NO_ROW : 0;
  const getRowId = (row: number) => `${id}${row}`;
  const activeRow = options.length > 0 ? getRowId(index) : undefined;

  const choose = ({ value, isValid }: SuggestionOption) => {
    if (isValid) onSuggestionPress({ id: value, name: value });
    else clear();
  };
  const moveChoice = useEffectEvent((step: number) => {
    const from = index === NO_ROW && step < 0 ? 0 : index;
    const next = (from + step + options.length) % options.length;
    setChoice({ options, index: next });
    showRow(getRowId(next));
  });
  const press = useEffectEvent(onSuggestionPress);
  const tellActiveRow = useEffectEvent((row?: string) => onActiveRow?.(row));

  // A layout effect, so that the keys always apply to the visible rows.
  useLayoutEffect(() => {
    Object.assign(mentionRef.current, { results: options, choice: index });
  }, [mentionRef, options, index]);
  useLayoutEffect(() => {
    const record = mentionRef.current;
    record.moveChoice = (step) => moveChoice(step);
    record.onSuggestionPress = (suggestion) => press(suggestion);
    return () => {
      mentionRef.current = { results: [] };
    };
  }, [mentionRef]);
  useLayoutEffect(() => {
    tellActiveRow(activeRow);
    return () => tellActiveRow();
  }, [activeRow]);

  const names = options[index]?.names.filter(Boolean).join(' ');
  useAnnounced(isAnnounced && names ? `${names}, ${index + 1}/${options.length}` : undefined);

  if (options.length === 0) return null;
  const height = px2dp(SUGGESTIONS_HEIGHT);
  return (
    <Layer>
      <View
        {...KEEP_FOCUS}
        style={[
          styles.panel,
          autoSize ? { maxHeight: height } : { height },
          { bottom: bottomOffset + keyboardHeight },
        ]}
      >
        <FlatList
          data={options}
          keyExtractor={({ value }) => value}
          keyboardShouldPersistTaps="always"
          ListFooterComponent={isFetchMore ? <ActivityIndicator active size={20} /> : undefined}
          onEndReached={onEndReached}
          renderItem={({ item, index: row }) => (
            <Touchable
              accessibilityState={{ selected: row === index }}
              focusable={false}
              id={getRowId(row)}
              onPress={() => choose(item)}
              role="option"
              style={[styles.row, row === index && styles.chosen]}
              testID={TEST_IDS.POST_CREATION.MENTION_SUGGESTION_BUTTON}
            >
              {item.row}
            </Touchable>
          )}
          {...LIST}
          showsVerticalScrollIndicator
          testID={TEST_IDS.POST_CREATION.MENTION_SUGGESTION_WRAPPER}
        />
      </View>
    </Layer>
  );
};

/** As a spread object, because the types for phones don't have this role. */
const LIST: object = { role: 'listbox' };

const useStyles = createDynamicStyles(({ palette }) => ({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    maxWidth: TABLET_MAX_WIDTH,
    marginHorizontal: 'auto',
    paddingTop: 10,
    backgroundColor: palette.backgroundBody,
    borderTopWidth: 2,
    borderTopColor: palette.divider,
  },
  row: { paddingVertical: 5, paddingHorizontal: 16 },
  chosen: { backgroundColor: palette.inputBg },
}));
