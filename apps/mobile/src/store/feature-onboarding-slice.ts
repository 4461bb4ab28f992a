import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { RootState } from '.';

/** The feature tours, by the names that the server uses. */
export const FeatureOnboarding = {
  PORTFOLIO: 'portfolio',
  POST_CREATION: 'post_creation',
} as const;
export type FeatureOnboarding = (typeof FeatureOnboarding)[keyof typeof FeatureOnboarding];

type State = Partial<Record<string, { completed: boolean }>>;
const initialState: State = { [FeatureOnboarding.PORTFOLIO]: { completed: false } };

/**
 * The feature tours that were completed on this device. The server stores them for each account.
 */
const slice = createSlice({
  name: 'feature-onboarding',
  initialState,
  reducers: {
    complete(state, { payload }: PayloadAction<FeatureOnboarding>) {
      state[payload] = { completed: true };
    },
  },
});

export const { actions } = slice;
export const { complete } = actions;
export const FeatureOnboardingReducer = slice.reducer;

export const isCompleted = ({ featureOnboarding }: RootState, category: FeatureOnboarding) =>
  featureOnboarding[category]?.completed ?? false;

/** @public */
export const useIsCompleted = (category: FeatureOnboarding) =>
  useSelector((state: RootState) => isCompleted(state, category));
