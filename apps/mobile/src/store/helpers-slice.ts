import { logoutActionCreator } from '@korvane/auth';
import { Currency } from '@korvane/gql';
import { GERMANY_ISO2 } from '@korvane/settings';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface Redirect {
  name: string;
  params?: object;
}

/** What to restore after the server has ended the session. */
interface Interruption {
  /** Only this account returns to the same screens. */
  accountId: number | undefined;
  /** The open screens. Undefined if the application had just started. */
  place: PartialState<NavigationState> | undefined;
  /** The token of a sign-in in another window of the browser since then. */
  nextToken?: string;
}

export interface UserLocation {
  /** ISO code of two letters. */
  country: string;
  currency: Currency;
}

interface PostProgress {
  /** In per cent. */
  progress: number;
  activity_type: string | null;
  code: string;
}

interface HelpersState {
  isPageScrollDisabled: boolean;
  /** The route to open after the sign-in. */
  redirect: Redirect | null | undefined;
  /** Set until the next sign-in. */
  interruption: Interruption | undefined;
  /** The device's storage is full or unusable, so input may be lost when the application closes. */
  hasStorageFailed: boolean;
  location: UserLocation;
  progressCreationState: PostProgress;
}

const noProgress: PostProgress = { progress: 0, activity_type: null, code: '' };

const initialState: HelpersState = {
  isPageScrollDisabled: false,
  redirect: undefined,
  interruption: undefined,
  hasStorageFailed: false,
  location: { country: GERMANY_ISO2, currency: Currency.USD },
  progressCreationState: noProgress,
};

/** State that separate screens share until the application closes. It is not stored. */
const slice = createSlice({
  name: 'helpers',
  initialState,
  reducers: {
    toggleTouchActive(state, { payload }: PayloadAction<boolean>) {
      state.isPageScrollDisabled = payload;
    },
    saveRedirect(state, { payload }: PayloadAction<Redirect | null | undefined>) {
      state.redirect = payload || null;
    },
    clearRedirect(state) {
      state.redirect = undefined;
    },
    interrupt(state, { payload }: PayloadAction<Interruption>) {
      state.interruption = payload;
    },
    signInElsewhere({ interruption }, { payload }: PayloadAction<string>) {
      if (interruption) interruption.nextToken = payload;
    },
    clearInterruption(state) {
      state.interruption = undefined;
    },
    noteStorageFailure(state) {
      state.hasStorageFailed = true;
    },
    setLocation(state, { payload }: PayloadAction<UserLocation>) {
      state.location = payload;
    },
    setProgressCreationState(state, { payload }: PayloadAction<Partial<PostProgress>>) {
      Object.assign(state.progressCreationState, payload);
    },
    clearProgressCreationState(state) {
      state.progressCreationState = noProgress;
    },
  },
  extraReducers(builder) {
    builder.addCase(logoutActionCreator, (state) => {
      state.interruption = undefined;
      state.progressCreationState = noProgress;
    });
  },
});

export const { actions } = slice;
export const {
  toggleTouchActive,
  saveRedirect,
  clearRedirect,
  interrupt,
  signInElsewhere,
  clearInterruption,
  noteStorageFailure,
  setLocation,
  setProgressCreationState,
  clearProgressCreationState,
} = actions;
export default slice.reducer;
