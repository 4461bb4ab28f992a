import { createStaticSelector, type QueryClient, useCacheSelector } from '@korvane/query';
import { GET_USER_TAX_SETTINGS, UPDATE_USER_TAX_SETTINGS } from './documents/taxes';
import { useUserUpdate } from './use-user-update';

/** `taxRate` is the share of a gain that is paid as tax, from 0 to 1. */
type TaxSettings = { taxRate: number; taxesEnabled: boolean };
type Answer = { me?: { tax_rate?: number | null; taxes_enabled?: boolean | null } | null } | null;

const select = (data: Answer): TaxSettings => ({
  taxRate: data?.me?.tax_rate ?? 0,
  taxesEnabled: data?.me?.taxes_enabled ?? false,
});
const getCurrentRate = ({ taxRate, taxesEnabled }: TaxSettings) => (taxesEnabled ? taxRate : 0);

export const taxSettingsSelector = createStaticSelector(GET_USER_TAX_SETTINGS, select);
export const useTaxSettingsSelector = () => select(useCacheSelector(GET_USER_TAX_SETTINGS));

/** The tax rate for calculations: 0 while taxes are switched off. */
export const currentTaxRateSelector = (
  source: QueryClient | Parameters<typeof taxSettingsSelector>[0],
) => getCurrentRate(taxSettingsSelector(source));
export const useCurrentTaxRate = () => getCurrentRate(useTaxSettingsSelector());

/** Also false for NaN. */
const isValidTaxRate = (rate: number) => rate >= 0 && rate <= 1;

type Callbacks = { onSuccess?: () => void; onError?: (error: unknown) => void };

/** The tax settings for all portfolios, and functions that change them. */
export const useTaxSettings = () => {
  const { taxRate, taxesEnabled } = useTaxSettingsSelector();
  const send = useUserUpdate(UPDATE_USER_TAX_SETTINGS, GET_USER_TAX_SETTINGS);

  /**
   * Sends only the changed setting, because the other one may have been changed in another window.
   */
  const change = (
    payload: { tax_rate: number } | { taxes_enabled: boolean },
    { onSuccess, onError }: Callbacks,
  ) => {
    send(
      {
        payload,
        shown: { tax_rate: taxRate, taxes_enabled: taxesEnabled, ...payload },
      },
      { onUpdateCompleted: onSuccess, onUpdateError: onError },
    );
  };

  return {
    isValidTaxRate,
    taxRate,
    taxesEnabled,
    updateTaxesEnabled(enabled: boolean, callbacks: Callbacks = {}) {
      if (enabled !== taxesEnabled) change({ taxes_enabled: enabled }, callbacks);
    },
    updateTaxRate(rate: number, callbacks: Callbacks = {}) {
      if (isValidTaxRate(rate) && rate !== taxRate) change({ tax_rate: rate }, callbacks);
    },
  };
};
