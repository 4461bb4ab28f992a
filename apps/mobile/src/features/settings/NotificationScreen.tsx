import {
  NotificationSetting,
  useGetNotificationSettings,
  useUpdateNotificationSettings,
} from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { Toast } from '@korvane/utils';
import { Divider } from '../../controls/Divider';
import { Page } from '../../controls/Page';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { makeScreen } from '../../navigation/make-screen';
import { ScreenFailed } from '../../navigation/ScreenFailed';
import { TEST_IDS } from '../../test-ids';
import { NotificationToggle, type ToggleItem } from './NotificationToggle';

const IDS = TEST_IDS.NOTIFICATION_SCREEN;

const PUSH: ToggleItem[] = [
  {
    labelKey: 'notifications:accepted_following_settings',
    setting: NotificationSetting.FOLLOWING,
    testID: IDS.ACCEPTED_FOLLOWING_BUTTON,
  },
  {
    labelKey: 'notifications:comments_settings',
    setting: NotificationSetting.COMMENTS,
    testID: IDS.COMMENTS_BUTTON,
  },
  {
    labelKey: 'activities:reactions_list',
    setting: NotificationSetting.REACTIONS,
    testID: IDS.REACTIONS_BUTTON,
  },
  {
    labelKey: 'notifications:mentions_settings',
    setting: NotificationSetting.MENTIONS,
    testID: IDS.MENTIONS_BUTTON,
  },
  {
    labelKey: 'notifications:dividends_ex_date',
    setting: NotificationSetting.DIVIDENDS_EX_DATE,
    testID: IDS.DIVIDENDS_EX_DATE,
  },
  {
    labelKey: 'notifications:dividends_pay_date',
    setting: NotificationSetting.DIVIDENDS_PAY_DATE,
    testID: IDS.DIVIDENDS_PAY_DATE,
  },
];

const IN_APP: ToggleItem[] = [
  {
    labelKey: 'notifications:post_alert',
    setting: NotificationSetting.IN_APP_INSTRUMENTS,
    testID: IDS.IN_APP_POSTS,
  },
];

/** Selects the events for which the member gets notifications. */
const Notification = () => {
  const { t } = useTranslation();
  const { hasFailed, refetch, settings } = useGetNotificationSettings({
    variables: { includePush: true },
  });
  const { update } = useUpdateNotificationSettings({ onError: () => Toast.error() });
  useRefetchFromBackground(refetch);
  if (hasFailed) return <ScreenFailed onRetry={() => refetch()} />;

  const draw = (item: ToggleItem) => (
    <NotificationToggle
      handleChange={(value, setting) => update({ [setting]: value })}
      item={item}
      key={item.setting}
      value={settings[item.setting] ?? false}
    />
  );
  return (
    <Page hasPadding testID={IDS.SCREEN} type={Page.TYPES.SCROLL}>
      <Typography.Headline color="secondary" headingLevel={2} size="medium" style={styles.title}>
        {t('notifications:push_notifications')}
      </Typography.Headline>
      {PUSH.map(draw)}
      <Divider />
      <Typography.Headline color="secondary" headingLevel={2} size="medium" style={styles.title}>
        {t('notifications:in_app_notifications')}
      </Typography.Headline>
      {IN_APP.map(draw)}
    </Page>
  );
};

export const NotificationScreen = makeScreen(Notification);

const styles = RStyleSheet.create({ title: { marginTop: 24 } });
