export type Language = 'de' | 'en' | 'fr' | 'it';

/**
 * What somebody wrote. `{US0378331005}` names an instrument by its symbol, `#word` is a hashtag,
 * `@username` another member, `**words**` are bold, lines that begin with `- ` are a list, and an
 * empty line begins a paragraph. Web addresses stand as they are.
 */
export interface WrittenText {
  language: Language;
  text: string;
  /** The text by a translator, in the same form. */
  translations?: Partial<Record<Language, string>>;
}

export interface WrittenComment extends WrittenText {
  replies?: WrittenComment[];
}

export interface WrittenPost extends WrittenText {
  comments?: WrittenComment[];
  kind: 'GENERAL_QUESTION' | 'INVESTMENT_DECISION' | 'OPINION' | 'PORTFOLIO_FEEDBACK';
  /** What is drawn for it, in this order. */
  pictures?: Picture[];
  /** Instruments of a poll, by their symbols; only of an investment decision. */
  poll?: string[];
}

export type Picture = 'bars' | 'candles' | 'city' | 'coins' | 'desk' | 'landscape' | 'notebook';
