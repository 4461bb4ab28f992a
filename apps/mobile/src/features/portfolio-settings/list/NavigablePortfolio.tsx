import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { SvgContainer } from '../../../ui-kit/SvgContainer';
import { DASHBOARD_SETTINGS_ITEM_HEIGHT } from '../sizes';

export const NavigablePortfolio = ({ name, uuid }: { name: string; uuid: string }) => {
  const { navigate } = useNavigation();
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => navigate(ROUTE.DASHBOARD_SETTINGS.PORTFOLIO_SETTINGS, { uuid })}
      style={styles.row}
      testID={TEST_IDS.DASHBOARD_SETTINGS.OPEN_PORTFOLIO_SETTINGS}
    >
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
  name: { flex: 1 },
});
