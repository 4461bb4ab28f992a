import {
  DEFAULT_RETURN_PERIOD,
  DEFAULT_RETURN_TYPE,
  isReturnPeriodSupported,
  isReturnTypeSupported,
  type ReturnType,
  SUPPORTED_RETURN_TYPES,
} from './returns';
import type { UpdateCallbacks } from './use-user-update';
import {
  useUpdateUserSettings,
  useUserSettingsProp,
  useUserSettingsSelector,
} from './user-settings';

const RETURN_TYPE_KEY = 'return_active';
const CHART_TYPE_KEY = 'portfolio_chart_type';
export const RETURN_PERIOD_KEY = 'return_period_table';

const useReturnTypeProp = (key: string, callbacks: UpdateCallbacks) =>
  useUserSettingsProp({
    key,
    isValueSupported: isReturnTypeSupported,
    defaultValue: DEFAULT_RETURN_TYPE,
    ...callbacks,
  });

/** Whether returns are shown as amounts or as percentages. */
export const useReturnType = (callbacks: UpdateCallbacks = {}) => {
  const { value, update } = useReturnTypeProp(RETURN_TYPE_KEY, callbacks);
  return { selectedReturnType: value, supportedReturnTypes: SUPPORTED_RETURN_TYPES, update };
};

/** Whether the chart of a portfolio shows amounts or percentages. */
export const usePortfolioChartReturnType = (callbacks: UpdateCallbacks = {}) => {
  const { value, update } = useReturnTypeProp(CHART_TYPE_KEY, callbacks);
  return { portfolioChartType: value, update };
};

/** Changes the types without reading them, for components that get the current type as a prop. */
export const useUpdateReturnTypes = () => {
  const update = useUpdateUserSettings();
  return {
    updateReturnType: (type: ReturnType) => update({ [RETURN_TYPE_KEY]: type }),
    updateChartType: (type: ReturnType) => update({ [CHART_TYPE_KEY]: type }),
  };
};

export const useReturnPeriod = (callbacks: UpdateCallbacks = {}) => {
  const { value, update } = useUserSettingsProp({
    key: RETURN_PERIOD_KEY,
    isValueSupported: isReturnPeriodSupported,
    defaultValue: DEFAULT_RETURN_PERIOD,
    ...callbacks,
  });
  return { returnPeriod: value, update };
};

export const useUserReturnTypeSelector = () => {
  const type = useUserSettingsSelector()?.[RETURN_TYPE_KEY];
  return isReturnTypeSupported(type) ? type : DEFAULT_RETURN_TYPE;
};
