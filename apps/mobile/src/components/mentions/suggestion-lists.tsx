import {
  getHashtagMentionValue,
  getInstrumentMentionValue,
  getIsHashtagValid,
  getProfileMentionValue,
  MentionType,
} from '@korvane/delta';
import type { QueryClient } from '@korvane/query';
import {
  searchHashtagSuggestions,
  searchInstrumentsSuggestions,
  searchProfilesSuggestions,
} from '@korvane/search';
import { SecurityCard } from '../Instrument/SecurityCard';
import { ProfileCardView } from '../people/ProfileCardView';
import { Hashtag } from './Hashtag';
import type { SuggestionOption } from './mention-record';

type Variables = { search: string; limit: number; offset?: number };

interface SuggestionPage {
  /** The total number of results on all pages. */
  count: number;
  options: SuggestionOption[];
}

interface SuggestionList {
  /** The number of letters that must be typed before suggestions are loaded. */
  threshold: number;
  load(client: QueryClient, variables: Variables): Promise<SuggestionPage>;
}

type Answer<Row> = { response?: { count: number; results: readonly Row[] } | null };

const createList = <Row,>(
  threshold: number,
  load: (client: QueryClient, variables: Variables) => Promise<Answer<Row>>,
  toOption: (row: Row) => SuggestionOption,
): SuggestionList => ({
  threshold,
  async load(client, variables) {
    const { response } = await load(client, variables);
    return { count: response?.count ?? 0, options: response?.results.map(toOption) ?? [] };
  },
});

export const SUGGESTION_LISTS: Record<MentionType, SuggestionList> = {
  [MentionType.PROFILE]: createList(1, searchProfilesSuggestions, ({ id: _, ...profile }) => ({
    value: getProfileMentionValue(profile),
    isValid: true,
    names: [profile.username, profile.first_name, profile.last_name],
    row: <ProfileCardView {...profile} />,
  })),
  [MentionType.HASHTAG]: createList(0, searchHashtagSuggestions, (hashtag) => ({
    value: getHashtagMentionValue(hashtag),
    isValid: getIsHashtagValid(hashtag.name),
    names: [hashtag.name],
    row: <Hashtag name={hashtag.name} />,
  })),
  [MentionType.SECURITY]: createList(0, searchInstrumentsSuggestions, (instrument) => ({
    value: getInstrumentMentionValue(instrument),
    isValid: true,
    names: [instrument.ticker, instrument.short_name],
    row: <SecurityCard {...instrument} disableNavigate />,
  })),
};
