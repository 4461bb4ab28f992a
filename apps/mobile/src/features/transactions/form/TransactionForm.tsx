/*
 * Shows the form for a transaction: a single form when editing, otherwise a tab view with one form
 * per category. The outer component first waits for the draft hook and shows a loader until it is
 * ready, and only then mounts the inner one, whose initial state depends on the draft. The inner
 * component holds the selected tab and the name of a custom asset, and hands the same callbacks
 * and kept-tab store to each form container. The busy flags come from the form context, so the
 * loader and the leave guard cover whichever form is saving or deleting.
 */
import { FeatureType, InstrumentCategoryEnum, type TransactionFragment } from '@korvane/gql';
import { getCategoryLocaleKey } from '@korvane/instruments';
import { TRANSACTION_FORM_CATEGORIES, useCachedDashboard } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { useDebouncedValue } from '@korvane/utils';
import { useState } from 'react';
import { ConnectionWarning } from '../../../components/ConnectionWarning';
import { ImportLoader } from '../../../components/ImportLoader';
import { getTransactionFormCategory } from '../../../components/transactions/form-categories';
import { Page } from '../../../controls/Page';
import { TabView } from '../../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../../controls/TabView/TextWidthTabBar';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { openPortfolioTab } from '../../../navigation/open-portfolio-tab';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { useTransactionFormContext } from './model/form-context';
import type { FormInstrument } from './model/types';
import { OwnAssetContext } from './own-asset';
import { type FormOrigin, TransactionFormContainer } from './TransactionFormContainer';
import { type FormDraft, useFormDraft } from './use-kept-form';
import { useKeptTabs } from './use-kept-tabs';
import { useLeaveGuard } from './use-leave-guard';

export type TransactionFormProps = FormOrigin & {
  /** The transaction to edit; absent for a new one. */
  transaction?: TransactionFragment;
  /** Preselected on the tab of `category`. */
  instrument?: FormInstrument;
  /**
   * Without it a given instrument is preselected on no tab. It plays no part in editing, where the
   * transaction's instrument decides.
   */
  category?: InstrumentCategoryEnum;
  /** The tab that is selected first. */
  defaultActiveTab?: InstrumentCategoryEnum;
};

/** Adds a transaction, with one tab for each asset category, or edits an existing one. */
export const TransactionForm = (props: TransactionFormProps) => {
  const { t } = useTranslation();
  const { ifStillHere } = useNavigation();
  // The default serves only the `close` given to the draft hook. `OpenForm` receives the props
  // unchanged, and the container applies the same default itself.
  const { transaction, instrument, navigateOnClose = openPortfolioTab } = props;
  const close = ifStillHere(navigateOnClose);
  const { isReady, draft, ...store } = useFormDraft({ transaction, instrument, close });
  if (!isReady) {
    return (
      <Page hasNavigation>
        <ImportLoader title={t('transactions:import_process')} />
      </Page>
    );
  }
  // The key remounts the form when a draft appears or goes away, because `OpenForm` reads the
  // draft's category only for its initial state.
  return <OpenForm {...props} draft={draft} key={draft ? 'draft' : 'new'} store={store} />;
};

type OpenFormProps = TransactionFormProps & {
  draft: FormDraft | undefined;
  /**
   * Passed on to `useKeptTabs` together with the selected category.
   */
  store: Pick<ReturnType<typeof useFormDraft>, 'keep' | 'forget'>;
};

const OpenForm = ({
  draft,
  store,
  transaction,
  instrument,
  category,
  defaultActiveTab,
  ...origin
}: OpenFormProps) => {
  const { t } = useTranslation();
  const { currentUUID, isDeleting, isSubmitting } = useTransactionFormContext();
  const isBusy = isSubmitting || isDeleting;
  const [question, onTypedChange] = useLeaveGuard(isBusy);
  // Most requests are too short for the loader to be read.
  const isSlow = useDebouncedValue(isBusy) && isBusy;
  // The draft's tab wins over `defaultActiveTab`, and without either it is the stock tab. A
  // category without a tab gives -1, which becomes 0. The setter is left out on purpose of the
  // value: it stays the first tab while `index` moves, so that only that form gets `isFirst` and
  // with it the autofocus.
  const [firstIndex] = useState(() => Math.max(0, indexOf(draft?.category ?? defaultActiveTab)));
  const [index, setIndex] = useState(firstIndex);
  const [ownAsset, setOwnAsset] = useState('');
  useConnectivityCancelled(origin.slug, FeatureType.MANUAL, !origin.slug);

  const edited = transaction?.instrument ?? instrument;
  // Undefined for a new transaction, which is what selects the tab view below.
  const editCategory = transaction && getTransactionFormCategory(edited?.category);
  // When editing there are no tabs, so the transaction's category counts and `index` is ignored.
  const selected = editCategory ?? TRANSACTION_FORM_CATEGORIES[index];
  const keptTabs = useKeptTabs({ ...store, selected });
  // `origin` is what remains of the props: the slug, the name, `navigateOnClose` and
  // `suppressSaveAndNew`.
  const tabProps = { ...origin, keptTabs, onTypedChange };
  // Sets the name and moves to the custom tab. The container of that tab reads the name from the
  // context and enters it into its form in an effect.
  const addOwnAsset = (name: string) => {
    setOwnAsset(name);
    setIndex(indexOf(InstrumentCategoryEnum.CUSTOM));
  };
  // The draft and the preselected instrument each go to the tab of their own category, so the
  // other tabs start without them. For example, with a draft for stocks the custom tab gets
  // `undefined`.
  return (
    <>
      <Page hasNavigation>
        {editCategory ? (
          <TransactionFormContainer
            {...tabProps}
            category={editCategory}
            draft={draft}
            instrument={transaction?.instrument}
            isFocused
            name={undefined}
            transaction={transaction}
          />
        ) : (
          <OwnAssetContext value={{ name: ownAsset, add: addOwnAsset }}>
            <TabView
              navigationState={{
                index,
                routes: TRANSACTION_FORM_CATEGORIES.map((key) => ({
                  key,
                  title: t(`tools:${getCategoryLocaleKey(key)}`),
                  testID: `${TEST_IDS.TRANSACTIONS.FORM_TAB}_${key}`,
                })),
              }}
              onIndexChange={setIndex}
              renderScene={({ route: { key } }) => (
                <TransactionFormContainer
                  {...tabProps}
                  category={key}
                  draft={key === draft?.category ? draft : undefined}
                  instrument={key === category ? edited : undefined}
                  isFirst={key === TRANSACTION_FORM_CATEGORIES[firstIndex]}
                  isFocused={key === selected}
                />
              )}
              TabBarComponent={TextWidthTabBar}
              testID={TEST_IDS.TABVIEW.TRANSACTION}
            />
          </OwnAssetContext>
        )}
        {isSlow && (
          <ImportLoader
            title={t(`transactions:${isDeleting ? 'delete_transaction' : 'import_process'}`)}
          />
        )}
      </Page>
      {question}
      <ConnectionWarning
        isEditing={Boolean(editCategory)}
        selectedDashboardKind={useCachedDashboard(currentUUID ?? '')?.kind}
      />
    </>
  );
};

/**
 * Typed with the whole enum, so that `indexOf` also accepts a category that has no tab.
 */
const TABS: readonly InstrumentCategoryEnum[] = TRANSACTION_FORM_CATEGORIES;

/**
 * The default replaces only `undefined`. A category without a tab gives -1, so callers have to
 * clamp the result or be sure that the tab exists.
 */
const indexOf = (category: InstrumentCategoryEnum = InstrumentCategoryEnum.STOCK) =>
  TABS.indexOf(category);
