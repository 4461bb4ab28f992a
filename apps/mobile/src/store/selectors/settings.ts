import type { Currency } from '@korvane/gql';
import { useSelector } from 'react-redux';
import type { RootState } from '..';
import { services } from '../services';
import * as helpers from './helpers';

export const chart = ({ settings }: RootState) => settings.chart;
/** The chosen currency, or else that of the user's location. */
export const currency = (state: RootState): Currency =>
  state.settings.currency || helpers.location(state).currency;
export const feedLanguages = ({ settings }: RootState) => settings.feedLanguages;
export const haptic = ({ settings }: RootState) => settings.haptic;
export const locale = ({ settings }: RootState) => settings.locale;
export const periods = ({ settings }: RootState) => settings.periods;
export const sorting = ({ settings }: RootState) => settings.sorting;
export const returnType = ({ settings }: RootState) => settings.returnType;
export const portfolioChartType = ({ settings }: RootState) => settings.portfolioChartType;
export const theme = ({ settings }: RootState) => settings.theme;
export const feedFilter = ({ settings }: RootState) => settings.feedFilter;
export const taxesEnabled = ({ settings }: RootState) => settings.taxesEnabled;
export const taxRate = ({ settings }: RootState) => settings.taxRate;
export const currentTaxRate = (state: RootState) => (taxesEnabled(state) ? taxRate(state) : 0);

export const useChart = () => useSelector(chart);
export const useCurrency = () => useSelector(currency);
export const useFeedLanguages = () => useSelector(feedLanguages);
export const useHaptic = () => useSelector(haptic);
export const useLocale = () => useSelector(locale);
export const usePeriods = () => useSelector(periods);
export const useSorting = () => useSelector(sorting);
export const useReturnType = () => useSelector(returnType);
export const usePortfolioChartType = () => useSelector(portfolioChartType);
export const useSettingsTheme = () => useSelector(theme);
export const useFeedFilter = () => useSelector(feedFilter);
export const useTaxesEnabled = () => useSelector(taxesEnabled);
export const useTaxRate = () => useSelector(taxRate);
/** Always 0, because nothing stores a rate here. Calculations need that of `@korvane/settings`. */
export const useCurrentTaxRate = () => useSelector(currentTaxRate);

export const getCurrency = () => currency(services.store.getState());
export const getLocale = () => locale(services.store.getState());
