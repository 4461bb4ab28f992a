import {
  type DeviceFile,
  type DocumentNode,
  type TypedDocumentNode,
  upload,
  useQueryClient,
} from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import {
  DELETE_PROFILE_AVATAR,
  DELETE_PROFILE_BACKGROUND,
  UPLOAD_PROFILE_AVATAR,
  UPLOAD_PROFILE_BACKGROUND,
} from '../documents/editing';
import { GET_PROFILE_AVATAR, GET_PROFILE_BACKGROUND } from '../documents/profiles';
import { useIsMeModerator } from '../own/own-profile';

interface Callbacks<Data> {
  username: string;
  onCompleted?: (data: Data) => void;
  onError?: (error: unknown) => void;
}

interface Picture {
  file: Blob | DeviceFile;
  /** The profile that gets the picture. The hook's username by default. */
  username?: string;
}

const createUploadHook =
  <Data>(
    mutation: TypedDocumentNode<Data, { username: string; file: string }>,
    query: DocumentNode,
    onUploaded?: (username: string) => void,
  ) =>
  ({ onCompleted, onError, username: ownName }: Callbacks<Data>) => {
    const client = useQueryClient();
    return async ({ file, username = ownName }: Picture): Promise<Data | undefined> => {
      try {
        const variables = { username, file: await upload(client, file) };
        const { data } = await client.mutate<Data, typeof variables>(mutation, {
          variables,
          // Components read the profile's picture from the cache.
          refetchQueries: [{ query, variables: { username } }],
        });
        onUploaded?.(ownName);
        onCompleted?.(data as Data);
        return data as Data;
      } catch (error) {
        onError?.(error);
        return undefined;
      }
    };
  };

export const useUploadProfileAvatar = createUploadHook(
  UPLOAD_PROFILE_AVATAR,
  GET_PROFILE_AVATAR,
  (username) => Analytics.log(EVENTS.PROFILE_AVATAR_UPLOADED, { username }),
);

export const useUploadProfileBackground = createUploadHook(
  UPLOAD_PROFILE_BACKGROUND,
  GET_PROFILE_BACKGROUND,
);

interface Deletion {
  username: string;
  onAvatarCompleted?: () => void;
  onAvatarError?: (error: unknown) => void;
  onBackgroundCompleted?: () => void;
  onBackgroundError?: (error: unknown) => void;
}

/** Returns two functions, which delete the avatar and the background. Neither of them rejects. */
export const useDeleteProfileImages = ({ username, ...callbacks }: Deletion) => {
  const client = useQueryClient();
  const isMeModerator = useIsMeModerator();

  const deleteAvatar = async (shownName: string) => {
    await client.mutate(DELETE_PROFILE_AVATAR, { variables: { username } });
    if (!isMeModerator) Analytics.log(EVENTS.PROFILE_AVATAR_REMOVED, { username: shownName });
    callbacks.onAvatarCompleted?.();
  };
  const deleteBackground = async () => {
    await client.mutate(DELETE_PROFILE_BACKGROUND, { variables: { username } });
    callbacks.onBackgroundCompleted?.();
  };

  return [
    (shownName = username) =>
      deleteAvatar(shownName).catch((error: unknown) => callbacks.onAvatarError?.(error)),
    () => deleteBackground().catch((error: unknown) => callbacks.onBackgroundError?.(error)),
  ] as const;
};
