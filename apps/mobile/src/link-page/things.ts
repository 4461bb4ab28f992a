import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import GET_ACTIVITY from '@korvane/activities/src/generated/documents/GET_ACTIVITY';
import GET_INSTRUMENT from '@korvane/gql/src/generated/documents/GET_INSTRUMENT_DETAILS_QUERY';
import GET_PORTFOLIOS from '@korvane/gql/src/generated/documents/GET_SHARED_AGGREGATED_DASHBOARD';
import GET_PORTFOLIO from '@korvane/gql/src/generated/documents/GET_SHARED_DASHBOARD';
import { DividendType } from '@korvane/gql/src/generated/enumerations';
import GET_PROFILE from '@korvane/profile/src/generated/documents/GET_PROFILE_DETAILS';
import type * as Drawing from './drawing';
import type { Look } from './look';
import type { Preview } from './preview';
import type { Settings } from './settings';

type Export =
  | 'DashboardStack'
  | 'FeedStack'
  | 'InstrumentDetailsScreen'
  | 'PostDetailsScreen'
  | 'ProfileScreen'
  | 'SharedPortfolioScreen'
  | 'deResources'
  | 'frResources'
  | 'itResources'
  | 'linkedTexts'
  | 'loadInParts';

declare global {
  /**
   * The scripts of each lazily loaded module, by the name of its export. The build inserts them.
   */
  const SCRIPTS_OF: Record<Export, string[]>;
}

/** A kind of page that a link can open. */
interface Thing<Answer, Variables> {
  /** Matches the address. Its group is the code or the name of what the page shows. */
  path: RegExp;
  /** The scripts that draw the page: those of its navigator, and those of its screen. */
  scripts: [string[], string[]];
  document: TypedDocumentNode<Answer, Variables>;
  getVariables: (name: string, settings: Settings) => NoInfer<Variables>;
  describe: (drawing: typeof Drawing, answer: Answer, look: Look) => Preview | undefined;
}

const define = <Answer, Variables extends object>(thing: Thing<Answer, Variables>) =>
  thing as unknown as Thing<unknown, object>;

const getPortfolioVariables = (code: string, { currency, locale: lang }: Settings) => ({
  code,
  currency,
  lang,
});

export const THINGS = [
  define({
    path: /^\/activity\/(\w+)\/?$/,
    scripts: [SCRIPTS_OF.FeedStack, SCRIPTS_OF.PostDetailsScreen],
    document: GET_ACTIVITY,
    getVariables: (code, { feedLanguages }) => ({
      code,
      languages: feedLanguages,
      skipTranslated: false,
    }),
    describe: ({ describePost }, { activity }, look) => describePost(activity, look),
  }),
  define({
    path: /^\/u\/(?!me\/?$)([^/]+)\/?$/,
    scripts: [SCRIPTS_OF.FeedStack, SCRIPTS_OF.ProfileScreen],
    document: GET_PROFILE,
    getVariables: (username) => ({ username }),
    describe: ({ createCounts, describePerson }, { profile }, look) =>
      describePerson(profile, createCounts(profile, look)),
  }),
  define({
    path: /^\/database\/([^/]+)\/?$/,
    scripts: [SCRIPTS_OF.DashboardStack, SCRIPTS_OF.InstrumentDetailsScreen],
    document: GET_INSTRUMENT,
    getVariables: (symbol, { currency, locale: lang }) => ({
      currency,
      symbol,
      lang,
      useFallback: false,
      dividend_type: [DividendType.REGULAR, DividendType.FORECASTED],
    }),
    describe: ({ describeInstrument }, { details }, look) => describeInstrument(details, look),
  }),
  // The code of one portfolio has ten characters. That of all portfolios of a person has eleven.
  define({
    path: /^\/dashboard\/(?!aggregated)(\w{10})\/?$/,
    scripts: [SCRIPTS_OF.DashboardStack, SCRIPTS_OF.SharedPortfolioScreen],
    document: GET_PORTFOLIO,
    getVariables: getPortfolioVariables,
    describe: ({ describePerson }, { dashboard }) => describePerson(dashboard?.profile),
  }),
  define({
    path: /^\/dashboard\/(\w{11})\/?$/,
    scripts: [SCRIPTS_OF.DashboardStack, SCRIPTS_OF.SharedPortfolioScreen],
    document: GET_PORTFOLIOS,
    getVariables: getPortfolioVariables,
    describe: ({ describePerson }, { dashboard }) => describePerson(dashboard?.profile),
  }),
];
