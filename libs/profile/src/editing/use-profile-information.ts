import { GET_MUTUAL_PROFILES } from '../documents/lists';
import { useIsMe } from '../own/own-profile';
import { useProfile } from '../reading/use-profile';
import { useProfilesQuery } from '../reading/use-profiles-query';
import {
  useDeleteProfileImages,
  useUploadProfileAvatar,
  useUploadProfileBackground,
} from './profile-images';
import {
  useDeleteProfileDescription,
  useProfileInformationUpdate,
} from './use-profile-information-update';

interface Options {
  username: string;
  isBlocked?: boolean;
  onError?: (error: unknown) => void;
}

/**
 * A profile, the functions that change it, and the followers it shares with the signed-in member.
 */
export const useProfileInformation = ({ isBlocked = false, onError, username }: Options) => {
  const isMe = useIsMe(username);
  const { profile } = useProfile({ variables: { username }, onError });
  const [{ count, profiles }] = useProfilesQuery(GET_MUTUAL_PROFILES, {
    skip: isMe || isBlocked,
    variables: { username, limit: 2 },
  });
  const [deleteAvatar, deleteBackground] = useDeleteProfileImages({
    username,
    onAvatarError: onError,
    onBackgroundError: onError,
  });
  return {
    profile,
    mutualProfiles: profiles,
    mutualProfilesCount: count,
    uploadAvatar: useUploadProfileAvatar({ username, onError }),
    uploadBackground: useUploadProfileBackground({ username, onError }),
    updateProfileInformation: useProfileInformationUpdate(username),
    deleteAvatar,
    deleteBackground,
    deleteDescription: useDeleteProfileDescription(username),
  };
};
