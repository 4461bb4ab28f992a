import { browserStyle, RStyleSheet, Typography } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import { type ComponentType, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { KEEP_FOCUS } from '../../controls/keep-focus';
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
  /** Replaces the title. */
  TitleComponent?: ComponentType;
  /** Shows the cancel button only while the field has the focus. */
  cancelOnFocused?: boolean;
  /**
   * Shows `content` instead of the results until the user starts a search, which then always has a
   * cancel button.
   */
  hideResults?: boolean;
  content?: ReactNode;
  /** Where the search takes place, for analytics. Without it, no events are sent. */
  source?: string;
  /** The search results. `close` hides them after a choice if `hideResults` is set. */
  children?: ReactNode | ((close: () => void) => ReactNode);
};

const { SEARCH_STARTED, SEARCH_CANCELLED } = Analytics.EVENTS;

/** A search field below a title. The title is hidden during a search to leave more space. */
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
  const [isStarted, setStarted] = useState(false);
  const isSearching = isStarted || Boolean(field.defaultValue);
  const areResultsShown = isSearching || !hideResults;
  const isCancelShown = hideResults
    ? areResultsShown
    : cancelable && (isStarted || !cancelOnFocused);

  const start = () => {
    setStarted(true);
    if (source) Analytics.log(SEARCH_STARTED, { source });
  };
  const end = (term: string) => {
    setStarted(false);
    if (source) Analytics.log(SEARCH_CANCELLED, { source, term });
  };
  const close = () => end(field.search ?? '');

  const hero = TitleComponent ? (
    <TitleComponent />
  ) : (
    title && (
      <Typography.Headline headingLevel={1} size="hero">
        {title}
      </Typography.Headline>
    )
  );
  return (
    <View {...(hideResults && isStarted && onEscape(close))} style={styles.page}>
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
            if (hideResults) close();
            field.onCancel?.();
          }}
          onFocus={start}
          onLeave={(text) => {
            // Touch screens take the focus away when the user scrolls the results.
            if (!hideResults) end(text);
          }}
        />
      </View>
      {areResultsShown && (
        // Otherwise a press would first take the focus, and the result would move before the click.
        <View {...KEEP_FOCUS} style={styles.page}>
          {typeof children === 'function'
            ? children(() => hideResults && setStarted(false))
            : children}
        </View>
      )}
      {content && (
        <View style={areResultsShown ? [styles.folded, COVERED] : styles.page}>{content}</View>
      )}
    </View>
  );
};

const onEscape = (close: () => void): object => ({
  // In the capture phase, because text fields stop the propagation of key events.
  onKeyDownCapture({ key, target }: KeyboardEvent) {
    if (key !== 'Escape') return;
    // The next Tab then reaches the content.
    (target as HTMLElement).blur();
    close();
  },
});

/** Keeps the focus out of the folded content. */
const COVERED = browserStyle({ visibility: 'hidden' });

const styles = RStyleSheet.create({
  page: { flex: 1 },
  title: { paddingHorizontal: 16, paddingBottom: 14 },
  // Space for the focus outline above the field.
  field: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 16, paddingTop: 2 },
  wide: { flex: 1, width: 'auto' },
  folded: { height: 0, overflow: 'hidden' },
});
