import { createEnumTypeguard } from '@korvane/utils';

/** Returns as amounts or as percentages. */
export const ReturnType = { ABSOLUTE: 'absolute', RELATIVE: 'relative' } as const;
export type ReturnType = (typeof ReturnType)[keyof typeof ReturnType];

/** The start of the period: the last close or the purchase. */
export const ReturnPeriod = { INTRADAY: 'intraday', ALLTIME: 'all' } as const;
export type ReturnPeriod = (typeof ReturnPeriod)[keyof typeof ReturnPeriod];

export const DEFAULT_RETURN_TYPE = ReturnType.ABSOLUTE;
export const DEFAULT_RETURN_PERIOD = ReturnPeriod.ALLTIME;

export const SUPPORTED_RETURN_TYPES = [
  { name: 'shared:return_absolute', value: ReturnType.ABSOLUTE },
  { name: 'shared:return_relative', value: ReturnType.RELATIVE },
];

export const REVERT_TYPE = {
  [ReturnType.ABSOLUTE]: ReturnType.RELATIVE,
  [ReturnType.RELATIVE]: ReturnType.ABSOLUTE,
};

export const isReturnTypeSupported = createEnumTypeguard(ReturnType);
export const isReturnPeriodSupported = createEnumTypeguard(ReturnPeriod);
export const isAbsoluteReturn = (type: unknown) => type === ReturnType.ABSOLUTE;

/** The opposite type. */
export const getRevertReturnType = (type: ReturnType) => REVERT_TYPE[type];
