import { useTranslation } from '@korvane/translations';
import { isNotNullish, type Nullish } from '@korvane/utils';
import { useCallback } from 'react';
import { getAssetLocKey } from '../vocabulary/asset-locales';
import type { Fundamentals } from '../vocabulary/fundamentals';
import {
  getDescription,
  getEmployees,
  getFormattedTags,
  getIndustry,
  getSector,
  type TagFormatter,
} from './company';

/** Returns a function that translates the API's name of a sector. */
export const useLocalizeSector = () => {
  const { t } = useTranslation();
  return useCallback((name: string) => t(`tools:${getAssetLocKey(name)}`), [t]);
};

interface Options {
  fundamentals: Fundamentals | Nullish;
  tagFormatter: TagFormatter;
  tags: unknown;
}

/** The description of an instrument, and facts about the company if it's a stock. */
export const useInformation = ({ fundamentals, tagFormatter, tags }: Options) => {
  const { t } = useTranslation();
  const source = { fundamentals, localizeSector: useLocalizeSector(), t };
  const fields = {
    employees: getEmployees(source),
    industry: getIndustry(source),
    sector: getSector(source),
  };
  return {
    description: getDescription(fundamentals),
    fields,
    fieldsList: Object.values(fields).filter(isNotNullish),
    formattedTags: getFormattedTags(tags, tagFormatter),
  };
};
