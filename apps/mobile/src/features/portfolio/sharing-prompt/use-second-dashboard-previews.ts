import { getStorageOrigin } from '@korvane/connections';
import {
  AGGREGATED,
  getDashboard,
  isAggregated,
  useDashboards,
  useGetAggregatedCode,
  useSelectedDashboard,
} from '@korvane/portfolio';
import { useUserCurrencySelector } from '@korvane/settings';
import {
  createGeneratedImagesHooks,
  fetchPreviews,
  getOrder,
  mapUrls,
  type PreviewKind,
} from '@korvane/sharing';
import { useTranslation } from '@korvane/translations';
import { useIsFocused } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { RootState } from '../../../store';
import {
  selectShowSecondSharingDashboard,
  useTrackingSelector,
} from '../../../store/selectors/tracking';
import { IMAGE_GENERATOR_HOST, STATIC_STORAGE_HOST } from '../../../utils/config';

export type Preview = { kind: PreviewKind; uri: string };

const HOSTS = { pictures: IMAGE_GENERATOR_HOST, files: getStorageOrigin(STATIC_STORAGE_HOST) };

/** Returns whether the offer to share is prepared and the aggregated page is open. */
export const useShouldOpenPrompt = () => {
  const isPrepared = useTrackingSelector(selectShowSecondSharingDashboard);
  const isFocused = useIsFocused();
  const [dashboards] = useDashboards({ fetchPolicy: 'cache-only' });
  // Without a selection, the first portfolio is shown.
  const selected = useSelectedDashboard() || (dashboards[0]?.uuid ?? '');
  return isPrepared && isFocused && isAggregated(selected);
};

const useFetchPreviews = () => {
  const store = useStore<RootState>();
  const { language: lang } = useTranslation().i18n;
  const currency = useUserCurrencySelector();
  const getCode = useGetAggregatedCode();
  const isDue = useShouldOpenPrompt();

  const fetch = async () => {
    const uuid = await getCode();
    if (!uuid) return undefined;
    const order = getOrder(getDashboard(store.getState(), AGGREGATED).returns);
    return fetchPreviews(mapUrls({ hosts: HOSTS, order, uuid, lang, currency }));
  };
  return { inputs: [lang, currency, isDue], fetch };
};

/**
 * Returns pictures of the aggregated portfolio. They are fetched once, right before the sheet
 * opens.
 */
export const { useGeneratedImagesList: useOnSecondDashboardPreviews } =
  createGeneratedImagesHooks<Preview>({
    canRefetch: false,
    useFetchAllowed() {
      const isDue = useShouldOpenPrompt();
      return () => isDue;
    },
    useFetchGeneratedImages: useFetchPreviews,
  });
