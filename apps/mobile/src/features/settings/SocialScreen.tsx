import { GET_MY_PROFILE, useMyBaseProfile } from '@korvane/profile';
import { lookUp, takeTurn, useQueryClient } from '@korvane/query';
import { useProfileVisibility } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { EyeOffOutlined } from '@korvane/ui-kit/icons/EyeOffOutlined';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';
import { HelpCircleOutlined } from '@korvane/ui-kit/icons/HelpCircleOutlined';
import { RemoveUserOutlined } from '@korvane/ui-kit/icons/RemoveUserOutlined';
import { Logger, Toast } from '@korvane/utils';
import { View } from 'react-native';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { CheckboxCard } from '../../controls/CheckboxCard';
import { ListItem } from '../../controls/ListItem';
import { Page } from '../../controls/Page';
import { RadioGroup } from '../../controls/RadioGroup';
import { SvgContainer } from '../../controls/SvgContainer';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';

const IDS = TEST_IDS.SOCIAL_SCREEN;

/** The profile's visibility, and the blocked members. */
const Social = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <Page hasPadding type={Page.TYPES.SCROLL}>
      <Visibility />
      <ListItem
        icon={<RemoveUserOutlined />}
        label={t('relations:blocked_user')}
        onPress={() => navigate(ROUTE.SETTINGS.SOCIAL_BLOCKED_USERS)}
        testID={IDS.BLOCKED_USERS_BUTTON}
      />
    </Page>
  );
};

const Visibility = () => {
  const { t } = useTranslation();
  const profile = useMyBaseProfile();
  const client = useQueryClient();
  const { update } = useProfileVisibility({
    onError() {
      Toast.error();
      // The username may have been changed on another device. The next attempt needs the new one.
      const renew = () => client.query(GET_MY_PROFILE, lookUp());
      takeTurn(client, { records: ['Profile'] }, renew).catch(Logger.error);
    },
  });
  if (!profile) return null;
  const isPublic = profile.is_public === true;
  return (
    <View style={styles.visibility}>
      <View style={styles.title}>
        <Typography.Headline color="secondary" headingLevel={2} size="small">
          {t('settings:profile_visibility')}
        </Typography.Headline>
        <Help />
      </View>
      <RadioGroup label={t('settings:profile_visibility')} style={styles.choices}>
        <CheckboxCard
          onChange={() => update(profile, true)}
          testID={IDS.PUBLIC_CHECKBOX}
          text={t('settings:public')}
          value={isPublic}
        >
          <EyeOutlined />
        </CheckboxCard>
        <CheckboxCard
          onChange={() => update(profile, false)}
          testID={IDS.PRIVATE_CHECKBOX}
          text={t('settings:private')}
          value={!isPublic}
        >
          <EyeOffOutlined />
        </CheckboxCard>
      </RadioGroup>
    </View>
  );
};

const Help = () => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const [isOpen, open, close] = useBottomSheetControllers();
  const title = t('settings:profile_visibility');
  return (
    <>
      <Touchable aria-label={title} hitSlop={12} onPress={open} role="button">
        <SvgContainer color={palette.iconSecondary} size={20}>
          <HelpCircleOutlined />
        </SvgContainer>
      </Touchable>
      <BottomSheet onClose={close} open={isOpen} title={title}>
        <Typography>{t('settings:help_profile_visibility')}</Typography>
      </BottomSheet>
    </>
  );
};

export const SocialScreen = makeScreen(Social);

const styles = RStyleSheet.create({
  visibility: { gap: 12, paddingTop: 16, paddingBottom: 12 },
  choices: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
