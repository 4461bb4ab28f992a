import type { MentionType } from '@korvane/delta';
import type { ReactElement, RefObject } from 'react';

/** Replaces the typed word. Both fields contain the value of the mention. */
export interface Suggestion {
  id: string;
  name: string;
}

/** A row in a list of suggestions. */
export interface SuggestionOption {
  /** A username, a hashtag, or an instrument's ticker and symbol. */
  value: string;
  /** Whether it can be mentioned. */
  isValid: boolean;
  /** The names by which it can be found. */
  names: readonly (string | null | undefined)[];
  row: ReactElement;
}

/** The state that a text field and its list of suggestions share. */
export interface MentionRecord {
  /** The type of the mention that is being typed. */
  type?: MentionType;
  /** In the order of the list. */
  results: readonly SuggestionOption[];
  /** The index of the selected row, which the return key inserts; -1 for none. */
  choice?: number;
  /** Moves the selection by the given number of rows. */
  moveChoice?: (step: number) => void;
  onSuggestionPress?: (suggestion: Suggestion) => void;
}

export type MentionRef = RefObject<MentionRecord>;

/** The suggestion that the return key inserts; undefined without a selected row. */
export const getFirstMentionSuggestion = ({ current }: MentionRef): Suggestion | undefined => {
  const option = current.results[current.choice ?? 0];
  return option?.isValid ? { id: option.value, name: option.value } : undefined;
};
