import { useTranslation } from '@korvane/translations';
import { Button, Typography } from '@korvane/ui-kit';
import { TransLink } from '../../../components/TransLink';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { TEST_IDS } from '../../../test-ids';

type Props = { isOpened: boolean; close: () => void; onConfirm: () => void };

/** Explains that a connection adds transactions automatically. */
export const ApiConnectionConfirmation = ({ isOpened, close, onConfirm }: Props) => {
  const { t } = useTranslation();
  const explanation = (['explanation', 'article'] as const)
    .map((part) => `${t(`portfolio_import:auto_transactions_${part}`)} `)
    .join('');
  return (
    <BottomSheet onClose={close} open={isOpened} title={t('transactions:auto_created_transaction')}>
      <Typography>
        {explanation}
        <TransLink
          href={t('help_articles:how_to_add_openbanking_to_existing_portfolio')}
          testID={TEST_IDS.DASHBOARD_SETTINGS.LINK_TO_RECONNECTION_ARTICLE}
        >
          {t('portfolio_import:article')}
        </TransLink>
      </Typography>
      <Button
        block
        onPress={() => {
          close();
          onConfirm();
        }}
        size="large"
        style={{ marginTop: 40 }}
        testID={TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_ACTION_BUTTON}
      >
        {t('portfolio_import:import_anyways')}
      </Button>
    </BottomSheet>
  );
};
