import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import type { StyleProp, ViewStyle } from 'react-native';
import { openPortfolioImport } from '../../../navigation/open-portfolio-import';
import { TEST_IDS } from '../../../test-ids';

type Props = {
  style?: StyleProp<ViewStyle>;
  /** Called after the import was opened. */
  onPress?: () => void;
};

export const AddAnotherButton = ({ style, onPress }: Props) => {
  const { t } = useTranslation();
  return (
    <Button
      iconStart={<PlusOutlined />}
      onPress={() => {
        openPortfolioImport();
        onPress?.();
      }}
      size="hero"
      style={[styles.button, style]}
      testID={TEST_IDS.DASHBOARD_SETTINGS.ADD_ANOTHER_PORTFOLIO}
    >
      {t('dashboard:add_another_portfolio')}
    </Button>
  );
};

const styles = RStyleSheet.create({ button: { marginTop: 20 } });
