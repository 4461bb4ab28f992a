import type { GetLastAnalysisQuery } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';

export type Analysis = NonNullable<NonNullable<GetLastAnalysisQuery['analysis']>['analysis']>;

type Parts = readonly ({ value: number } & ({ name: string } | { code: string }))[];

const toAmounts = (parts: Parts = []) =>
  parts.map((part) => `${'name' in part ? part.name : part.code} - $${part.value}`);

export const toMark = (title: string, part: { score: number } | Nullish, most = 10) =>
  `${title} ${part?.score ?? ''}/${most}`;

/** What the screens behind the marks say: one line for each reason, below the mark itself. */
export const DETAILS = {
  diversification: ({ allocation }: Partial<Analysis>) => [
    toMark('Diversification status', allocation),
    ...toAmounts(allocation?.assets),
    ...toAmounts(allocation?.sectors),
    ...toAmounts(allocation?.countries),
    ...toAmounts(allocation?.currencies),
  ],
  recommendations: ({ recommendations }: Partial<Analysis>) =>
    (recommendations ?? []).map(({ category, recommendation }) => `${recommendation} ${category}`),
  fees: ({ fees }: Partial<Analysis>) => [toMark('Fees', fees), `${fees?.fee_amount ?? ''}`],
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
