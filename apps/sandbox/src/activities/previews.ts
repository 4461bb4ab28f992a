/*
 * Answers each address with a preview or an error, told apart by __typename. Known pages bring
 * their own title, description and picture, while others fall back to their domain. The answers
 * keep the order and number of the addresses, and a bad address doesn't make the rest fail.
 */
import { drawnImage } from './pictures/pictures.ts';
import type { Picture } from './texts/text.ts';

interface Page {
  description: string;
  picture?: Picture;
  title: string;
}

/** Previews of the addresses in seeded posts. Nothing is fetched. */
const PAGES: Record<string, Page> = {
  'example.com/aktiensplit-einfach-erklaert': {
    description:
      'Aus einer Aktie werden vier, und niemand ist reicher. Warum Firmen es trotzdem tun.',
    picture: 'bars',
    title: 'Der Aktiensplit, einfach erklärt',
  },
  'example.com/costi-e-tempo': {
    description:
      'Un punto percentuale all’anno sembra poco. Dopo trent’anni è un quarto del capitale.',
    picture: 'coins',
    title: 'I costi e il tempo',
  },
  'example.com/dividend-calendar': {
    description:
      'Every payment of the coming months, with the day by which you have to own the share.',
    picture: 'notebook',
    title: 'Dividend calendar',
  },
  'www.youtube.com/watch?v=korvane0001': {
    description:
      'We buy after good years and sell after bad ones. A talk about the price of that habit.',
    picture: 'candles',
    title: 'Why investors earn less than their funds',
  },
  'www.youtube.com/watch?v=korvane0002': {
    description: 'Un échiquier, des grains de riz et beaucoup de patience.',
    picture: 'coins',
    title: 'Les intérêts composés, avec du riz',
  },
};

export function previewLinks(urls: readonly string[], origin: string) {
  return urls.map((url) => previewLink(url, origin));
}

function previewLink(url: string, origin: string) {
  // URL.parse gives null for a text that is no address, where the constructor would throw.
  // Addresses such as mailto: do parse, so the scheme is checked as well.
  const address = URL.parse(url);
  if (!address || !/^https?:$/.test(address.protocol)) {
    const __typename = 'PreviewLinkError';
    return { __typename, error: 'This is no address of a page.', error_code: 400, url };
  }
  const { host, pathname, search } = address;
  const page = PAGES[host + pathname + search];
  const domain = host.replace(/^www\./, '');
  // The length of the address serves as the number of the picture, so the same address gets the
  // same picture each time.
  return {
    __typename: 'PreviewLinkSuccess',
    content_type: 'text/html',
    description: page?.description ?? null,
    domain,
    favicons: [],
    images: page?.picture ? [drawnImage(origin, page.picture, url.length)] : [],
    media_type: domain === 'youtube.com' ? 'video.other' : 'website',
    original_url: url,
    site_name: domain,
    title: page?.title ?? domain,
    url,
    videos: [],
  };
}
