import { openShare } from '@korvane/sharing';
import { EVENTS } from '@korvane/utils';

type Params = {
  /** Data URL of the picture; empty while there is none. */
  url: string;
  /** Without the extension. */
  filename: string;
  title: string;
  /** For analytics: the name of the picture, and the screen on which it is shared. */
  sharableCard: string;
  source: string;
  /** Id of the portfolio, if the picture shows a single one. */
  uuid?: string;
};

/** Returns a function that shares a picture. */
export const useShareImage = ({ url, filename, title, sharableCard, source, uuid }: Params) => {
  return () => {
    if (!url) return;
    const payload = { dashboard_id: uuid, sharable_card: sharableCard, source };
    openShare({ url, filename, title, analytics: { event: EVENTS.SHARING_CARD_SHARED, payload } });
  };
};
