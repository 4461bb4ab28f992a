import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { RootState } from '.';

/** What there are feature tours of; the server knows them by these names. */
export const FeatureOnboarding = {
  PORTFOLIO: 'portfolio',
  POST_CREATION: 'post_creation',
} as const;
export type FeatureOnboarding = (typeof FeatureOnboarding)[keyof typeof FeatureOnboarding];

type State = Partial<Record<string, { completed: boolean }>>;
const initialState: State = { [FeatureOnboarding.PORTFOLIO]: { completed: false } };

/**
 * Which feature tours this device has seen to their end. Which of them a person has seen, the server
 * knows.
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
