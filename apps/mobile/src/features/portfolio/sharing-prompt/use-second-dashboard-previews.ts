import { getStorageOrigin } from '@korvane/connections';
import { AGGREGATED, getDashboard, useGetAggregatedCode } from '@korvane/portfolio';
import { useUserCurrencySelector } from '@korvane/settings';
import {
  createGeneratedImagesHooks,
  fetchPreviews,
  getOrder,
  mapUrls,
  type PreviewKind,
} from '@korvane/sharing';
import { useTranslation } from '@korvane/translations';
import { useStore } from 'react-redux';
import type { RootState } from '../../../store';
import { selectShowSecondSharingDashboard } from '../../../store/selectors/tracking';
import { IMAGE_GENERATOR_HOST, STATIC_STORAGE_HOST } from '../../../utils/config';

export type Preview = { kind: PreviewKind; uri: string };

const HOSTS = { pictures: IMAGE_GENERATOR_HOST, files: getStorageOrigin(STATIC_STORAGE_HOST) };

/** Gives a function that tells whether it is time to offer the sharing. */
export const useShouldOpenPrompt = () => {
  const store = useStore<RootState>();
  return () => selectShowSecondSharingDashboard(store.getState());
};

const useFetchPreviews = () => {
  const store = useStore<RootState>();
  const { language: lang } = useTranslation().i18n;
  const currency = useUserCurrencySelector();
  const getCode = useGetAggregatedCode();

  const fetch = async () => {
    const uuid = await getCode();
    if (!uuid) return undefined;
    const order = getOrder(getDashboard(store.getState(), AGGREGATED).returns);
    return fetchPreviews(mapUrls({ hosts: HOSTS, order, uuid, lang, currency }));
  };
  return { inputs: [lang, currency], fetch };
};

/** Pictures of all portfolios as one. They are fetched once, when it is time to offer them. */
export const {
  useGeneratedImagesList: useOnSecondDashboardPreviews,
  useTryGetGeneratedImages: useTryGetOgDashboardPreviews,
} = createGeneratedImagesHooks<Preview>({
  canRefetch: false,
  useFetchAllowed: useShouldOpenPrompt,
  useFetchGeneratedImages: useFetchPreviews,
});
