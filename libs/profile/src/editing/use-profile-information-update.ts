import { updateUserActionCreator } from '@korvane/auth';
import { lookUp, useQueryClient } from '@korvane/query';
import { stripHTML } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { MODERATE_PROFILE, UPDATE_PROFILE, UPDATE_PROFILE_DESCRIPTION } from '../documents/editing';
import { GET_MY_PROFILE } from '../documents/profiles';
import { useIsMe, useIsMeModerator } from '../own/own-profile';
import type { ProfileInformation } from './use-profile-information-form';

/**
 * Saves the changed fields of the form. Others are left out, because they may have been changed in
 * another window. A moderator saves only the description of another member's profile.
 */
export const useProfileInformationUpdate = (username: string) => {
  const client = useQueryClient();
  const dispatch = useDispatch();
  const isMe = useIsMe(username);
  const isMeModerator = useIsMeModerator();

  return async (values: ProfileInformation, stored: ProfileInformation) => {
    const description = stripHTML(values.description);
    if (isMeModerator && !isMe) {
      await client.mutate(MODERATE_PROFILE, { variables: { username, profile: { description } } });
      return;
    }
    const [first_name = '', ...others] = values.name.trim().split(/\s+/);
    const user = { first_name, last_name: others.join(' ') };
    const withUser = values.name !== stored.name;
    const profile = {
      username: values.username.trim(),
      ...(values.description !== stored.description && { description }),
    };
    const variables = { username, profile, withUser, ...(withUser && { user }) };
    try {
      await client.mutate(UPDATE_PROFILE, { variables, context: { changesOtherQueries: true } });
    } catch (error) {
      // The server stores the username and the other fields one after the other, so it may have
      // saved a part of them.
      client.query(GET_MY_PROFILE, lookUp()).catch(() => {});
      throw error;
    }
    if (withUser) dispatch(updateUserActionCreator(user));
  };
};

/** Deletes the description of a profile. */
export const useDeleteProfileDescription = (username: string) => {
  const client = useQueryClient();
  return async () => {
    const variables = { username, profile: { description: '' } };
    await client.mutate(UPDATE_PROFILE_DESCRIPTION, { variables });
  };
};
