import { ConnectivityTracker } from '@korvane/connections';
import { FeatureType, InstrumentCategoryEnum, type TransactionFragment } from '@korvane/gql';
import { useDashboardRefetch } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Toast, useMountEffect } from '@korvane/utils';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { leavePortfolioImportBehind } from '../../../navigation/open-portfolio-import';
import { openPortfolioTab } from '../../../navigation/open-portfolio-tab';
import { closeFormsBelow } from '../../../navigation/open-transaction-form';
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
import { TransactionFormView } from './view/TransactionFormView';

export type FormOrigin = {
  /** The slug of the import that led to the form; also the broker of a new portfolio. */
  slug?: string;
  /** The name of a new portfolio. */
  name?: string;
  /** Called after saving; by default the portfolio tab opens. */
  navigateOnClose?: () => void;
  /** Hides the button that saves and starts the next transaction. */
  suppressSaveAndNew?: boolean;
};

type Props = FormOrigin & {
  category: InstrumentCategoryEnum;
  /** The transaction to edit; absent for a new one. */
  transaction?: TransactionFragment;
  instrument?: FormInstrument | null;
  /** The unsaved values of an ended session. */
  draft?: Partial<TransactionFormValues>;
  /** Whether the form's tab is the selected one. */
  isFocused: boolean;
  /** Whether the form's tab was selected first. */
  isFirst?: boolean;
  /** Called when the tab gets unsaved input or no longer has any. */
  onTypedChange: (tab: string, isTyped: boolean) => void;
};

/** Connects a form to its screen: reports, navigates and refetches after saving and deleting. */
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
  const navigation = useNavigation();
  const { currentUUID, setIsSubmitting } = useTransactionFormContext();
  const { refetchDashboard } = useDashboardRefetch();
  /** Whether the current values are stored, so that they aren't kept as a draft. */
  const isStored = useRef(false);

  /** Another screen stays open, which for instance a push message has opened above the form. */
  const close = () => {
    if (!navigation.isFocused()) closeFormsBelow();
    else if (transaction) navigation.goBack();
    else navigateOnClose();
  };
  const form = useTransactionForm({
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
        closeFormsBelow();
      } else close();
    },
  });
  const { values, isChanged, isEdit, isSubmitting } = form.state;
  useTransactionFormHeader(values.dashboard, isEdit, isFocused, isSubmitting);
  useOwnAssetName(category, form.actions.onChange);
  const { getEntered } = form.actions;
  useKeepAtSessionEnd({ category, getEntered, isChanged, isFocused, isStored, transaction });
  useMountEffect(() => {
    if (draft) onTypedChange(category, true);
  });

  const finishDeletion = async () => {
    // The transaction is deleted even if the refetch fails or takes too long.
    if (currentUUID) await waitForFigures(refetchDashboard(currentUUID));
    Toast.success({ text: t('transactions:delete_success') });
    close();
  };
  return (
    <TransactionFormView
      autoFocus={isFirst}
      category={category}
      form={form}
      id={transaction?.id}
      isShown={isFocused && !isEdit}
      onDeleteCompleted={finishDeletion}
      onTyped={() => onTypedChange(category, true)}
      suppressSaveAndNew={suppressSaveAndNew}
    />
  );
};

/** After a search without results, the text searched for becomes the name of the custom asset. */
const useOwnAssetName = (category: InstrumentCategoryEnum, onChange: ChangeHandler) => {
  const { name } = use(OwnAssetContext);
  const take = useEffectEvent((text: string) => onChange(text, TransactionFormField.NAME));
  useEffect(() => {
    if (name && category === InstrumentCategoryEnum.CUSTOM) take(name);
  }, [category, name]);
};
