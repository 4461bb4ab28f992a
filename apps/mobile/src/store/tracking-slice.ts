import { setMeActionCreator } from '@korvane/auth';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  adoptLastSearches,
  filterOutItemFromLastSearch,
  type SearchedItem,
  withLastSearch,
} from './last-searches';
import { services } from './services';

type AppReviewStatus = 'pending-auth' | 'reviewed' | 'rejected';

interface SharingPrompt {
  shouldShow: boolean;
  shown: boolean;
}

interface TrackingState {
  /** How often the application was started. */
  opens: number;
  appReviewStatus: AppReviewStatus | null;
  /** Whether the slides of the first start were seen. */
  explanatoryCompleted: boolean;
  /** Newest first. */
  lastSearches: SearchedItem[];
  /** How often the application has asked to allow push messages, by the place of the question. */
  pushReminder: { sources?: Record<string, { opens?: number } | undefined> };
  /** Prompts to share something, by their key. */
  dynamicSharing: Record<string, SharingPrompt | undefined>;
  rewindBannerHideCount: number;
  /** The address of an account whose password was entered here, but which isn't confirmed yet. */
  unconfirmedEmail: string | null;
}

export const TRACKING_INITIAL_STATE: TrackingState = {
  opens: 0,
  appReviewStatus: null,
  explanatoryCompleted: false,
  lastSearches: [],
  pushReminder: { sources: {} },
  dynamicSharing: { secondDashboardShare: { shouldShow: false, shown: false } },
  rewindBannerHideCount: 0,
  unconfirmedEmail: null,
};

type Searched = SearchedItem & { category?: string };

const withSearcher = (item: Searched): { payload: Searched } => ({
  payload: { ...item, accountId: services.store.getState().auth.user?.id },
});

/** How this device is used. Only the searches belong to an account. */
const slice = createSlice({
  name: 'tracking',
  initialState: TRACKING_INITIAL_STATE,
  reducers: {
    incrementAppOpens(state) {
      state.opens = Number(state.opens) + 1;
    },
    completeExplanatory(state) {
      state.explanatoryCompleted = true;
    },
    changeAppReviewStatus(state, { payload }: PayloadAction<AppReviewStatus>) {
      state.appReviewStatus = payload;
    },
    addLastSearched: {
      prepare: withSearcher,
      reducer(state, { payload }: PayloadAction<SearchedItem>) {
        state.lastSearches = withLastSearch(payload, state.lastSearches);
      },
    },
    removeLastSearched: {
      prepare: withSearcher,
      reducer(state, { payload }: PayloadAction<Searched>) {
        const { category, ...item } = payload;
        state.lastSearches = filterOutItemFromLastSearch(item, state.lastSearches, category);
      },
    },
    incrementPushReminderOpens(state, { payload }: PayloadAction<{ source: string }>) {
      state.pushReminder.sources ??= {};
      const { sources } = state.pushReminder;
      const known = sources[payload.source];
      sources[payload.source] = { ...known, opens: (known?.opens ?? 0) + 1 };
    },
    showDynamicSharing({ dynamicSharing }, { payload }: PayloadAction<string>) {
      dynamicSharing[payload] = { shown: false, ...dynamicSharing[payload], shouldShow: true };
    },
    markDynamicSharingShown({ dynamicSharing }, { payload }: PayloadAction<string>) {
      dynamicSharing[payload] = { shouldShow: false, shown: true };
    },
    incrementRewindBannerCloseCount(state) {
      state.rewindBannerHideCount = Number(state.rewindBannerHideCount) + 1;
    },
    noteUnconfirmedEmail(state, { payload }: PayloadAction<string>) {
      state.unconfirmedEmail = payload;
    },
  },
  extraReducers(builder) {
    builder.addCase(setMeActionCreator, (state, { payload }) => {
      state.lastSearches = adoptLastSearches(payload.id, state.lastSearches);
      state.unconfirmedEmail = null;
    });
  },
});

export const { actions } = slice;
export const {
  incrementAppOpens,
  completeExplanatory,
  changeAppReviewStatus,
  addLastSearched,
  removeLastSearched,
  incrementPushReminderOpens,
  showDynamicSharing,
  markDynamicSharingShown,
  incrementRewindBannerCloseCount,
  noteUnconfirmedEmail,
} = actions;
export default slice.reducer;
