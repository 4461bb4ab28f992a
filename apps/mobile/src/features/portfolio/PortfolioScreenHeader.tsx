/*
 * Builds the title bar of the portfolio tab with buttons for settings, sharing and notifications.
 * The selected uuid decides whether they appear and is passed on to the share button.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { SettingsOutlined } from '@korvane/ui-kit/icons/SettingsOutlined';
import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { Bell } from '../../components/notifications/Bell';
import { MainStackHeader } from '../../navigation/MainStackHeader';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import { TEST_IDS } from '../../test-ids';
import { ShareButton } from './sharing-prompt/ShareButton';

const { NOTIFICATION_BUTTON, SETTINGS, SHARE } = TEST_IDS.PORTFOLIO_SCREEN;
const { stack, INDEX } = ROUTE.DASHBOARD_SETTINGS;

/** The header of the tab. Its buttons are shown only if a portfolio is selected. */
export const PortfolioScreenHeader = ({ selected }: { selected?: string }) => {
  const { t } = useTranslation();
  const openSettings = useAuthPermission(() => navigate(stack, { screen: INDEX }));
  // The first entry describes a button, while the others bring a finished component. Those carry a
  // key of their own, for which the test ID is reused, so the IDs must differ from each other.
  const controls = [
    {
      accessibilityLabel: t('dashboard:portfolios_settings'),
      icon: <SettingsOutlined />,
      onPress: openSettings,
      testID: SETTINGS,
    },
    {
      component: <ShareButton key={SHARE} style={styles.control} testID={SHARE} uuid={selected} />,
    },
    {
      component: (
        <Bell key={NOTIFICATION_BUTTON} style={styles.control} testID={NOTIFICATION_BUTTON} />
      ),
    },
  ];
  // The share button is created even without a uuid, but the empty list keeps it from being
  // rendered.
  return <MainStackHeader controls={selected ? controls : []} title={t('shared:portfolio')} />;
};

const styles = RStyleSheet.create({ control: { marginLeft: 15 } });
