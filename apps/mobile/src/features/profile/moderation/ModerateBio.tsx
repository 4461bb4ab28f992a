import { CommunityEntity, getRefusalText, MODERATE_PROFILE } from '@korvane/profile';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { EditOutlined } from '@korvane/ui-kit/icons/EditOutlined';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { Toast } from '@korvane/utils';
import type { ProfileIdentity } from '../../../components/people/person';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { ModerationIcon } from './ModerationIcon';
import { useConfirmAlert } from './use-confirm-alert';

type Props = { profile: ProfileIdentity & { username: string; description?: string | null } };

const { stack, EDIT_ENTITY } = ROUTE.MODERATION;

/** Lets a moderator edit or delete a member's description. */
export const ModerateBio = ({ profile }: Props) => {
  const { t } = useTranslation();
  const client = useQueryClient();
  const { navigate } = useNavigation();
  const [isOpen, open, close] = useBottomSheetControllers();
  const { description, username } = profile;
  const [alert, ask] = useConfirmAlert({
    title: t('moderation:delete_bio'),
    description: t('moderation:delete_bio_description'),
    onAccept: () => {
      const variables = { username, profile: { description: '' } };
      client
        .mutate(MODERATE_PROFILE, { variables })
        .then(close, (error) => Toast.error({ text: getRefusalText(error) }));
    },
  });
  const edit = () => {
    close();
    navigate(stack, {
      screen: EDIT_ENTITY,
      params: { entityType: CommunityEntity.PROFILE, profile },
    });
  };
  return (
    <>
      <ModerationIcon label={`${t('profile:bio')}: ${t('shared:options')}`} onPress={open} />
      <BottomSheet
        onClose={close}
        open={isOpen}
        options={[
          { key: 'edit', icon: <EditOutlined />, text: t('moderation:edit_bio'), onPress: edit },
          {
            key: 'delete',
            icon: <TrashOutlined />,
            text: t('moderation:delete_bio'),
            disabled: !description,
            onPress: ask,
          },
        ]}
      />
      {alert}
    </>
  );
};
