import { withTimeout } from 'es-toolkit/promise';
import { GIPHY_API_KEY, GIPHY_URL } from '../../../../utils/config';

interface Picture {
  url: string;
  /** Numbers as text. */
  height: string;
  width?: string;
}

export interface Gif {
  id: string;
  images: { fixed_width_downsampled: Picture; original: Pick<Picture, 'url'> };
}

interface Answer {
  data: Gif[];
  pagination: { total_count: number };
}

type Request = { text: string; offset: number; limit: number };

const GIF_SEARCH_TIMEOUT_MS = 20_000;
/** The service refuses longer searches. */
const MAX_SEARCH_LENGTH = 50;

/** Sends a search to the GIF service. */
export const searchGifs = ({ text, offset, limit }: Request): Promise<Answer> => {
  const query = new URLSearchParams({
    api_key: GIPHY_API_KEY,
    q: text.slice(0, MAX_SEARCH_LENGTH),
    offset: String(offset),
    limit: String(limit),
  });
  return withTimeout(async () => {
    const response = await fetch(`${GIPHY_URL}/search?${query}`);
    if (!response.ok) throw new Error(`The GIF search failed with status ${response.status}`);
    return response.json();
  }, GIF_SEARCH_TIMEOUT_MS);
};
