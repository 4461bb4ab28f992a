import { useDashboards } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLogOut } from '../auth/use-log-out';

export const DashboardScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const logOut = useLogOut();

  return (
    <SafeAreaView style={styles.page}>
      <Typography.Headline role="heading">{t('dashboard:portfolio')}</Typography.Headline>
      <DashboardList />
      <Button size="hero" type="text" onPress={logOut} testID="SETTINGS_SCREEN_LOGOUT_BUTTON">
        {t('shared:logout')}
      </Button>
    </SafeAreaView>
  );
};

const DashboardList = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const [dashboards, { initialLoading, refetch }] = useDashboards({
    fetchPolicy: 'cache-and-network',
  });

  if (dashboards.length > 0) {
    return (
      <ScrollView contentContainerStyle={styles.list}>
        {dashboards.map(({ uuid, name }) => (
          <View key={uuid} style={styles.dashboard}>
            <Typography weight="bold">{name}</Typography>
          </View>
        ))}
      </ScrollView>
    );
  }
  return (
    <View style={styles.notice}>
      {initialLoading ? (
        <ActivityIndicator />
      ) : (
        <>
          <Typography color="secondary">{t('validations:standard_error')}</Typography>
          <Button onPress={() => refetch().catch(Logger.error)}>{t('shared:try_again')}</Button>
        </>
      )}
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  page: { flex: 1, padding: 24, gap: 24 },
  list: { gap: 12 },
  dashboard: { padding: 16, borderRadius: 4, backgroundColor: palette.backgroundWidget },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
}));
