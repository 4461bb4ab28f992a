import { ADVERTISEMENT, accountOf, type Campaign, campaigns } from '../activities/campaigns.ts';
import { createPost, type Post } from '../activities/post.ts';
import { readerOf } from '../activities/reader.ts';
import { toRichText } from '../activities/rich-text.ts';
import { codeOf } from '../activities/seed/codes.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import { SHARE_VIEWED, VISITED } from '../events/names.ts';

const FIRST_POST = 900_000;

interface Event {
  data?: Record<string, unknown> | null;
  event_name: string;
}

/** Advertisements, and the views of advertisements, posts and shared portfolios. */
export function createAdvertising(): Subject {
  /** The codes of seen posts for each session of the application. */
  const seen = new Map<string, Set<unknown>>();

  const findUnseen = (session: string) =>
    campaigns.filter((campaign) => !seen.get(session)?.has(codeFor(campaign)));

  return {
    open: {
      analyticsEventTrack({ payload }: { payload?: Event | null }, context) {
        if (!payload) {
          return true;
        }
        const { data, event_name } = payload;
        if (event_name === VISITED && typeof data?.session === 'string') {
          seen.set(data.session, (seen.get(data.session) ?? new Set()).add(data.activity_code));
        }
        countView(event_name, data ?? {}, context);
        const { account } = readerOf(context);
        context.events.add({
          name: event_name,
          person: account ? `user ${account.id}` : '',
          service: 'API',
          time: context.clock.now().toISOString(),
          told: data ?? {},
        });
        return true;
      },
      getADBanners(page: Page & { session: string }, context) {
        const unseen = findUnseen(page.session);
        // When all were seen, they are shown again.
        const results = pageOf(unseen.length > 0 ? unseen : campaigns, page);
        return { results: results.map((campaign) => describe(campaign, context)) };
      },
      /**
       * `offset` is the number of advertisements that the application has loaded and not shown yet.
       * After the last one, the first one follows.
       */
      getADCampaigns({ limit, offset, session }: Page & { session?: string | null }, context) {
        const unseen = findUnseen(session ?? '');
        const start = unseen.length > 0 ? (offset ?? 0) % unseen.length : 0;
        const turned = [...unseen.slice(start), ...unseen.slice(0, start)];
        const results = pageOf(turned, { limit }).map((campaign) => describe(campaign, context));
        return { count: unseen.length, results };
      },
    },
  };
}

function describe(campaign: Campaign, context: ApiContext) {
  const activity = findPost(campaign, context);
  return {
    activity,
    activity_id: activity.id,
    advertiser_name: campaign.advertiser,
    campaign_name: campaign.name,
    id: campaign.id,
    link_description: campaign.link_description,
    link_preview: `${campaign.advertiser.toLowerCase().replace(/\W+/g, '-')}.example`,
    target_link: `${context.origin}/advertisers/${campaign.id}`,
  };
}

const codeFor = ({ id }: Campaign) => codeOf('advertisement', String(id));

/** Stores the advertisement as a post when it is first shown, so that members can react to it. */
function findPost(campaign: Campaign, { clock, market, store }: ApiContext): Post {
  const code = codeFor(campaign);
  const known = store.state.posts.find((post) => post.code === code);
  if (known) {
    return known;
  }
  const { description, id, picture } = campaign;
  const post = createPost({
    id: FIRST_POST + id,
    activity_type: ADVERTISEMENT,
    code,
    created: clock.now().toISOString(),
    delta: toRichText(description, market.find),
    media: picture ? [{ id: FIRST_POST + id, drawn: picture }] : [],
    owner: accountOf(campaign),
  });
  // At the beginning of the list, because the last post counts as the newest.
  store.note(({ posts }) => posts.unshift(post));
  return post;
}

function countView(name: string, data: Record<string, unknown>, { store }: ApiContext) {
  const viewed =
    (name === VISITED && store.state.posts.find(({ code }) => code === data.activity_code)) ||
    (name === SHARE_VIEWED && store.state.shares.find(({ code }) => code === data.code));
  if (viewed) {
    store.note(() => {
      viewed.views += 1;
    }, ['posts', 'shares']);
  }
}
