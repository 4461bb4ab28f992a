/*
 * Serves PNG pictures of shared portfolios, and fixed placeholders for pages without one. Each
 * album becomes one route, and the `kind` in the query selects a picture in it. `sendPicture`
 * checks the query, finds the share, applies its limits, and only then lets the picture draw a
 * shape, which `paint` turns into an image. Refusals are plain text with a status.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { GraphQLError } from 'graphql';
import type { Route } from '../http/router.ts';
import { sendText } from '../http/router.ts';
import { isCurrency } from '../market/exchange-rates.ts';
import { bookFor, type View, viewShare } from '../portfolios/views.ts';
import type { Services } from '../services.ts';
import { paint, type Shape, type Size } from './canvas.ts';
import type { PictureSubject, Range } from './holdings.ts';
import { CARD, LIGHTS, PREVIEW, placeholder } from './look.ts';
import {
  drawHeatMap,
  drawReceivedDividends,
  drawRelativeChart,
  drawRelativeReturn,
} from './previews.ts';
import {
  drawBestAsset,
  drawCommunityComparison,
  drawDividends,
  drawPerformance,
} from './review-cards.ts';
import { drawDividendsChart, drawDividendsTopList } from './share-cards.ts';
import { createWriter, type Writer } from './wording.ts';

interface Picture {
  /** Undefined if there is nothing to show. */
  draw(subject: PictureSubject, writer: Writer, range: Range): Shape | undefined;
  /**
   * Set for pictures that are refused when the share covers its amounts. A new picture that shows
   * amounts needs it, because nothing else in the request checks this.
   */
  hasAmounts?: true;
}

interface Album {
  /** Whether the picture shows a given period. */
  isDated?: true;
  /**
   * By the `kind` in the query.
   */
  pictures: Record<string, Picture>;
  size: Size;
}

/**
 * By path: `/og-dashboard?kind=heatmap` draws the heat map in the size of a preview.
 */
const ALBUMS: Record<string, Album> = {
  '/og-dashboard': {
    pictures: {
      heatmap: { draw: drawHeatMap },
      'received-dividends': { draw: drawReceivedDividends, hasAmounts: true },
      'relative-chart': { draw: drawRelativeChart },
      'relative-return': { draw: drawRelativeReturn },
    },
    size: PREVIEW,
  },
  '/rewind-cards-dashboard': {
    isDated: true,
    pictures: {
      'best-asset': { draw: drawBestAsset },
      'community-comparison': { draw: drawCommunityComparison },
      'dividends-chart': { draw: drawDividends, hasAmounts: true },
      performance: { draw: drawPerformance },
    },
    size: CARD,
  },
  '/sharable-cards-dashboard': {
    pictures: {
      'dividends-chart': { draw: drawDividendsChart, hasAmounts: true },
      'dividends-top-list': { draw: drawDividendsTopList, hasAmounts: true },
    },
    size: CARD,
  },
};

/**
 * The keys become part of the path, such as `/og_placeholders/profile_og.png`. These pictures
 * depend on no portfolio, so they may be cached for a day (86,400 seconds).
 */
const PLACEHOLDERS = {
  activity: LIGHTS.violet,
  dashboard: LIGHTS.blue,
  instrument: LIGHTS.night,
  profile: LIGHTS.green,
  watchlist: LIGHTS.blue,
};

/** Draws shared portfolios as pictures, for chats and stories. */
export const createPictureRoutes = (services: Services): Route[] => [
  ...Object.entries(ALBUMS).map(
    ([path, album]): Route => [
      'GET',
      path,
      (request, response) => sendPicture(album, services, request, response),
    ],
  ),
  ...Object.entries(PLACEHOLDERS).map(
    ([name, light]): Route => [
      'GET',
      `/og_placeholders/${name}_og.png`,
      async (_, response) =>
        sendPng(response, await paint(placeholder(light), PREVIEW), 'max-age=86400'),
    ],
  ),
];

async function sendPicture(
  { isDated, pictures, size }: Album,
  services: Services,
  request: IncomingMessage,
  response: ServerResponse,
) {
  // Leaves only the part from the question mark on, which URLSearchParams accepts. Without a
  // query, the text is empty and the checks below refuse the request.
  const query = new URLSearchParams(request.url?.replace(/^[^?]*/, ''));
  const ask = (name: string) => query.get(name) ?? '';
  const [currency, kind] = [ask('currency'), ask('kind')];
  // Full timestamps are accepted, too: 2024-03-05T10:00:00Z is cut to 2024-03-05.
  const range = { end: ask('endDate').slice(0, 10), start: ask('startDate').slice(0, 10) };
  // A plain lookup would also find inherited members, for example with the kind `constructor`.
  const picture = Object.hasOwn(pictures, kind) ? pictures[kind] : undefined;
  // The period is only checked for dated albums; the others ignore missing or malformed dates.
  if (!picture || !isCurrency(currency) || (isDated && !isRange(range))) {
    return sendText(response, 400, 'There is no such picture.');
  }
  const view = findView(ask('uuid'), services);
  if (!view) {
    return sendText(response, 404, 'This portfolio is not shared.');
  }
  if (view.portfolios.some(({ is_sample }) => is_sample)) {
    return sendText(response, 404, 'The sample portfolio can’t be shared.');
  }
  // Checked before anything is drawn. Pictures without amounts are still available for a covered
  // portfolio.
  if (picture.hasAmounts && view.share?.cover) {
    return sendText(response, 403, 'The amounts of this portfolio are covered.');
  }
  const book = bookFor(view, currency, services);
  const now = services.clock.now().getTime();
  const writer = createWriter(ask('lang'), currency);
  const drawn = picture.draw({ book, currency, now, services, view }, writer, range);
  if (!drawn) {
    return sendText(response, 404, 'The portfolio has nothing for this picture yet.');
  }
  // Not cached, because the portfolio and its share can change. Painting ends before the headers
  // are written, so a failure there doesn't follow a status of 200.
  sendPng(response, await paint(drawn, size), 'no-store');
}

function sendPng(response: ServerResponse, image: Buffer, caching: string) {
  response.writeHead(200, { 'cache-control': caching, 'content-type': 'image/png' }).end(image);
}

/**
 * Turns the API's own errors into undefined, which becomes a 404. Other errors are passed on, so
 * that a defect doesn't look like a missing share.
 */
function findView(code: string, services: Services): View | undefined {
  try {
    return viewShare(code, services);
  } catch (error) {
    if (error instanceof GraphQLError) {
      return undefined;
    }
    throw error;
  }
}

/**
 * Dates in this form sort like text, so they can be compared directly. A single day is a valid
 * range.
 */
const isRange = ({ end, start }: Range) => isDate(start) && isDate(end) && start <= end;

/**
 * The pattern demands the exact form, which the comparison above relies on; parsing then rejects a
 * month such as 13.
 */
const isDate = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text));
