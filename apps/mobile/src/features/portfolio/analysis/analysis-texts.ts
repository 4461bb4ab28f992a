import type { GetLastAnalysisQuery } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';

export type Analysis = NonNullable<NonNullable<GetLastAnalysisQuery['analysis']>['analysis']>;

type Parts = readonly ({ value: number } & ({ name: string } | { code: string }))[];

const getName = (part: Parts[number]) => ('name' in part ? part.name : part.code);

export const toMark = (title: string, part: { score: number } | Nullish, most = 10) =>
  `${title} ${part?.score ?? ''}/${most}`;

/**
 * What the screens behind the marks say: one line for each reason, below the mark itself. Who has
 * hidden the portfolio's amounts reads none here.
 */
export const DETAILS = {
  diversification({ allocation }: Partial<Analysis>, covered: boolean) {
    const { assets = [], countries = [], currencies = [], sectors = [] } = allocation ?? {};
    return [
      toMark('Diversification status', allocation),
      ...[assets, sectors, countries, currencies].flatMap((parts: Parts) =>
        parts.map((part) => (covered ? getName(part) : `${getName(part)} - $${part.value}`)),
      ),
    ];
  },
  recommendations: ({ recommendations }: Partial<Analysis>) =>
    (recommendations ?? []).map(({ category, recommendation }) => `${recommendation} ${category}`),
  fees: ({ fees }: Partial<Analysis>, covered: boolean) => [
    toMark('Fees', fees),
    ...(covered ? [] : [`${fees?.fee_amount ?? ''}`]),
  ],
  risks: ({ risk }: Partial<Analysis>) => [
    toMark('Risks', risk),
    ...(risk?.instruments_category ?? []).map(({ count, name }) => `${name} - ${count}`),
  ],
  macroFactors: ({ macro_economic_factors: factors }: Partial<Analysis>) => [
    toMark('Macro Factors', factors),
    ...(factors?.categories ?? []).map(
      ({ category, explanation }) => `${category} - ${explanation}`,
    ),
  ],
};
