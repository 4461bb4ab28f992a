/*
 * Shows a checkbox with an explanation below it. The parent holds the choice, and gets each change
 * through onChange.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Checkbox } from '../../controls/Checkbox';

/**
 * The kind is part of two translation keys: "pin" reads import_via_api_store_pin and
 * import_via_api_store_pin_info. Another kind needs both texts.
 */
type Props = { kind: 'password' | 'pin'; value: boolean; onChange(value: boolean): void };

/** Lets the user choose whether the server stores the credentials for later updates. */
export const StoreCredentials = ({ kind, value, onChange }: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.choice}>
      <Checkbox
        onChange={onChange}
        text={t(`portfolio_import:import_via_api_store_${kind}`)}
        value={value}
      />
      <Typography color="secondary" size="medium">
        {t(`portfolio_import:import_via_api_store_${kind}_info`)}
      </Typography>
    </View>
  );
};

const styles = RStyleSheet.create({ choice: { gap: 8 } });
