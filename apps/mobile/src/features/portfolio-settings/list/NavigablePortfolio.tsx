import type { RequiredAction } from '@korvane/connections';
import { RStyleSheet, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { SvgContainer } from '../../../controls/SvgContainer';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { getRequiredActionIcon } from '../../portfolio/connection/required-action-icon';
import { DASHBOARD_SETTINGS_ITEM_HEIGHT } from '../sizes';

type Props = {
  name: string;
  uuid: string;
  /** What the user has to do about the portfolio's connection. */
  requiredAction: RequiredAction | null;
};

export const NavigablePortfolio = ({ name, uuid, requiredAction }: Props) => {
  const { navigate } = useNavigation();
  const { palette } = useTheme();
  const Icon = getRequiredActionIcon(requiredAction);
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => navigate(ROUTE.DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS, { uuid })}
      style={styles.row}
      testID={TEST_IDS.DASHBOARD_SETTINGS.OPEN_PORTFOLIO_SETTINGS}
    >
      {Icon && (
        <SvgContainer fill={palette.dashboardIconBg} size={22} style={styles.icon}>
          <Icon />
        </SvgContainer>
      )}
      <Typography.Headline numberOfLines={1} size="medium" style={styles.name}>
        {name}
      </Typography.Headline>
      <SvgContainer>
        <ChevronRightOutlined />
      </SvgContainer>
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: DASHBOARD_SETTINGS_ITEM_HEIGHT },
  icon: { marginRight: 8 },
  name: { flex: 1 },
});
