import { useMyBaseProfile } from '@korvane/profile';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { BellOutlined } from '@korvane/ui-kit/icons/BellOutlined';
import { FileTextOutlined } from '@korvane/ui-kit/icons/FileTextOutlined';
import { FriendReferOutlined } from '@korvane/ui-kit/icons/FriendReferOutlined';
import { HeartOutlined } from '@korvane/ui-kit/icons/HeartOutlined';
import { ImageOutlined } from '@korvane/ui-kit/icons/ImageOutlined';
import { LogOutOutlined } from '@korvane/ui-kit/icons/LogOutOutlined';
import { MessageOutlined } from '@korvane/ui-kit/icons/MessageOutlined';
import { UsersOutlined } from '@korvane/ui-kit/icons/UsersOutlined';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useFeedback } from '../../components/sheets/use-feedback';
import { useIntercomOpen } from '../../components/support-chat';
import { Avatar } from '../../controls/Avatar';
import { ListItem } from '../../controls/ListItem';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { useSettingsTheme } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
import { SettingsRewindBanner } from '../rewind/banners/SettingsRewindBanner';
import { useHomeIndividualizeOption } from './use-home-individualize-option';
import { useLogOut } from './use-log-out';

type Entry = ComponentProps<typeof ListItem>;

const { SETTINGS } = ROUTE;
const IDS = TEST_IDS.SETTINGS_SCREEN;

/** The list of all settings, with a button to sign out. */
const Main = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const logOut = useLogOut();
  const avatar = getProfileSmallAvatar(useMyBaseProfile()?.thumbnail);
  const theme = useSettingsTheme();
  const homeOption = useHomeIndividualizeOption();
  const openSupportChat = useIntercomOpen();
  const [feedbackSheet, openFeedback] = useFeedback();

  const entries: Entry[] = [
    homeOption,
    {
      label: t('notifications:title'),
      icon: <BellOutlined />,
      onPress: () => navigate(SETTINGS.NOTIFICATIONS),
      testID: IDS.NOTIFICATIONS_BUTTON,
    },
    {
      label: t('settings:social'),
      icon: <UsersOutlined />,
      onPress: () => navigate(SETTINGS.SOCIAL_INDEX),
      testID: IDS.SOCIAL_BUTTON,
    },
    {
      label: t('settings:appearance'),
      icon: <ImageOutlined />,
      labelChevron: t(`settings:${theme}`),
      onPress: () => navigate(SETTINGS.APPEARANCE),
      testID: IDS.APPEARANCE_BUTTON,
    },
    {
      label: t('settings:invite_friend'),
      icon: <FriendReferOutlined />,
      onPress: () => navigate(SETTINGS.REFERRAL),
      testID: IDS.INVITE_BUTTON,
    },
    ...(openSupportChat
      ? [
          {
            label: t('settings:chat_with_us'),
            icon: <MessageOutlined />,
            onPress: openSupportChat,
            testID: IDS.HELP_CTA,
          },
        ]
      : []),
    {
      label: t('tools:give_feedback'),
      icon: <HeartOutlined />,
      withChevron: false,
      onPress: openFeedback,
      testID: IDS.FEEDBACK_BUTTON,
    },
    {
      label: t('users_deprecated:documents'),
      icon: <FileTextOutlined />,
      onPress: () => navigate(SETTINGS.DOCUMENTS),
      testID: IDS.DOCUMENTS_BUTTON,
    },
    {
      label: t('shared:logout'),
      icon: <LogOutOutlined />,
      withChevron: false,
      onPress: logOut,
      testID: IDS.LOGOUT_BUTTON,
    },
  ];
  return (
    <Page hasPadding type={Page.TYPES.SCROLL}>
      <SettingsRewindBanner style={styles.banner} />
      <View style={styles.account}>
        <Avatar size={Avatar.SIZES.TINY} source={avatar} testID={IDS.ACCOUNT_SETTINGS_ICON} />
        <ListItem
          classes={{ container: styles.accountItem }}
          label={t('settings:account_settings')}
          onPress={() => navigate(SETTINGS.PERSONAL_INFORMATION)}
          testID={IDS.ACCOUNT_SETTINGS_BUTTON}
        />
      </View>
      {entries.map((entry) => (
        <ListItem key={entry.testID} {...entry} />
      ))}
      {feedbackSheet}
    </Page>
  );
};

export const MainScreen = makeScreen(Main);

const styles = RStyleSheet.create({
  banner: { marginBottom: 16 },
  // Aligns the label with those of the other entries.
  account: { flexDirection: 'row', alignItems: 'center', gap: 14, marginLeft: -4 },
  accountItem: { flex: 1 },
});
