import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import { View } from 'react-native';
import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { SvgContainer } from '../../controls/SvgContainer';
import { Label } from '../../controls/TabView/Label';
import { TextWidthTabBar } from '../../controls/TabView/TextWidthTabBar';
import type { TabBarProps, TabLabelProps, TabRoute } from '../../controls/TabView/tabs';
import { openPortfolioImport } from '../../navigation/open-portfolio-import';
import { TEST_IDS } from '../../test-ids';
import type { getRequiredActionIcon } from './connection/required-action-icon';

/** The key of the tab that opens the import. It has no page. */
const NEW_DASHBOARD_TAB_KEY = 'new-dashboard';

export type PortfolioRoute = TabRoute & {
  /** Shown if the user has to do something about the portfolio's connection. */
  Icon?: ReturnType<typeof getRequiredActionIcon>;
};

/** The tabs of the portfolios, and a button that adds one. */
export const TabBarWithAdd = ({
  navigationState,
  onTabPress,
  ...props
}: TabBarProps<PortfolioRoute>) => {
  const { t } = useTranslation();
  const addPortfolio = useAuthPermission(openPortfolioImport);
  const addTab = {
    key: NEW_DASHBOARD_TAB_KEY,
    title: t('dashboard:add_new_portfolio_tab'),
    testID: TEST_IDS.PORTFOLIO_SCREEN.TAB_BAR_ADD_NEW,
  };
  return (
    <TextWidthTabBar
      {...props}
      navigationState={{ ...navigationState, routes: [...navigationState.routes, addTab] }}
      onTabPress={(event) => {
        if (event.route.key !== NEW_DASHBOARD_TAB_KEY) return onTabPress?.(event);
        event.preventDefault();
        addPortfolio();
      }}
      renderLabel={renderLabel}
    />
  );
};

const renderLabel = (props: TabLabelProps<PortfolioRoute>) => {
  const { key, Icon } = props.route;
  if (key !== NEW_DASHBOARD_TAB_KEY) {
    return (
      <View style={[styles.name, Icon && styles.marked]}>
        <Label {...props} />
        {Icon && <Badge Icon={Icon} />}
      </View>
    );
  }
  return (
    <View style={styles.add}>
      <SvgContainer color={props.color} size={20}>
        <PlusOutlined />
      </SvgContainer>
      <Label {...props} />
    </View>
  );
};

const Badge = ({ Icon }: { Icon: NonNullable<PortfolioRoute['Icon']> }) => {
  const { palette } = useTheme();
  return (
    <SvgContainer fill={palette.dashboardIconBg} size={16} style={styles.badge}>
      <Icon />
    </SvgContainer>
  );
};

const styles = RStyleSheet.create({
  // Names can be very short or long. Even then, the tab can be pressed, and leaves room for others.
  name: { alignItems: 'center', minWidth: 32, maxWidth: 220 },
  // Leaves space for the badge before the next tab.
  marked: { marginRight: 12 },
  badge: { position: 'absolute', top: -6, right: -16 },
  add: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
