import { type User, updateUserActionCreator } from '@korvane/auth';
import {
  GET_MY_PROFILE,
  safeModifyProfile,
  UPDATE_PROFILE,
  useMyBaseProfile,
} from '@korvane/profile';
import { useDeleteProfileImages, useUploadProfileAvatar } from '@korvane/profile/editing';
import { lookUp, useQueryClient } from '@korvane/query';
import { Toast } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { generateRNFile } from '../../utils/files';
import { CREATE_PROFILE_FLOW } from './documents';
import type { UsernameValues } from './use-username-form';

type Person = Partial<Pick<User, 'first_name' | 'last_name' | 'tags'>>;

/** Returns a function that creates or updates the profile with the member's names and picture. */
export const useCompleteUsernameStep = () => {
  const client = useQueryClient();
  const dispatch = useDispatch();
  const ownName = useMyBaseProfile()?.username;
  // The profile is saved even if the upload of its picture fails. The member can repeat that later.
  const onError = () => Toast.error();
  const upload = useUploadProfileAvatar({ username: ownName ?? '', onError });
  const [deleteAvatar] = useDeleteProfileImages({
    username: ownName ?? '',
    onAvatarError: onError,
  });

  const create = async (username: string, user: Person) => {
    const variables = { profile: { username, is_public: false }, user };
    try {
      return await client.mutate(CREATE_PROFILE_FLOW, { variables });
    } catch (error) {
      // If only the answer was lost, the profile exists now, and the next attempt updates it.
      await client.query(GET_MY_PROFILE, lookUp()).catch(() => {});
      throw error;
    }
  };
  /** Doesn't change the profile's visibility. */
  const update = (former: string, username: string, user: Person) =>
    client.mutate(UPDATE_PROFILE, {
      variables: { username: former, profile: { username }, user, withUser: true },
    });

  return async (values: UsernameValues, initial: UsernameValues, others?: Person) => {
    const username = values.username.trim();
    const [first_name = '', ...lastNames] = values.full_name.trim().split(/\s+/);
    const names = { first_name, last_name: lastNames.join(' ') };
    const user = { ...names, ...others };
    const isOtherPicture = values.avatar !== initial.avatar;
    // Deleted first, because the request needs the previous username.
    if (isOtherPicture && !values.avatar) await deleteAvatar();
    const { data } = await (ownName ? update(ownName, username, user) : create(username, user));
    dispatch(updateUserActionCreator(user));
    // The answer contains the profile with its previous names.
    safeModifyProfile({
      cache: client.getCache(),
      id: data?.profile?.id,
      fields: { first_name: () => names.first_name, last_name: () => names.last_name },
    });

    if (isOtherPicture && values.avatar) {
      await upload({ file: generateRNFile(values.avatar), username });
    }
  };
};
