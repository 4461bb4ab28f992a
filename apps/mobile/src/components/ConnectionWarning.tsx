import { WEB_FORM_DASHBOARD_KINDS } from '@korvane/connections';
import { DashboardKind } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { includes } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Bold } from '../controls/Bold';
import { BottomSheet } from '../controls/BottomSheet/BottomSheet';
import { openPortfolioImport } from '../navigation/open-portfolio-import';

type Props = {
  /** Type of the selected portfolio. */
  selectedDashboardKind?: DashboardKind | null;
  /** Existing transactions can be edited without a warning. */
  isEditing?: boolean;
};

const WARNED_KINDS = [DashboardKind.OPEN_BANKING, ...WEB_FORM_DASHBOARD_KINDS] as const;

/** Warns that the next automatic update of the portfolio will undo manual entries. */
export const ConnectionWarning = ({ selectedDashboardKind, isEditing = false }: Props) => {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Screens below the open one may be mounted together with it, for instance after a sign-in.
  const isFocused = useIsFocused();
  // Warns again when the type of portfolio changes, but not for another portfolio of the same type.
  useEffect(() => {
    if (includes(WARNED_KINDS, selectedDashboardKind) && !isEditing) setOpen(true);
  }, [selectedDashboardKind, isEditing]);
  return (
    <BottomSheet
      onClose={close}
      open={isOpen && isFocused}
      title={t('transactions:ob_warning_title')}
    >
      <Bold i18nKey="transactions:ob_warning" />
      <View style={styles.choices}>
        <Button block onPress={close} size="hero" type="outlined">
          {t('transactions:add_transaction')}
        </Button>
        <Button
          block
          onPress={() => {
            openPortfolioImport();
            close();
          }}
          size="hero"
          textTransform="capitalize"
        >
          {t('portfolio_import:create_new_dashboard')}
        </Button>
      </View>
    </BottomSheet>
  );
};

const styles = RStyleSheet.create({ choices: { gap: 16, marginTop: 40 } });
