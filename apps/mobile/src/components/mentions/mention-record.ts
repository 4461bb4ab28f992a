import type { MentionType } from '@korvane/delta';
import type { ReactElement, RefObject } from 'react';

/** What takes the place of a typed word: both are the value of the mention. */
export interface Suggestion {
  id: string;
  name: string;
}

/** A row in a list of suggestions. */
export interface SuggestionOption {
  /** A user name, a hashtag, or an instrument's ticker and symbol. */
  value: string;
  /** Whether a text can name it. */
  isValid: boolean;
  /** By what people find it. */
  names: readonly (string | null | undefined)[];
  row: ReactElement;
}

/** What a text field and its list of suggestions know of each other. */
export interface MentionRecord {
  /** What is being typed: a person, a hashtag or an instrument. */
  type?: MentionType;
  /** In the order of the list. */
  results: readonly SuggestionOption[];
  /** The row that the return key takes: the first, until an arrow key has moved on. */
  choice?: number;
  /** Moves on by so many rows. */
  moveChoice?: (step: number) => void;
  onSuggestionPress?: (suggestion: Suggestion) => void;
}

export type MentionRef = RefObject<MentionRecord>;

/** What the return key puts into the text; nothing while there is no list. */
export const getFirstMentionSuggestion = ({ current }: MentionRef): Suggestion | undefined => {
  const option = current.results[current.choice ?? 0];
  return option?.isValid ? { id: option.value, name: option.value } : undefined;
};
