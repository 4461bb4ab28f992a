import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import { type ComponentType, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { KEEP_FOCUS } from '../../ui-kit/keep-focus';
import { BouncedSearch, type BouncedSearchProps } from './BouncedSearch';
import { FoldingTitle } from './FoldingTitle';

type Props = Pick<
  BouncedSearchProps,
  | 'autoFocus'
  | 'cancelable'
  | 'defaultValue'
  | 'onCancel'
  | 'onChange'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'search'
  | 'submitBehavior'
  | 'testID'
> & {
  title?: string;
  /** In the place of the title. */
  TitleComponent?: ComponentType;
  /** The button that leaves the field is there only while it is needed. */
  cancelOnFocused?: boolean;
  /** Until somebody searches, `content` stands in the place of the results. */
  hideResults?: boolean;
  content?: ReactNode;
  /** Names the place in reports; without it there are none. */
  source?: string;
  /** The results. */
  children?: ReactNode;
};

const { SEARCH_STARTED, SEARCH_CANCELLED } = Analytics.EVENTS;

/** A search field under a title, which makes room for the results while somebody types. */
export const SearchWithTitle = ({
  title,
  TitleComponent,
  cancelable = false,
  cancelOnFocused = false,
  hideResults = false,
  content,
  source,
  children,
  ...field
}: Props) => {
  const [isFocused, setFocused] = useState(false);
  const isSearching = isFocused || Boolean(field.defaultValue);
  const areResultsShown = isSearching || !hideResults;
  const isCancelShown =
    cancelable && (hideResults ? areResultsShown : isFocused || !cancelOnFocused);

  const start = () => {
    setFocused(true);
    if (source) Analytics.log(SEARCH_STARTED, { source });
  };
  const end = (term: string) => {
    setFocused(false);
    if (source) Analytics.log(SEARCH_CANCELLED, { source, term });
  };

  const hero = TitleComponent ? (
    <TitleComponent />
  ) : (
    title && (
      <Typography.Headline role="heading" size="hero">
        {title}
      </Typography.Headline>
    )
  );
  return (
    <View style={styles.page}>
      {hero && (
        <FoldingTitle isShown={!isSearching}>
          <View style={styles.title}>{hero}</View>
        </FoldingTitle>
      )}
      <View style={styles.field}>
        <BouncedSearch
          {...field}
          animatable
          cancelable={isCancelShown}
          classes={{ container: styles.wide }}
          clearable
          isCancelFocusable={hideResults || !cancelOnFocused}
          name="search"
          onCancel={() => {
            if (hideResults) end(field.search ?? '');
            field.onCancel?.();
          }}
          onFocus={start}
          onLeave={(text) => {
            // Where they would be hidden, the results stay until the button is pressed.
            if (!hideResults || !isCancelShown) end(text);
          }}
        />
      </View>
      {areResultsShown && (
        // A press on a result would take the focus first, and move the result from under the mouse.
        <View {...KEEP_FOCUS} style={styles.page}>
          {children}
        </View>
      )}
      {content && <View style={areResultsShown ? styles.folded : styles.page}>{content}</View>}
    </View>
  );
};

const styles = RStyleSheet.create({
  page: { flex: 1 },
  title: { paddingHorizontal: 16, paddingBottom: 14 },
  // The frame of the focus needs room above the field.
  field: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 16, paddingTop: 2 },
  wide: { flex: 1, width: 'auto' },
  folded: { height: 0, overflow: 'hidden' },
});
