import { usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { EyeOffOutlined } from '@korvane/ui-kit/icons/EyeOffOutlined';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';
import type { StyleProp, ViewStyle } from 'react-native';
import { TEST_IDS } from '../../../test-ids';

/** A button that hides or shows the amounts of a portfolio. */
export const ValuesVisibilitySwitcher = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { covered, setCovered } = usePortfolioContext();
  return (
    <Button
      accessibilityState={{ expanded: !covered }}
      color="link"
      iconStart={covered ? <EyeOffOutlined /> : <EyeOutlined />}
      onPress={() => setCovered(!covered)}
      size="small"
      style={style}
      testID={TEST_IDS.PORTFOLIO_SCREEN.VISIBILIY_SWITCHER}
      type="plaintext"
    >
      {t(covered ? 'shared:show' : 'shared:hide')}
    </Button>
  );
};
