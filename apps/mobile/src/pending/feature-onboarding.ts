import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Which feature tours this device has seen to their end. */
const slice = createSlice({
  name: 'feature-onboarding',
  initialState: { portfolio: { completed: false } } as Record<string, { completed: boolean }>,
  reducers: {
    complete(state, { payload }: PayloadAction<string>) {
      state[payload] = { completed: true };
    },
  },
});

export const { complete } = slice.actions;
export const FeatureOnboardingReducer = slice.reducer;
