import type {
  Currency,
  InstrumentCategoryEnum,
  TransactionFragment,
  TransactionType,
} from '@korvane/gql';
import type { InstrumentSearchFragment } from '@korvane/search';

/** The fields of the form, by which its values and errors are kept. */
export const TransactionFormField = {
  INSTRUMENT: 'instrument',
  NAME: 'name',
  TYPE: 'type',
  UNITS: 'units',
  NOMINAL_UNITS: 'nominalUnits',
  PRICE: 'price',
  RELATIVE_PRICE: 'relativePrice',
  COSTS: 'costs',
  TAXES: 'taxes',
  CURRENT_PRICE: 'currentPrice',
  TIMESTAMP: 'timestamp',
  DESCRIPTION: 'description',
  DESTINATION_ADDRESS: 'destinationAddress',
  DASHBOARD: 'dashboard',
  CURRENCIES: 'currencies',
} as const;
export type TransactionFormField = (typeof TransactionFormField)[keyof typeof TransactionFormField];

/** Saves and leaves the form, or clears it for the next entry. */
export const SubmitOperation = { SAVE: 'save', SAVE_AND_NEW: 'save-and-new' } as const;
export type SubmitOperation = (typeof SubmitOperation)[keyof typeof SubmitOperation];

/** Whatever a search, a portfolio or a stored transaction knows of an instrument. */
export type FormInstrument = Pick<InstrumentSearchFragment, 'category' | 'symbol'> &
  Partial<Omit<InstrumentSearchFragment, 'category' | 'symbol'>> & { name?: string | null };

/** Each amount has a currency of its own. */
export type CurrencyField =
  'price' | 'taxes' | 'costs' | 'currentPrice' | 'amount' | 'nominalUnits';

/** Numbers are kept as plain texts, "1234.5"; a rule may have cleared them. */
export interface TransactionFormValues {
  instrument: FormInstrument | null;
  name: string;
  type: TransactionType;
  units: string;
  nominalUnits: string;
  price: string | null;
  /** A bond's price, in percent of its par value. */
  relativePrice: string | null;
  costs: string;
  taxes: string;
  currentPrice: string;
  /** In milliseconds. */
  timestamp: number;
  description: string;
  destinationAddress: string;
  /** The portfolio's number; -1 stands for all of them as one. */
  dashboard?: number;
  currencies: Record<CurrencyField, Currency>;
}

/** What tells one form from another. */
export interface TransactionFormOptions {
  /** With which the form was opened. */
  instrument?: FormInstrument | null;
  /** To be changed; without one the form makes a new entry. */
  transaction?: TransactionFragment | null;
  /** What had been entered when the last session ended. */
  draft?: Partial<TransactionFormValues>;
  portfolioUUID: string | null;
  /** The tab. */
  defaultCategory: InstrumentCategoryEnum;
  /** The name of a portfolio that the first entry makes. */
  name?: string;
  broker?: string;
  beforeSubmit?: () => void;
  /** The entry is stored; what is shown may take another moment. */
  onStored?: () => void;
  onSubmitSuccess?: (operation: SubmitOperation) => void;
  onSubmitFail?: (error?: unknown) => void;
}

export type ChangeHandler = (value: unknown, field: string) => void;
/** For the rules between fields; `field` may lead into a record. */
export type SetValue = (field: string, value: unknown) => void;

/** What a field's component is given. */
export interface TransactionFieldProps<Field extends TransactionFormField> {
  name: Field;
  value: TransactionFormValues[Field];
  error: string | undefined;
  disabled: boolean;
  onChange: ChangeHandler;
  label?: string;
  placeholder?: string;
  /** Something to press beside the field. */
  action?: string;
  onAction?: () => void;
  locked?: boolean;
}

export interface TransactionFormState {
  /** What it comes to, as a text. */
  amount: string;
  errors: { [Field in TransactionFormField]?: string };
  values: TransactionFormValues;
  isEdit: boolean;
  /** Something differs from what the form began with. */
  isChanged: boolean;
  isValid: boolean;
  isCustom: boolean;
  isSubmitting: boolean;
  /** How often the person has tried to save. */
  submitCount: number;
  /** The types to choose from. */
  transactionTypes: TransactionType[];
  /** Whether the instrument must be one that the portfolio holds. */
  isPositionsBased: boolean;
  isAddingNewCustom: boolean;
  isSelectingCustomAllowed: boolean;
}

export interface TransactionFormActions {
  /** Saves the form, and leaves it or begins the next entry. */
  handleSubmit: (operation: SubmitOperation) => Promise<void>;
  onChange: ChangeHandler;
  onCurrencyChange: (currency: string, field: string) => void;
  setIsAddingNewCustom: (update: boolean | ((isAdding: boolean) => boolean)) => void;
}

export interface TransactionFormFields {
  getFieldProps: <Field extends TransactionFormField>(field: Field) => TransactionFieldProps<Field>;
  getFieldVisibility: (field: TransactionFormField) => boolean;
}
