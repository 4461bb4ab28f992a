import { PortfolioImportType } from '@korvane/gql';
import { type QueryClient, type QueryOptions, useQuery } from '@korvane/query';
import { useCountry } from '@korvane/settings';
import { combineFilters, Toast, useFeatureFlag } from '@korvane/utils';
import { GET_PORTFOLIO_IMPORT_OPTION } from './documents';
import { getMappedFeatures, isOpenBanking } from './features';

type Request = {
  queryClient: QueryClient;
  broker: string;
  location?: string;
  type?: PortfolioImportType;
};

/** Loads one provider, for code outside components. */
export const getPortfolioImportOption = async ({
  queryClient,
  broker,
  location,
  type,
}: Request) => {
  const { data } = await queryClient.query(GET_PORTFOLIO_IMPORT_OPTION, {
    fetchPolicy: 'cache-first',
    errorPolicy: 'all',
    variables: { slug: broker, location, type },
  });
  return data;
};

type Options = {
  slug: string;
  type?: PortfolioImportType;
  fetchPolicy?: QueryOptions['fetchPolicy'];
};

/** One provider with its ways of importing, or null while it is loading. */
export const usePortfolioImportOption = ({
  slug,
  type = PortfolioImportType.CREATION,
  fetchPolicy = 'cache-and-network',
}: Options) => {
  const isObDisabled = useFeatureFlag('experiments_ob_disabled');
  const { data } = useQuery(GET_PORTFOLIO_IMPORT_OPTION, {
    errorPolicy: 'all',
    fetchPolicy,
    variables: { location: useCountry(), slug, type },
    onError: () => data?.option || Toast.error(),
  });
  if (!data?.option) return null;
  const features = combineFilters(data.option.features, [
    [isObDisabled, (feature) => !isOpenBanking(feature)],
  ]);
  return { ...data.option, features: getMappedFeatures(features) };
};
