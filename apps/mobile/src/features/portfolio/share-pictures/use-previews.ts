import { useGetSharedDashboardCode } from '@korvane/portfolio';
import {
  createGeneratedImagesHooks,
  fetchSharableCards,
  SHARABLE_CARDS_SERVER_ROUTES,
  SharedDashboardSharableCardKind,
} from '@korvane/sharing';
import { useTranslation } from '@korvane/translations';
import { Analytics, EVENTS } from '@korvane/utils';
import type { SharablePicture } from '../../../components/share/pictures/PicturesToShare';
import { useCurrency } from '../../../store/selectors/settings';
import { IMAGE_GENERATOR_HOST } from '../../../utils/config';

type Subject = {
  /** The UUID of a portfolio, or of the aggregated one. */
  uuid: string;
  type: CardType;
};

const KINDS = { dividends: Object.values(SharedDashboardSharableCardKind) };
/** The subject of the pictures. */
export type CardType = keyof typeof KINDS;

/** The query parameters of a picture's address, besides its kind. */
type Query = { uuid: string; lang: string; currency: string };

const getPreviewUrls = (type: CardType, { uuid, ...query }: Query) =>
  KINDS[type].map((kind) => ({
    kind,
    uri:
      IMAGE_GENERATOR_HOST +
      SHARABLE_CARDS_SERVER_ROUTES.DASHBOARD.buildFullRoute({ query: { uuid, kind, ...query } }),
  }));

const useFetchCards = ({ uuid, type }: Subject) => {
  const { language: lang } = useTranslation().i18n;
  const currency = useCurrency();
  const [, getCode] = useGetSharedDashboardCode(uuid);

  const fetch = async () => {
    const code = await getCode({ payload: { covered: false, covered_author: false } });
    const cards = await fetchSharableCards(getPreviewUrls(type, { uuid: code, lang, currency }));
    cards.forEach((_, index) => {
      Analytics.log(EVENTS.SHARING_CARD_CREATED, {
        source: type,
        dashboard_id: uuid,
        sharable_card: `${type}_${index + 1}`,
      });
    });
    return cards;
  };
  return { owner: uuid, inputs: [type, lang, currency], fetch };
};

/** Returns the pictures of a portfolio. They are generated each time the screen opens. */
export const { useGeneratedImagesList: usePreviews } = createGeneratedImagesHooks<
  SharablePicture,
  Subject
>({
  canRefetch: true,
  useFetchGeneratedImages: useFetchCards,
});
