import { useIsLoggedIn } from '@korvane/auth';
import { useTheme } from '@korvane/ui-kit';
import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LoginScreen } from '../features/auth/LoginScreen';
import { DashboardScreen } from '../features/dashboard/DashboardScreen';
import { ROUTE } from './route';

const Stack = createNativeStackNavigator();

const documentTitle = { formatter: () => 'Korvane' };

export const AppNavigator = () => {
  const isLoggedIn = useIsLoggedIn();
  const { isDark, palette } = useTheme();
  const base = isDark ? DarkTheme : DefaultTheme;
  const theme = { ...base, colors: { ...base.colors, background: palette.backgroundBody } };

  return (
    <NavigationContainer theme={theme} documentTitle={documentTitle}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {isLoggedIn ? (
          <Stack.Screen name={ROUTE.MAIN.DASHBOARD.DASHBOARD} component={DashboardScreen} />
        ) : (
          <Stack.Screen name={ROUTE.AUTH.LOGIN} component={LoginScreen} />
        )}
      </Stack.Navigator>
    </NavigationContainer>
  );
};
