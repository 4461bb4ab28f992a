import type { ColorScheme } from '@korvane/ui-kit';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type ThemeType = ColorScheme | 'system';

const slice = createSlice({
  name: 'settings',
  initialState: { locale: 'en', theme: 'system' as ThemeType },
  reducers: {
    toggleTheme(state, { payload }: PayloadAction<ThemeType>) {
      state.theme = payload;
    },
  },
});

export const { toggleTheme } = slice.actions;
export const settingsReducer = slice.reducer;
