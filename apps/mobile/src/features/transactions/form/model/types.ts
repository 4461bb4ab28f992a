import type {
  Currency,
  InstrumentCategoryEnum,
  TransactionFragment,
  TransactionType,
} from '@korvane/gql';
import type { InstrumentSearchFragment } from '@korvane/search';
import type { SaveRequest } from './use-stored-entries';

/** The names of the form's fields, used as keys of its values and errors. */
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

/** Saves and closes the form, or saves and clears it for the next transaction. */
export const SubmitOperation = { SAVE: 'save', SAVE_AND_NEW: 'save-and-new' } as const;
export type SubmitOperation = (typeof SubmitOperation)[keyof typeof SubmitOperation];

/**
 * An instrument as a search, a portfolio or a stored transaction returns it. Most fields can be
 * missing.
 */
export type FormInstrument = Pick<InstrumentSearchFragment, 'category' | 'symbol'> &
  Partial<Omit<InstrumentSearchFragment, 'category' | 'symbol'>> & { name?: string | null };

/** The amounts that have their own currency. */
export type CurrencyField =
  'price' | 'taxes' | 'costs' | 'currentPrice' | 'amount' | 'nominalUnits';

/** Numbers are stored as text, "1234.5"; null if a rule has cleared them. */
export interface TransactionFormValues {
  instrument: FormInstrument | null;
  name: string;
  type: TransactionType;
  units: string;
  nominalUnits: string;
  price: string | null;
  /** The price of a bond, in percent of its par value. */
  relativePrice: string | null;
  costs: string;
  taxes: string;
  currentPrice: string;
  /** In milliseconds. */
  timestamp: number;
  description: string;
  destinationAddress: string;
  /** The ID of the portfolio; -1 is the aggregated one. */
  dashboard?: number;
  currencies: Record<CurrencyField, Currency>;
}

/** The options with which a form is opened. */
export interface TransactionFormOptions {
  /** Preselected when the form opens. */
  instrument?: FormInstrument | null;
  /** The transaction to edit; absent for a new one. */
  transaction?: TransactionFragment | null;
  /** The unsaved values of a form that was closed by the system. */
  draft?: Partial<TransactionFormValues>;
  /** The requests that may have stored these values. */
  requests?: readonly SaveRequest[];
  /** Called before a new transaction is requested. */
  onRequest?: () => Promise<void>;
  portfolioUUID: string | null;
  /** The category of the form's tab. */
  defaultCategory: InstrumentCategoryEnum;
  /** The name of the portfolio that is created for the first transaction. */
  name?: string;
  broker?: string;
  beforeSubmit?: () => void;
  /** Called when the transaction is stored, before the figures are refetched. */
  onStored?: () => void;
  onSubmitSuccess?: (operation: SubmitOperation) => void;
  onSubmitFail?: (error?: unknown) => void;
}

export type ChangeHandler = (value: unknown, field: string) => void;
/** Sets a value without running the rules; `field` may be a path such as "currencies.price". */
export type SetValue = (field: string, value: unknown) => void;

/** The props of a field's component. */
export interface TransactionFieldProps<Field extends TransactionFormField> {
  name: Field;
  value: TransactionFormValues[Field];
  error: string | undefined;
  disabled: boolean;
  onChange: ChangeHandler;
  label?: string;
  placeholder?: string;
  /** The text of a button beside the field. */
  action?: string;
  onAction?: () => void;
  locked?: boolean;
}

export interface TransactionFormState {
  /** The formatted total amount. */
  amount: string;
  errors: { [Field in TransactionFormField]?: string };
  values: TransactionFormValues;
  isEdit: boolean;
  /** Whether the user has entered or chosen anything since the form was opened or cleared. */
  isChanged: boolean;
  isValid: boolean;
  isCustom: boolean;
  isSubmitting: boolean;
  /** How often the user has tried to save. */
  submitCount: number;
  /** The types that can be chosen. */
  transactionTypes: TransactionType[];
  /** Whether only instruments that the portfolio holds can be chosen. */
  isPositionsBased: boolean;
  isAddingNewCustom: boolean;
  isSelectingCustomAllowed: boolean;
}

export interface TransactionFormActions {
  /** Returns the values without a suggested date and price, which are outdated on another day. */
  getEntered: () => Partial<TransactionFormValues>;
  /** Returns the requests that may have stored the current transaction. */
  getRequests: () => readonly SaveRequest[];
  /** Whether the last request has what the user has entered. */
  isRequested: () => boolean;
  /** Saves the form, and closes it or starts the next transaction. */
  handleSubmit: (operation: SubmitOperation) => Promise<void>;
  onChange: ChangeHandler;
  onCurrencyChange: (currency: string, field: string) => void;
  setIsAddingNewCustom: (update: boolean | ((isAdding: boolean) => boolean)) => void;
}

export interface TransactionFormFields {
  getFieldProps: <Field extends TransactionFormField>(field: Field) => TransactionFieldProps<Field>;
  getFieldVisibility: (field: TransactionFormField) => boolean;
}
