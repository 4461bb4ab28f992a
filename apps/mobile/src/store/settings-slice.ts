import { Currency } from '@korvane/gql';
import { SortingFilters } from '@korvane/portfolio';
import { ReturnPeriod, ReturnType } from '@korvane/settings';
import {
  getSupportedFeedLanguages,
  getSystemLanguage,
  getSystemLocale,
} from '@korvane/translations';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ThemeType } from '../theme/theme-type';

interface SettingsState {
  chart: { animation: boolean };
  currency: Currency | undefined;
  feedLanguages: string[];
  haptic: { enabled: boolean };
  locale: string;
  periods: { positions: ReturnPeriod };
  sorting: { positions: SortingFilters };
  returnType: ReturnType;
  portfolioChartType: ReturnType;
  theme: ThemeType;
  /** The tab of the feed that was open last. */
  feedFilter: string | undefined;
  taxesEnabled: boolean;
  taxRate: number;
}

export const initialState: SettingsState = {
  chart: { animation: true },
  currency: Currency.EUR,
  feedLanguages: getSupportedFeedLanguages([getSystemLocale()]),
  haptic: { enabled: true },
  locale: getSystemLanguage(),
  periods: { positions: ReturnPeriod.INTRADAY },
  sorting: { positions: SortingFilters.total },
  returnType: ReturnType.ABSOLUTE,
  portfolioChartType: ReturnType.ABSOLUTE,
  theme: ThemeType.SYSTEM,
  feedFilter: undefined,
  taxesEnabled: false,
  taxRate: 0,
};

const slice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    setSettings: (state, { payload }: PayloadAction<Partial<SettingsState>>) => ({
      ...state,
      ...payload,
    }),
    setChartSettings(state, { payload }: PayloadAction<Partial<SettingsState['chart']>>) {
      Object.assign(state.chart, payload);
    },
    setCurrency(state, { payload }: PayloadAction<Currency>) {
      state.currency = payload;
    },
    setFeedLanguages(state, { payload }: PayloadAction<string[]>) {
      state.feedLanguages = payload;
    },
    setHapticSettings(state, { payload }: PayloadAction<Partial<SettingsState['haptic']>>) {
      Object.assign(state.haptic, payload);
    },
    setLocale(state, { payload }: PayloadAction<string>) {
      state.locale = payload;
    },
    setPeriodsPositions(state, { payload }: PayloadAction<ReturnPeriod>) {
      state.periods.positions = payload;
    },
    setSortingPositions(state, { payload }: PayloadAction<SortingFilters>) {
      state.sorting.positions = payload;
    },
    setReturnType(state, { payload }: PayloadAction<ReturnType>) {
      state.returnType = payload;
    },
    setPortfolioChartType(state, { payload }: PayloadAction<ReturnType>) {
      state.portfolioChartType = payload;
    },
    /** Sets the given theme. Despite its name, it doesn't switch between two. */
    toggleTheme(state, { payload }: PayloadAction<ThemeType>) {
      state.theme = payload;
    },
    setFeedFilter(state, { payload }: PayloadAction<string | undefined>) {
      state.feedFilter = payload;
    },
    setTaxesEnabled(state, { payload }: PayloadAction<boolean>) {
      state.taxesEnabled = payload;
    },
    setTaxRate(state, { payload }: PayloadAction<number>) {
      state.taxRate = payload;
    },
  },
});

export const { actions } = slice;
export const {
  setSettings,
  setChartSettings,
  setCurrency,
  setFeedLanguages,
  setHapticSettings,
  setLocale,
  setPeriodsPositions,
  setSortingPositions,
  setReturnType,
  setPortfolioChartType,
  toggleTheme,
  setFeedFilter,
  setTaxesEnabled,
  setTaxRate,
} = actions;
export default slice.reducer;
