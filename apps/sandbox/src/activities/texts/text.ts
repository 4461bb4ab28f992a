export type Language = 'de' | 'en' | 'fr' | 'it';

/**
 * The text of a seeded post. `{US0378331005}` mentions an instrument by its symbol, `#word` is a
 * hashtag, `@username` mentions a member, `**words**` are bold, lines that begin with `- ` are a
 * list, and an empty line begins a paragraph. Web addresses are written as they are.
 */
export interface WrittenText {
  language: Language;
  text: string;
  /** Translations, in the same format. */
  translations?: Partial<Record<Language, string>>;
}

export interface WrittenComment extends WrittenText {
  replies?: WrittenComment[];
}

export interface WrittenPost extends WrittenText {
  comments?: WrittenComment[];
  kind: 'GENERAL_QUESTION' | 'INVESTMENT_DECISION' | 'OPINION' | 'PORTFOLIO_FEEDBACK';
  /** The kinds of pictures, in this order. */
  pictures?: Picture[];
  /** The symbols of the instruments in a poll; only for investment decisions. */
  poll?: string[];
}

export type Picture = 'bars' | 'candles' | 'city' | 'coins' | 'desk' | 'landscape' | 'notebook';
