import { ConnectivityTracker } from '@korvane/connections';
import { FeatureType, InstrumentCategoryEnum, type TransactionFragment } from '@korvane/gql';
import { useDashboardRefetch } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Toast, useMountEffect } from '@korvane/utils';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { leavePortfolioImportBehind } from '../../../navigation/open-portfolio-import';
import { openPortfolioTab } from '../../../navigation/open-portfolio-tab';
import { closeFormsBelow } from '../../../navigation/open-transaction-form';
import { useNavigation } from '../../../navigation/use-navigation';
import { useTransactionFormContext } from './model/form-context';
import { waitForFigures } from './model/short-waits';
import {
  type ChangeHandler,
  type FormInstrument,
  SubmitOperation,
  TransactionFormField,
} from './model/types';
import { useTransactionForm } from './model/use-transaction-form';
import { OwnAssetContext } from './own-asset';
import type { FormDraft } from './use-kept-form';
import { type KeptTabs, useKeptTab } from './use-kept-tabs';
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
  /** The unsaved values of a form that was closed by the system. */
  draft?: FormDraft;
  /** Whether the form's tab is the selected one. */
  isFocused: boolean;
  /** Whether the form's tab was selected first. */
  isFirst?: boolean;
  /** Called when the tab gets unsaved input or no longer has any. */
  onTypedChange: (tab: string, isTyped: boolean) => void;
  keptTabs: KeptTabs;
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
  keptTabs,
  slug,
  name,
  navigateOnClose = openPortfolioTab,
  suppressSaveAndNew,
}: Props) => {
  const { t } = useTranslation();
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
    draft: draft?.values,
    requests: draft?.requests,
    onRequest: keptTabs.renew,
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
      keptTabs.renew();
    },
    onSubmitSuccess(operation) {
      setIsSubmitting(false);
      onTypedChange(category, false);
      if (slug) ConnectivityTracker.finished(slug, FeatureType.MANUAL);
      if (operation === SubmitOperation.SAVE_AND_NEW) {
        isStored.current = false;
        leavePortfolioImportBehind();
        closeFormsBelow();
      } else close();
    },
  });
  const { values, isEdit, isSubmitting } = form.state;
  useTransactionFormHeader(values.dashboard, isEdit, isFocused, isSubmitting);
  useOwnAssetName(category, form.actions.onChange);
  useKeptTab(keptTabs, category, form, isStored);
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
