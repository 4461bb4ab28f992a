import type { TextName, Translate } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';
import { startCase, upperCase } from 'es-toolkit/string';
import { type Fundamentals, fundamentalsIs } from '../vocabulary/fundamentals';
import { type InstrumentField, translateField } from './field';

export const getDescription = (fundamentals: Fundamentals | Nullish): string | Nullish =>
  fundamentals && 'description' in fundamentals ? fundamentals.description : undefined;

interface CompanySource {
  fundamentals: Fundamentals | Nullish;
  localizeSector: (name: string) => string;
  t: Translate;
}

const createFact =
  (
    id: TextName<'instrument'>,
    getValue: (company: Company, source: CompanySource) => InstrumentField['value'],
  ) =>
  (source: CompanySource): InstrumentField | undefined =>
    fundamentalsIs.stock(source.fundamentals)
      ? {
          id,
          ...translateField(source.t, { title: id }),
          value: getValue(source.fundamentals, source),
        }
      : undefined;

type Company = Extract<Fundamentals, { number_employees: unknown }>;

export const getEmployees = createFact('employees', ({ number_employees }) => number_employees);
export const getIndustry = createFact('industry', ({ industry }) => industry);
export const getSector = createFact('sector', ({ sector }, { localizeSector }) =>
  localizeSector(sector ?? ''),
);

const TAG_FORMATTERS = { startcase: startCase, uppercase: upperCase };
export type TagFormatter = keyof typeof TAG_FORMATTERS;

export const getFormattedTags = (tags: unknown, formatter: TagFormatter): string[] =>
  Array.isArray(tags) ? tags.map((tag) => TAG_FORMATTERS[formatter](String(tag))) : [];
