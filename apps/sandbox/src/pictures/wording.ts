const ENGLISH = {
  ahead: 'Ahead of {share} of investors',
  best_asset: 'My best asset',
  community: 'Community',
  community_comparison: 'Me and the community',
  dividends: 'My dividends',
  dividends_top_list: 'My top payers',
  heatmap: 'Return by quarter',
  me: 'Me',
  positions: '{count} positions',
  positions_one: '1 position',
  received_dividends: 'Received dividends',
  relative_return: 'Relative return',
  return_of_year: 'My return',
  since: 'Since {month}',
  time_weighted: 'Time-weighted return',
};

type Wording = typeof ENGLISH;

const WORDINGS: Record<string, Wording> = {
  en: ENGLISH,
  de: {
    ahead: 'Besser als {share} der Anleger',
    best_asset: 'Mein bestes Investment',
    community: 'Community',
    community_comparison: 'Ich und die Community',
    dividends: 'Meine Dividenden',
    dividends_top_list: 'Meine Top-Zahler',
    heatmap: 'Rendite je Quartal',
    me: 'Ich',
    positions: '{count} Positionen',
    positions_one: '1 Position',
    received_dividends: 'Erhaltene Dividenden',
    relative_return: 'Relative Rendite',
    return_of_year: 'Meine Rendite',
    since: 'Seit {month}',
    time_weighted: 'Zeitgewichtete Rendite',
  },
  fr: {
    ahead: 'Devant {share} des investisseurs',
    best_asset: 'Mon meilleur actif',
    community: 'Communauté',
    community_comparison: 'La communauté et moi',
    dividends: 'Mes dividendes',
    dividends_top_list: 'Mes meilleurs payeurs',
    heatmap: 'Rendement par trimestre',
    me: 'Moi',
    positions: '{count} positions',
    positions_one: '1 position',
    received_dividends: 'Dividendes perçus',
    relative_return: 'Rendement relatif',
    return_of_year: 'Mon rendement',
    since: 'Depuis {month}',
    time_weighted: 'Rendement pondéré dans le temps',
  },
  it: {
    ahead: 'Davanti al {share} degli investitori',
    best_asset: 'Il mio titolo migliore',
    community: 'Community',
    community_comparison: 'Io e la community',
    dividends: 'I miei dividendi',
    dividends_top_list: 'I miei dividendi top',
    heatmap: 'Rendimento per trimestre',
    me: 'Io',
    positions: '{count} posizioni',
    positions_one: '1 posizione',
    received_dividends: 'Dividendi ricevuti',
    relative_return: 'Rendimento relativo',
    return_of_year: 'Il mio rendimento',
    since: 'Da {month}',
    time_weighted: 'Rendimento ponderato nel tempo',
  },
};

/** Texts and figures as the application writes them in the same language. */
export interface Writer {
  amount(value: number): string;
  /** The month of a day such as 2023-04-30. */
  month(date: string, style: Intl.DateTimeFormatOptions): string;
  /** A fraction as a percentage with a sign. */
  percent(value: number): string;
  /** A fraction as a percentage without a sign. */
  share(value: number): string;
  /** A short amount without currency. */
  short(value: number): string;
  say(text: keyof Wording, facts?: Record<string, string>): string;
  /** "Since April 2023". */
  since(date: string): string;
}

/** Larger amounts are shortened above bars. */
const LONG = 100_000;

/** Creates the formats for a language. Languages without translation use English. */
export function createWriter(language: string, currency: string): Writer {
  const [code = ''] = language.split(/[-_]/);
  const locale = Object.hasOwn(WORDINGS, code) ? code : 'en';
  const wording = WORDINGS[locale] ?? ENGLISH;
  // Uses a narrow space before signs, because a full one is too wide in large text.
  const write = (value: number, options: Intl.NumberFormatOptions) =>
    new Intl.NumberFormat(locale, { ...options, useGrouping: 'always' })
      .format(value)
      .replace(/\u00a0(?=[%\p{Sc}])/u, '\u202f');
  const month: Writer['month'] = (date, style) =>
    new Intl.DateTimeFormat(locale, { ...style, timeZone: 'UTC' }).format(new Date(date));
  const say: Writer['say'] = (text, facts = {}) =>
    wording[text].replace(/\{(\w+)\}/g, (_, name: string) => facts[name] ?? '');
  return {
    amount: (value) => write(value, { currency, style: 'currency' }),
    month,
    percent: (value) =>
      write(value, { minimumFractionDigits: 2, signDisplay: 'exceptZero', style: 'percent' }),
    share: (value) => write(value, { style: 'percent' }),
    short: (value) =>
      write(value, {
        maximumFractionDigits: value < LONG ? 0 : 1,
        notation: value < LONG ? 'standard' : 'compact',
      }),
    since: (date) => say('since', { month: month(date, { month: 'long', year: 'numeric' }) }),
    say,
  };
}
