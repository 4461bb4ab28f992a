import { FeatureType, InstrumentCategoryEnum, type TransactionFragment } from '@korvane/gql';
import { useDashboardRefetch } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { ROUTE } from '../../../navigation/route';
import { replaceToMountedStack } from '../../../navigation/service';
import { useNavigation } from '../../../navigation/use-navigation';
import { ConnectivityTracker } from '../../../pending/connection-tracking';
import { useTransactionFormContext } from './model/form-context';
import {
  type ChangeHandler,
  type FormInstrument,
  SubmitOperation,
  TransactionFormField,
} from './model/types';
import { usePositionChange } from './model/use-refetch-after-transaction';
import { useTransactionForm } from './model/use-transaction-form';
import { OwnAssetContext } from './own-asset';
import { useTransactionFormHeader } from './use-transaction-form-header';
import { TransactionFormView, type TransactionFormViewHandle } from './view/TransactionFormView';

const { MAIN } = ROUTE;

export type FormOrigin = {
  /** Of the import that offered to enter things by hand; also the broker of a new portfolio. */
  slug?: string;
  /** Of a new portfolio. */
  name?: string;
  /** Takes the place of the way to the portfolios. */
  navigateOnClose?: () => void;
  /** The form takes one entry and ends. */
  suppressSaveAndNew?: boolean;
};

type Props = FormOrigin & {
  category: InstrumentCategoryEnum;
  /** To be changed. */
  transaction?: TransactionFragment;
  instrument?: FormInstrument | null;
  /** Its tab is the one that is shown. */
  isFocused: boolean;
  /** Its tab is the one with which the screen begins. */
  isFirst?: boolean;
  /** There is, or isn't, something typed that would be lost. */
  onTypedChange: (tab: string, isTyped: boolean) => void;
};

/** Stands between one form and the screen: what happens when something was saved or deleted. */
export const TransactionFormContainer = ({
  category,
  transaction,
  instrument,
  isFocused,
  isFirst = false,
  onTypedChange,
  slug,
  name,
  navigateOnClose = openPortfolios,
  suppressSaveAndNew,
}: Props) => {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const { currentUUID, setIsSubmitting } = useTransactionFormContext();
  const { refetchDashboard } = useDashboardRefetch();
  const refetchPosition = usePositionChange(transaction);
  const view = useRef<TransactionFormViewHandle>(null);

  const { state, actions, fields } = useTransactionForm({
    instrument,
    transaction,
    portfolioUUID: currentUUID,
    defaultCategory: category,
    name,
    broker: slug,
    beforeSubmit: () => setIsSubmitting(true),
    onSubmitFail(error) {
      if (slug) ConnectivityTracker.failed(slug, FeatureType.MANUAL, error);
      setIsSubmitting(false);
    },
    onSubmitSuccess(operation) {
      setIsSubmitting(false);
      onTypedChange(category, false);
      if (slug) ConnectivityTracker.finished(slug, FeatureType.MANUAL);
      if (operation === SubmitOperation.SAVE_AND_NEW) view.current?.scrollToTop();
      else if (transaction) goBack();
      else navigateOnClose();
    },
  });
  const { values, isEdit, isSubmitting } = state;
  useTransactionFormHeader(values.dashboard, isEdit, isFocused, isSubmitting);
  useOwnAssetName(category, actions.onChange);

  const finishDeletion = async () => {
    // What is shown follows; the entry is gone in any case.
    if (currentUUID) await refetchDashboard(currentUUID).catch(Logger.error);
    refetchPosition(values.instrument?.symbol);
    Toast.success({ text: t('transactions:delete_success') });
    goBack();
  };
  return (
    <TransactionFormView
      {...state}
      {...actions}
      {...fields}
      autoFocus={isFirst}
      category={category}
      id={transaction?.id}
      isShown={isFocused && !isEdit}
      onDeleteCompleted={finishDeletion}
      onSubmit={(operation) => {
        actions.setOperationType(operation);
        actions.handleSubmit();
      }}
      onTyped={() => onTypedChange(category, true)}
      ref={view}
      suppressSaveAndNew={suppressSaveAndNew}
    />
  );
};

const openPortfolios = () =>
  replaceToMountedStack(MAIN.stack, {
    screen: MAIN.DASHBOARD.stack,
    params: { screen: MAIN.DASHBOARD.DASHBOARD },
  });

/** The name for which no market had anything is where the asset is entered. */
const useOwnAssetName = (category: InstrumentCategoryEnum, onChange: ChangeHandler) => {
  const { name } = use(OwnAssetContext);
  const take = useEffectEvent((text: string) => onChange(text, TransactionFormField.NAME));
  useEffect(() => {
    if (name && category === InstrumentCategoryEnum.CUSTOM) take(name);
  }, [category, name]);
};
