import { useDashboardOverviewField } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { useLayoutEffect } from 'react';
import { useDashboardUUID } from '../../../components/transactions/use-dashboard-uuid';
import { HeaderPart } from '../../../navigation/HeaderPart';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';

const { PORTFOLIO_IMPORT } = ROUTE;

/** Sets the header of the form for the selected tab. */
export const useTransactionFormHeader = (
  /** The ID of the portfolio. */
  dashboard: number | undefined,
  isEdit: boolean,
  isFocused: boolean,
  disabled: boolean,
) => {
  const { t } = useTranslation();
  const { setOptions, navigate } = useNavigation();
  const portfolioUUID = useDashboardUUID()(dashboard);
  const hasFileImport = useDashboardOverviewField(portfolioUUID ?? '', 'is_pdf_import_available');
  const canUpload = Boolean(hasFileImport && portfolioUUID && !isEdit);

  useLayoutEffect(() => {
    if (!isFocused) return;
    const upload = () =>
      navigate(PORTFOLIO_IMPORT.stack, {
        screen: PORTFOLIO_IMPORT.FILE,
        params: { slug: undefined, name: undefined },
        portfolioUUID,
      });
    setOptions({
      title: t(`transactions:${isEdit ? 'update_transaction' : 'add_transaction'}`),
      headerRight: () =>
        canUpload && (
          <HeaderPart side="right">
            <Button color="link" disabled={disabled} onPress={upload} type="plaintext">
              {t('tools:upload_pdf')}
            </Button>
          </HeaderPart>
        ),
    });
  }, [canUpload, disabled, isEdit, isFocused, navigate, portfolioUUID, setOptions, t]);
};
