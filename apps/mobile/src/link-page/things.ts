import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import GET_ACTIVITY from '@korvane/activities/src/generated/documents/GET_ACTIVITY';
import GET_INSTRUMENT from '@korvane/gql/src/generated/documents/GET_INSTRUMENT_DETAILS_QUERY';
import GET_PORTFOLIOS from '@korvane/gql/src/generated/documents/GET_SHARED_AGGREGATED_DASHBOARD';
import GET_PORTFOLIO from '@korvane/gql/src/generated/documents/GET_SHARED_DASHBOARD';
import { DividendType } from '@korvane/gql/src/generated/enumerations';
import { getFullName } from '@korvane/profile';
import GET_PROFILE from '@korvane/profile/src/generated/documents/GET_PROFILE_DETAILS';
import type { Description, Text } from './preview';
import type { Settings } from './settings';

type Export =
  | 'DashboardStack'
  | 'FeedStack'
  | 'HeadlessApp'
  | 'InstrumentDetailsScreen'
  | 'PostDetailsScreen'
  | 'ProfileScreen'
  | 'SharedPortfolioScreen'
  | 'linkedTexts';

declare global {
  /** The scripts that something needs which is fetched later. The build knows them by its name. */
  const SCRIPTS_OF: Record<Export, string[]>;
}

/** What a link can name. */
interface Thing<Answer, Variables> {
  /** Holds the name that the thing has in its address. */
  path: RegExp;
  /** Of the stack and the screen that show the thing. */
  scripts: [string[], string[]];
  question: TypedDocumentNode<Answer, Variables>;
  getVariables: (name: string, settings: Settings) => NoInfer<Variables>;
  describe: (answer: Answer) => Description | null | undefined;
}

const define = <Answer, Variables extends object>(thing: Thing<Answer, Variables>) =>
  thing as unknown as Thing<unknown, object>;

/** Of somebody whom the reader has blocked, the application decides what is shown. */
const describePerson = (person: Person | null | undefined): Description | undefined =>
  person && !person.blocked
    ? {
        kind: 'person',
        picture: person.avatarThumbnails?.[0]?.url,
        title: getFullName(person),
        subtitle: `@${person.username}`,
        text: [{ insert: person.description ?? '' }],
      }
    : undefined;

type Person = {
  username: string;
  first_name: string;
  last_name: string;
  description: string | null;
  avatarThumbnails: { url: string }[] | null;
  blocked?: object | null;
};

const getPortfolioVariables = (code: string, { currency, locale: lang }: Settings) => ({
  code,
  currency,
  lang,
});

export const THINGS = [
  define({
    path: /^\/activity\/(\w+)\/?$/,
    scripts: [SCRIPTS_OF.FeedStack, SCRIPTS_OF.PostDetailsScreen],
    question: GET_ACTIVITY,
    getVariables: (code, { feedLanguages }) => ({
      code,
      languages: feedLanguages,
      skipTranslated: false,
    }),
    describe: ({ activity }) => {
      const author = describePerson(activity?.profile);
      if (!activity || !author || activity.reported) return undefined;
      return {
        ...author,
        kind: 'post',
        hasHeadline: activity.activity_type !== 'GENERAL_QUESTION',
        text: (activity.description_delta as { ops?: Text } | null)?.ops,
      };
    },
  }),
  define({
    path: /^\/u\/(?!me\/?$)([^/]+)\/?$/,
    scripts: [SCRIPTS_OF.FeedStack, SCRIPTS_OF.ProfileScreen],
    question: GET_PROFILE,
    getVariables: (username) => ({ username }),
    describe: ({ profile }) => describePerson(profile),
  }),
  define({
    path: /^\/database\/([^/]+)\/?$/,
    scripts: [SCRIPTS_OF.DashboardStack, SCRIPTS_OF.InstrumentDetailsScreen],
    question: GET_INSTRUMENT,
    getVariables: (symbol, { currency, locale: lang }) => ({
      currency,
      symbol,
      lang,
      useFallback: false,
      dividend_type: [DividendType.REGULAR, DividendType.FORECASTED],
    }),
    describe: ({ details }) =>
      details && {
        kind: 'instrument',
        picture: details.logo,
        darkPicture: details.logo_dark,
        title: details.short_name || details.name,
        subtitle: details.ticker,
        hasHeadline: true,
      },
  }),
  // A portfolio has ten characters, all of a person's together have eleven.
  define({
    path: /^\/dashboard\/(?!aggregated)(\w{10})\/?$/,
    scripts: [SCRIPTS_OF.DashboardStack, SCRIPTS_OF.SharedPortfolioScreen],
    question: GET_PORTFOLIO,
    getVariables: getPortfolioVariables,
    describe: ({ dashboard }) => describePerson(dashboard?.profile),
  }),
  define({
    path: /^\/dashboard\/(\w{11})\/?$/,
    scripts: [SCRIPTS_OF.DashboardStack, SCRIPTS_OF.SharedPortfolioScreen],
    question: GET_PORTFOLIOS,
    getVariables: getPortfolioVariables,
    describe: ({ dashboard }) => describePerson(dashboard?.profile),
  }),
];
