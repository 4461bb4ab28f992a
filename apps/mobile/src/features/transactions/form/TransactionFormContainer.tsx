import { ConnectivityTracker } from '@korvane/connections';
import { FeatureType, InstrumentCategoryEnum, type TransactionFragment } from '@korvane/gql';
import { useDashboardRefetch } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Toast, useMountEffect } from '@korvane/utils';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { leavePortfolioImportBehind } from '../../../navigation/open-portfolio-import';
import { openPortfolioTab } from '../../../navigation/open-portfolio-tab';
import { useNavigation } from '../../../navigation/use-navigation';
import { clearTransactionForm } from '../../../store/drafts-slice';
import { useTransactionFormContext } from './model/form-context';
import { waitForFigures } from './model/short-waits';
import {
  type ChangeHandler,
  type FormInstrument,
  SubmitOperation,
  TransactionFormField,
  type TransactionFormValues,
} from './model/types';
import { useTransactionForm } from './model/use-transaction-form';
import { OwnAssetContext } from './own-asset';
import { useKeepAtSessionEnd } from './use-kept-form';
import { useTransactionFormHeader } from './use-transaction-form-header';
import { TransactionFormView, type TransactionFormViewHandle } from './view/TransactionFormView';

export type FormOrigin = {
  /** The import that offered to enter things by hand; also the broker of a new portfolio. */
  slug?: string;
  /** The name of a new portfolio. */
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
  /** What had been entered when the last session ended. */
  draft?: Partial<TransactionFormValues>;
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
  draft,
  isFocused,
  isFirst = false,
  onTypedChange,
  slug,
  name,
  navigateOnClose = openPortfolioTab,
  suppressSaveAndNew,
}: Props) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useNavigation();
  const { currentUUID, setIsSubmitting } = useTransactionFormContext();
  const { refetchDashboard } = useDashboardRefetch();
  /** What stands in the form is saved, and must not be saved again. */
  const isStored = useRef(false);
  const view = useRef<TransactionFormViewHandle>(null);

  const { state, actions, fields } = useTransactionForm({
    instrument,
    transaction,
    draft,
    portfolioUUID: currentUUID,
    defaultCategory: category,
    name,
    broker: slug,
    beforeSubmit() {
      Toast.hideError();
      setIsSubmitting(true);
    },
    onSubmitFail(error) {
      if (slug) ConnectivityTracker.failed(slug, FeatureType.MANUAL, error);
      setIsSubmitting(false);
    },
    onStored() {
      isStored.current = true;
      dispatch(clearTransactionForm());
    },
    onSubmitSuccess(operation) {
      isStored.current = false;
      setIsSubmitting(false);
      onTypedChange(category, false);
      if (slug) ConnectivityTracker.finished(slug, FeatureType.MANUAL);
      if (operation === SubmitOperation.SAVE_AND_NEW) {
        leavePortfolioImportBehind();
        view.current?.scrollToTop();
      } else if (transaction) goBack();
      else navigateOnClose();
    },
  });
  const { values, isChanged, isEdit, isSubmitting } = state;
  useTransactionFormHeader(values.dashboard, isEdit, isFocused, isSubmitting);
  useOwnAssetName(category, actions.onChange);
  useKeepAtSessionEnd({ category, isChanged, isFocused, isStored, transaction, values });
  useMountEffect(() => {
    if (draft) onTypedChange(category, true);
  });

  const finishDeletion = async () => {
    // What is shown follows; the entry is gone in any case.
    if (currentUUID) await waitForFigures(refetchDashboard(currentUUID));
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
      onSubmit={actions.handleSubmit}
      onTyped={() => onTypedChange(category, true)}
      ref={view}
      suppressSaveAndNew={suppressSaveAndNew}
    />
  );
};

/** The name for which no market had anything is where the asset is entered. */
const useOwnAssetName = (category: InstrumentCategoryEnum, onChange: ChangeHandler) => {
  const { name } = use(OwnAssetContext);
  const take = useEffectEvent((text: string) => onChange(text, TransactionFormField.NAME));
  useEffect(() => {
    if (name && category === InstrumentCategoryEnum.CUSTOM) take(name);
  }, [category, name]);
};
