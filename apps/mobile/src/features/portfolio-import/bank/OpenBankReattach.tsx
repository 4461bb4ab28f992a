import {
  ConnectivityTracker,
  CustomSlug,
  getOverview,
  getPortfolioImportOption,
  isSlugWebFormCompatible,
} from '@korvane/connections';
import {
  ConnectionFlow,
  FeatureType,
  PortfolioImportCategory,
  PortfolioImportType,
} from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useCountry } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { Toast, useMountEffect } from '@korvane/utils';
import { useEffect, useEffectEvent, useState } from 'react';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { useNavigation } from '../../../navigation/use-navigation';
import { type ImportChoice, ImportLocation } from '../picker/choices';
import { PortfolioImportList } from '../picker/PortfolioImportList';
import { PortfolioImportSearch } from '../picker/PortfolioImportSearch';
import { PlainSearchHeader } from '../picker/SearchHeader';
import { useBicSelection } from './use-bic-selection';

const { stack, SAFETY_DISCLAIMER, WEB_FORM_API_CONNECTION_FORM } = ROUTE.PORTFOLIO_IMPORT;
const flow = ConnectionFlow.REATTACH;

/** Connects an existing portfolio with a bank. */
export const OpenBankReattach = ({ portfolioUUID }: { portfolioUUID?: string }) => {
  const { t } = useTranslation();
  const [choice, setChoice] = useState<ImportChoice>();
  const explain = useExplanation(choice);
  const { bicSelectionNode, toOpenBankingFlow } = useBicSelection(
    choice?.payload?.bics ?? [],
    explain,
  );
  useMountEffect(ConnectivityTracker.started);
  useConnectivityCancelled();

  // Runs after the render, because the branches come from the latest choice.
  const chooseBranch = useEffectEvent(toOpenBankingFlow);
  useEffect(() => {
    if (choice) chooseBranch();
  }, [choice]);

  const select = (next: ImportChoice) => {
    const { slug, payload } = next;
    if (slug === CustomSlug.KORVANE || !payload) return;
    if (!isSlugWebFormCompatible(slug)) return setChoice(next);
    const params = { slug, flow, portfolioUUID };
    navigate(stack, { ...params, screen: WEB_FORM_API_CONNECTION_FORM, params });
  };
  return (
    <>
      <PortfolioImportSearch
        header={<PlainSearchHeader>{t('portfolio_import:connect_account')}</PlainSearchHeader>}
        onBrokerSelection={select}
        suppressManual
      >
        <PortfolioImportList
          category={PortfolioImportCategory.BROKERS}
          location={ImportLocation.SEARCH}
          onBrokerSelection={select}
          suppressManual
        />
      </PortfolioImportSearch>
      {bicSelectionNode}
    </>
  );
};

/** Returns a function that opens the screen about the bank's access to data. */
const useExplanation = (choice: ImportChoice | undefined) => {
  const queryClient = useQueryClient();
  const location = useCountry();
  const { ifStillHere } = useNavigation();
  return async (id: number) => {
    if (!choice) return;
    const { slug, payload } = choice;
    const type = PortfolioImportType.CONNECT;
    const data = await getPortfolioImportOption({ queryClient, broker: slug, location, type });
    if (!data) Toast.error();
    if (!data?.option) return;
    const overview = getOverview(data.option.features);
    const params = { id, overview, type: FeatureType.OPENBANKING, name: payload?.name, slug };
    ifStillHere(() => navigate(stack, { flow, screen: SAFETY_DISCLAIMER, params }))();
  };
};
