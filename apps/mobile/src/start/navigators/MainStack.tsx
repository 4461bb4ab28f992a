import { IS_IOS, IS_WEB } from '@korvane/platform';
import { type TextKey, useTranslation } from '@korvane/translations';
import { browserStyle, px2dp, useTheme } from '@korvane/ui-kit';
import { HomeOutlined } from '@korvane/ui-kit/icons/HomeOutlined';
import { PieChartOutlined } from '@korvane/ui-kit/icons/PieChartOutlined';
import { SearchOutlined } from '@korvane/ui-kit/icons/SearchOutlined';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { UserOutlined } from '@korvane/ui-kit/icons/UserOutlined';
import {
  BottomTabBar,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgContainer } from '../../controls/SvgContainer';
import { makeStack } from '../../navigation/make-stack';
import { ROUTE } from '../../navigation/route';
import { TEST_IDS } from '../../test-ids';
import { PortfolioTabBarButton } from './PortfolioTabBarButton';
import { ProfileTabBarButton } from './ProfileTabBarButton';
import { TabBarButton, type TabBarButtonProps } from './TabBarButton';
import { TAB_STACKS } from './tab-stacks';

type Tab = {
  name: keyof typeof TAB_STACKS;
  Icon: ComponentType;
  /** For screen readers, because tabs have only icons. */
  labelKey: TextKey;
  testID: string;
  Button?: ComponentType<TabBarButtonProps>;
};

const { MAIN } = ROUTE;

const TABS: Tab[] = [
  {
    name: MAIN.HOME.stack,
    Icon: HomeOutlined,
    labelKey: 'navigation:home',
    testID: TEST_IDS.MAIN_STACK.FEED,
  },
  {
    name: MAIN.SEARCH.stack,
    Icon: SearchOutlined,
    labelKey: 'navigation:search',
    testID: TEST_IDS.MAIN_STACK.SEARCH,
  },
  {
    name: MAIN.DASHBOARD.stack,
    Icon: PieChartOutlined,
    labelKey: 'navigation:portfolio',
    testID: TEST_IDS.MAIN_STACK.PORTFOLIO,
    Button: PortfolioTabBarButton,
  },
  {
    name: MAIN.MARKETS.stack,
    Icon: StarOutlined,
    labelKey: 'navigation:markets',
    testID: TEST_IDS.MAIN_STACK.MARKETS,
  },
  {
    name: MAIN.MY_PROFILE.stack,
    Icon: UserOutlined,
    labelKey: 'navigation:profile',
    testID: TEST_IDS.MAIN_STACK.PROFILE,
    Button: ProfileTabBarButton,
  },
];

const Tabs = createBottomTabNavigator();

const MainStackPlain = ({ route }: { route: { params?: { initialRouteName?: string } } }) => {
  const { t } = useTranslation();
  const initialRouteName = route.params?.initialRouteName;
  const options = useTabBarOptions();

  return (
    <Tabs.Navigator
      // In a browser, going back opens the previous tab; on phones, it opens the first one.
      backBehavior={IS_WEB ? 'history' : 'firstRoute'}
      initialRouteName={
        TABS.some(({ name }) => name === initialRouteName) ? initialRouteName : undefined
      }
      screenOptions={({ navigation, route: tab }) => {
        const { routes, index } = navigation.getState();
        return {
          ...options,
          ...BEFORE_SCREENS,
          sceneStyle: routes[index]?.key !== tab.key && COVERED,
        };
      }}
      tabBar={renderTabBar}
    >
      {TABS.map(({ name, Icon, labelKey, testID, Button = TabBarButton }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={TAB_STACKS[name]}
          options={{
            tabBarAccessibilityLabel: t(labelKey),
            tabBarButton: (props) => <Button {...(props as TabBarButtonProps)} />,
            tabBarButtonTestID: testID,
            tabBarIcon: ({ color }) => (
              <SvgContainer color={color}>
                <Icon />
              </SvgContainer>
            ),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
};

/**
 * In a browser, the tab bar comes before the screen in the document, and below it on the page. So
 * screen readers and the keyboard reach the tabs before all posts of a feed.
 */
const BEFORE_SCREENS: BottomTabNavigationOptions = IS_WEB ? { tabBarPosition: 'top' } : {};
const SHOWN_BELOW = IS_WEB && browserStyle({ order: 1 });

const renderTabBar = (props: BottomTabBarProps) => (
  <View role="navigation" style={SHOWN_BELOW}>
    <BottomTabBar {...props} />
  </View>
);

/** Hides the other tabs from the browser's keyboard navigation. */
const COVERED = IS_WEB && browserStyle({ visibility: 'hidden' });

/** The five areas of the application. */
export const MainStack = makeStack(MainStackPlain);

const useTabBarOptions = (): BottomTabNavigationOptions => {
  const { palette } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // The home indicator of an iPhone may be a little closer to the icons.
  const space = Math.max(IS_IOS ? bottom - 4 : bottom, 10);

  return {
    headerShown: false,
    tabBarShowLabel: false,
    tabBarActiveTintColor: palette.textPrimary,
    tabBarInactiveTintColor: palette.tabbarSecondary,
    tabBarItemStyle: { paddingTop: px2dp(10) },
    tabBarStyle: {
      height: px2dp(52) + space,
      paddingBottom: space,
      backgroundColor: palette.backgroundBody,
      paddingTop: 0,
      borderBottomWidth: 0,
      borderTopWidth: px2dp(0.3),
      borderTopColor: palette.tabbarBorderColor,
    },
  };
};
