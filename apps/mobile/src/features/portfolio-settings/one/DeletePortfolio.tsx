import { useDashboardDeletion } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { upperFirst } from 'es-toolkit/string';
import type { StyleProp, ViewStyle } from 'react-native';
import { openPortfolioTab } from '../../../navigation/open-portfolio-tab';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';

type Props = {
  uuid: string;
  /** Whether the user has no other portfolio. */
  isLast: boolean;
  style?: StyleProp<ViewStyle>;
};

export const DeletePortfolio = ({ uuid, isLast, style }: Props) => {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const [question, ask] = useDashboardDeletion({
    confirmationTitle: t('dashboard:delete_portfolio'),
    confirmationText: t('dashboard:delete_portfolio_text'),
    confirmationClose: upperFirst(t('shared:close')),
    // Waits until the confirmation has started to close.
    onBeforeDelete: () => (isLast ? void setTimeout(openPortfolioTab) : goBack()),
  });
  return (
    <>
      <Touchable
        accessibilityRole="button"
        onPress={() => ask(uuid)}
        style={[styles.button, style]}
        testID={TEST_IDS.DASHBOARD_SETTINGS.DELETE_DASHBOARD}
      >
        <Typography align="center" color="error" weight="bold">
          {t('dashboard:delete_portfolio')}
        </Typography>
      </Touchable>
      {question}
    </>
  );
};

const styles = RStyleSheet.create({ button: { padding: 16 } });
