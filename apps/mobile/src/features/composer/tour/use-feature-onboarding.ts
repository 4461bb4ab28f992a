import { CreateTooltipDocument, GetTooltipsDocument, UpdateTooltipDocument } from '@korvane/gql';
import { useQuery, useQueryClient } from '@korvane/query';
import { noop } from 'es-toolkit/function';

type Options = {
  category: string;
  limit?: number;
  offset?: number;
  skip?: boolean;
  name?: string;
  names?: string[];
  viewed?: boolean;
  categories?: string[];
};

/** The steps of tours that the member has seen on any device, and functions that record them. */
export const useFeatureOnboarding = ({
  category,
  limit = 5,
  offset = 0,
  skip,
  name = '',
  names = [],
  viewed,
  categories = [],
}: Options) => {
  const client = useQueryClient();
  const { data, error, loading } = useQuery(GetTooltipsDocument, {
    variables: { category, limit, offset, name, names, viewed, categories },
    skip,
    fetchPolicy: 'cache-and-network',
    // The cached answer may be older than the steps seen since, so callers wait for the new one.
    notifyOnNetworkStatusChange: true,
  });
  return {
    tooltips: data?.getTooltips?.results ?? [],
    count: data?.getTooltips?.count ?? 0,
    error,
    loading,
    /** Records a step as seen. If that fails, the step may be shown again. */
    async complete(step: string) {
      const payload = { name: step, category, viewed: true };
      await client.mutate(CreateTooltipDocument, { variables: { payload } }).catch(noop);
    },
    async update(step: string) {
      const variables = { name: step, payload: { viewed: true } };
      await client.mutate(UpdateTooltipDocument, { variables }).catch(noop);
    },
  };
};
