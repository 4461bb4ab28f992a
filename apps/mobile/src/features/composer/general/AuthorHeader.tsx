import { ActivityAccess } from '@korvane/gql';
import { useMyBaseProfile } from '@korvane/profile';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { GlobeOutlined } from '@korvane/ui-kit/icons/GlobeOutlined';
import { UserOutlined } from '@korvane/ui-kit/icons/UserOutlined';
import { View } from 'react-native';
import { useEditorContext } from '../../../components/editor/editor-context';
import { ProfileFullName } from '../../../components/people/ProfileFullName';
import { Avatar } from '../../../controls/Avatar';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { TEST_IDS } from '../../../test-ids';
import { usePostCreationContext } from '../post-creation-context';

const OPTIONS = [
  {
    access: ActivityAccess.PUBLIC,
    icon: <GlobeOutlined />,
    labelKey: 'shared:public',
    testID: TEST_IDS.POST_CREATION.PUBLIC,
  },
  {
    access: ActivityAccess.PRIVATE,
    icon: <UserOutlined />,
    labelKey: 'shared:private',
    testID: TEST_IDS.POST_CREATION.PRIVATE,
  },
] as const;

type Props = {
  /** Whether the post is being saved. A choice would then come too late, and be lost. */
  processing: boolean;
};

/** Shows the author, and lets them choose who may read the post. */
export const AuthorHeader = ({ processing }: Props) => {
  const { t } = useTranslation();
  const profile = useMyBaseProfile();
  const editor = useEditorContext();
  const { post, handleChange } = usePostCreationContext();
  const [isOpen, open, close] = useBottomSheetControllers();
  const present = OPTIONS.find(({ access }) => access === post.access_type) ?? OPTIONS[0];

  const ask = () => {
    editor.blur();
    open();
  };
  const choose = (access_type: ActivityAccess) => {
    close();
    handleChange({ access_type });
  };
  return (
    <View style={styles.row}>
      <Avatar alt="" source={getProfileSmallAvatar(profile?.thumbnail)} />
      <View style={styles.column}>
        <ProfileFullName
          nameProps={{ testID: TEST_IDS.PROFILE_SCREEN.FULL_NAME }}
          profile={profile}
        />
        <Button
          color="secondary"
          disabled={processing}
          iconEnd={<ChevronDownOutlined />}
          iconStart={present.icon}
          onPress={ask}
          size="small"
          testID={TEST_IDS.POST_CREATION.PRIVACY_BUTTON}
          type="plaintext"
        >
          {t(present.labelKey)}
        </Button>
      </View>
      <BottomSheet
        onClose={close}
        open={isOpen}
        options={OPTIONS.map(({ access, icon, labelKey, testID }) => ({
          icon,
          onPress: () => choose(access),
          selected: access === present.access,
          testID,
          text: t(labelKey),
        }))}
        title={t('activities:post_privacy')}
      />
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  column: { flexShrink: 1, alignItems: 'flex-start' },
});
