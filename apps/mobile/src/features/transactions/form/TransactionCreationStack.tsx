/*
 * Puts the transaction form and the instrument search into one navigation stack. Both screens are
 * rendered below a single form provider, which takes the portfolio and the route key from the
 * stack's own route, so they share its state. The form screen shows either the plain form or, as a
 * step of the onboarding, a variant that finishes the onboarding when it closes.
 */
import { makeScreen } from '../../../navigation/make-screen';
import { makeStack } from '../../../navigation/make-stack';
import { NativeStack } from '../../../navigation/NativeStack';
import { finishOnboarding } from '../../../navigation/open-portfolio-tab';
import { ROUTE } from '../../../navigation/route';
import { NATIVE_MODAL_SCREEN_OPTIONS } from '../../../navigation/screen-options';
import { TransactionFormProvider } from './model/form-context';
import { withSuppressSaveAndNew } from './model/with-suppress-save-and-new';
import { TransactionInstrumentSearchScreen } from './search/TransactionInstrumentSearchScreen';
import { TransactionForm, type TransactionFormProps } from './TransactionForm';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.TRANSACTION_CREATION.FORM]: FormScreenProps;
    [ROUTE.TRANSACTION_CREATION.stack]: { portfolioUUID?: string | null };
  }
}

const { TRANSACTION_CREATION } = ROUTE;

type FormScreenProps = TransactionFormProps & {
  /** Whether the form is a step of the onboarding. */
  isOnboarding?: boolean;
};

/**
 * Wrapped once at module level. Wrapping it while rendering would create a new component type each
 * time, and React would remount the form and lose what was typed.
 */
const SingleEntryForm = withSuppressSaveAndNew(TransactionForm);

const TransactionFormScreen = makeScreen(function TransactionFormFactory({
  isOnboarding,
  ...props
}: FormScreenProps) {
  if (!isOnboarding) return <TransactionForm {...props} />;
  // `navigateOnClose` stands after the spread, so it replaces one that came with the route params.
  return <SingleEntryForm {...props} navigateOnClose={finishOnboarding} />;
});

const SCREENS = [
  { name: TRANSACTION_CREATION.FORM, component: TransactionFormScreen },
  {
    name: TRANSACTION_CREATION.INSTRUMENT_SEARCH,
    component: TransactionInstrumentSearchScreen,
    options: NATIVE_MODAL_SCREEN_OPTIONS,
  },
];

type Props = { route: { key: string; params?: { portfolioUUID?: string | null } } };

/** The screens that add and edit transactions. */
export const TransactionCreationStack = makeStack(function TransactionCreation({ route }: Props) {
  return (
    <TransactionFormProvider portfolioUUID={route.params?.portfolioUUID} routeKey={route.key}>
      <NativeStack screens={SCREENS} />
    </TransactionFormProvider>
  );
});
