import { openShare } from '@korvane/sharing';
import { EVENTS } from '@korvane/utils';

type Params = {
  /** The picture as a data address; empty while there is none. */
  url: string;
  /** Without an ending. */
  filename: string;
  title: string;
  /** Which of its kind it is, and where it is shared, for the analytics. */
  sharableCard: string;
  source: string;
  /** Whose picture it is, where that is a single portfolio. */
  uuid?: string;
};

/** Gives a function that shares one picture. */
export const useShareImage = ({ url, filename, title, sharableCard, source, uuid }: Params) => {
  return () => {
    if (!url) return;
    const payload = { dashboard_id: uuid, sharable_card: sharableCard, source };
    openShare({ url, filename, title, analytics: { event: EVENTS.SHARING_CARD_SHARED, payload } });
  };
};
