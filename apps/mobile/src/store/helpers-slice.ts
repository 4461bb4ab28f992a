import { logoutActionCreator } from '@korvane/auth';
import { Currency } from '@korvane/gql';
import { GERMANY_ISO2 } from '@korvane/settings';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface Redirect {
  name: string;
  params?: object;
}

/** Of a session that the server ended. */
interface Interruption {
  /** Nobody else is led to where this person was. */
  accountId: number | undefined;
  /** What was open, unless the application had only begun. */
  place: PartialState<NavigationState> | undefined;
  /** With which somebody has signed in since, in another window of the browser. */
  nextToken?: string;
}

export interface UserLocation {
  /** Two letters. */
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
  /** Where to go on once the person has signed in. */
  redirect: Redirect | null | undefined;
  /** Until somebody signs in again. */
  interruption: Interruption | undefined;
  /** Its storage is full, or can't be used: what is entered in this run may be lost after it. */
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

/** What distant screens share for one run of the application; nothing of it is stored. */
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
