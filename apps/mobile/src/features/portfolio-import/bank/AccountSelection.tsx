import { type BankAccount, useOpenbankingContext } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { Alert } from '../../../components/Alert';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { BottomSheetFlatList } from '../../../controls/BottomSheet/BottomSheetFlatList';
import { useAndroidBackHandler } from '../../../controls/BottomSheet/use-android-back-handler';
import { Checkbox } from '../../../controls/Checkbox';

type Props = { accounts: readonly BankAccount[]; onSelect: (account: BankAccount) => void };

/**
 * Lets the user choose which account the portfolio belongs to. The sheet can't be closed without a
 * choice.
 */
export const AccountSelection = ({ accounts, onSelect }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const [chosen, setChosen] = useState<BankAccount>();
  return (
    <BottomSheet
      classes={{ content: styles.content }}
      enablePanDownToClose={false}
      hasList
      open
      title={accounts[0]?.broker_name ?? ''}
      withCloseButton={false}
    >
      <WayBack />
      <Typography>{t('portfolio_import:account_selection')}</Typography>
      <Alert
        localeProps={{ i18nKey: 'portfolio_import:account_selection_warning' }}
        type="warning"
      />
      <BottomSheetFlatList
        data={accounts}
        extraData={chosen}
        keyExtractor={({ account_id }) => String(account_id)}
        renderItem={({ item }) => {
          const isChosen = item.account_id === chosen?.account_id;
          return (
            <Touchable
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              onPress={() => setChosen(item)}
              style={styles.row}
            >
              <Typography style={styles.name} weight="bold">
                {item.account_name}
              </Typography>
              <View pointerEvents="none">
                <Checkbox aria-hidden focusable={false} value={isChosen} />
              </View>
            </Touchable>
          );
        }}
        style={styles.list}
      />
      <Button block disabled={!chosen} onPress={() => chosen && onSelect(chosen)} size="large">
        {t('transactions:import')}
      </Button>
    </BottomSheet>
  );
};

/** The Android back button leaves the bank's page together with this sheet. */
const WayBack = () => {
  const { goBack } = useOpenbankingContext();
  useAndroidBackHandler(() => {
    goBack();
    return true;
  });
  return null;
};

const useStyles = createDynamicStyles(({ palette }) => ({
  content: { gap: 16 },
  list: { flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    borderBottomWidth: 1,
    borderColor: palette.checkboxBorderBg,
  },
  name: { flex: 1 },
}));
