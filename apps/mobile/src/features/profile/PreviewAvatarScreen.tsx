import { useIsMe, useProfileAvatarPreview, useProfileFragment } from '@korvane/profile';
import { getProfileSmallAvatar, type ProfileThumbnail } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { UserProfileImageField } from '../../components/people/user-profile-image-field';
import { Avatar } from '../../controls/Avatar';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { Page } from '../../controls/Page';
import { HeaderTextButton } from '../../navigation/HeaderTextButton';
import { HeaderRight } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { TEST_IDS } from '../../test-ids';
import { EditImagePrompt } from './edit/EditImagePrompt';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.PROFILE.PREVIEW_AVATAR]: { id: number };
  }
}

const NO_PROFILE: { username: string; thumbnail: ProfileThumbnail | null } = {
  username: '',
  thumbnail: null,
};

/** Shows a profile picture as wide as the screen. Members can change their own here. */
export const PreviewAvatarScreen = makeScreen(
  function PreviewAvatar({ id }: { id: number }) {
    const { t } = useTranslation();
    const { width } = useWindowDimensions();
    const { thumbnail, username } = useProfileFragment(id, NO_PROFILE);
    const isMe = useIsMe(username);
    const small = getProfileSmallAvatar(thumbnail);
    const [picture, { refetch }] = useProfileAvatarPreview(username, thumbnail);
    const [isOpen, open, close] = useBottomSheetControllers();

    const shown = useRef(small);
    const renew = useEffectEvent(() => void refetch());
    useEffect(() => {
      if (shown.current !== small) renew();
      shown.current = small;
    }, [small]);

    return (
      <Page style={CENTERED}>
        <Avatar source={small && picture} style={{ width, height: width, borderRadius: width }} />
        {isMe && (
          <>
            <HeaderRight>
              <HeaderTextButton onPress={open}>
                <Typography size="medium" weight="bold">
                  {t('shared:edit')}
                </Typography>
              </HeaderTextButton>
            </HeaderRight>
            <EditImagePrompt
              field={UserProfileImageField.AVATAR}
              onClose={close}
              onDelete={close}
              open={isOpen}
              testIDs={{
                upload: TEST_IDS.ONBOARDING.UPLOAD_AVATAR_CTA,
                remove: TEST_IDS.ONBOARDING.REMOVE_AVATAR_CTA,
              }}
              username={username}
              value={small}
            />
          </>
        )}
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);

const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;
