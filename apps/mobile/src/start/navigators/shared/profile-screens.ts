import { provideLinkedTexts } from '@korvane/translations';
import { identifyBy } from '../../../navigation/identify-by';
import { makeLazyScreen } from '../../../navigation/make-lazy-screen';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';

const {
  PROFILE,
  PROFILE_LIST,
  MUTUAL_PROFILES_LIST,
  MY_PROFILE_EDIT,
  PICK_MY_PROFILE_PICTURE,
  PREVIEW_AVATAR,
  PROFILE_RECOMMENDATIONS,
} = ROUTE.SHARED_ROUTES.PROFILE;

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.PROFILE.PROFILE]: { username: string };
  }
}

/** These screens can be opened above any tab. */
export const PROFILE_SHARED_SCREENS: ScreenDescription[] = [
  {
    name: PROFILE,
    getId: identifyBy('username'),
    component: makeLazyScreen(async () => {
      const { ProfileScreen } = await import('../../../features/profile/ProfileScreen');
      return ProfileScreen;
    }, provideLinkedTexts),
  },
  {
    name: PROFILE_LIST,
    getId: identifyBy('profileId'),
    component: makeLazyScreen(async () => {
      const { ProfileSearchScreen } = await import(
        '../../../features/profile/people/ProfileSearchScreen'
      );
      return ProfileSearchScreen;
    }),
  },
  {
    name: MUTUAL_PROFILES_LIST,
    getId: identifyBy('username'),
    component: makeLazyScreen(async () => {
      const { MutualProfilesScreen } = await import(
        '../../../features/profile/people/MutualProfilesScreen'
      );
      return MutualProfilesScreen;
    }),
  },
  {
    name: MY_PROFILE_EDIT,
    component: makeLazyScreen(async () => {
      const { ProfileEditScreen } = await import(
        '../../../features/profile/edit/ProfileEditScreen'
      );
      return ProfileEditScreen;
    }),
    i18nTitleKey: 'profile:edit_profile',
  },
  {
    name: PICK_MY_PROFILE_PICTURE,
    component: makeLazyScreen(async () => {
      const { ProfileImageGalleryScreen } = await import(
        '../../../features/camera-roll/ProfileImageGalleryScreen'
      );
      return ProfileImageGalleryScreen;
    }),
    i18nTitleKey: 'onboarding:select_photo_title',
  },
  {
    name: PREVIEW_AVATAR,
    getId: identifyBy('id'),
    component: makeLazyScreen(async () => {
      const { PreviewAvatarScreen } = await import('../../../features/profile/PreviewAvatarScreen');
      return PreviewAvatarScreen;
    }),
  },
  {
    name: PROFILE_RECOMMENDATIONS,
    component: makeLazyScreen(async () => {
      const { ProfileRecommendationsScreen } = await import(
        '../../../features/profile/people/ProfileRecommendationsScreen'
      );
      return ProfileRecommendationsScreen;
    }),
    i18nTitleKey: 'shared:suggested_discover_title',
  },
];
