import { AdBannerPage } from '@korvane/gql';
import { UserAnalytic, type UserAnalyticEvent } from '../../../hooks/use-create-event';
import { adSession } from '../ad-trackers';
import { type AdRequest, type BannerAd, SingleSlotAdService } from './single-slot-ad-service';

type AdAction<Place> = { userId: number; ad: BannerAd; params: Place };

interface Page<Place> {
  /** The service that holds the advertisement for a place. */
  getSlot: (place: Place) => SingleSlotAdService;
  getRequest: (place: Place) => Omit<AdRequest, 'session'>;
  /** Data of the events for presses and views. */
  getEventData: (place: Place) => Record<string, unknown>;
  getAttributes: (place: Place) => Record<string, unknown>;
}

/** Loads the advertisements of a page and records views and presses. */
const createAdService = <Place>(page: Page<Place>) => {
  const getRequest = (place: Place) => ({ ...page.getRequest(place), session: adSession.get() });
  const getEvent = (
    event_name: UserAnalyticEvent['event_name'],
    { userId, ad: { activity }, params }: AdAction<Place>,
  ) => ({
    event_name,
    user_id: userId,
    data: {
      owner_id: activity?.profile?.user_id,
      activity_code: activity?.code,
      ...page.getEventData(params),
      session: adSession.get(),
    },
  });
  return {
    getNextAd: (place: Place) => page.getSlot(place).getNextAd(getRequest(place)),
    isLastTimeFailed: (place: Place) => page.getSlot(place).isLastTimeFailed(),
    markPressed: (action: AdAction<Place>) =>
      page.getSlot(action.params).markPressed(getEvent(UserAnalytic.AD_CLICKED, action)),
    markViewed(action: AdAction<Place>) {
      const { ad, params } = action;
      return page
        .getSlot(params)
        .markViewed(
          ad,
          getEvent(UserAnalytic.ACTIVITY_VISITED, action),
          { ...page.getAttributes(params), campaign_name: ad.campaign_name },
          getRequest(params),
        );
    },
  };
};

export type AdService<Place> = ReturnType<typeof createAdService<Place>>;

const dashboardSlot = new SingleSlotAdService();

/** Shared by all portfolios. */
export const dashboardAdService = createAdService<object>({
  getSlot: () => dashboardSlot,
  getRequest: () => ({ limit: 1, offset: 0, page: AdBannerPage.DASHBOARD }),
  getEventData: () => ({ page: AdBannerPage.DASHBOARD }),
  getAttributes: () => ({ ad_location: 'dashboard' }),
});

export type InstrumentPlace = { category: string; symbol: string };

const categorySlots = new Map<string, SingleSlotAdService>();

export const instrumentAdService = createAdService<InstrumentPlace>({
  getSlot({ category }) {
    const slot = categorySlots.get(category) ?? new SingleSlotAdService();
    categorySlots.set(category, slot);
    return slot;
  },
  getRequest: ({ category, symbol }) => ({
    page: AdBannerPage.INSTRUMENT,
    instrument_category: category,
    instrument_symbol: symbol,
  }),
  getEventData: ({ category, symbol }) => ({
    page: AdBannerPage.INSTRUMENT,
    instrument_category: category,
    symbol: symbol.toUpperCase(),
  }),
  getAttributes: ({ category }) => ({ ad_location: 'instrument', instrument_category: category }),
});
