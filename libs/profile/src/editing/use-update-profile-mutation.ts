import { useQueryClient } from '@korvane/query';
import { UPDATE_PROFILE } from '../documents/editing';
import type { ProfileUpdateInput, UpdateProfileMutation } from '../generated';

type UpdatedProfile = UpdateProfileMutation['profile'];

interface Callbacks {
  onCompleted?: (profile: UpdatedProfile) => void;
  onError?: (error: unknown) => void;
}

/**
 * Changes fields of a profile. It reports success and failure to the callbacks and never rejects.
 */
export const useUpdateProfileMutation = ({ onCompleted, onError }: Callbacks = {}) => {
  const client = useQueryClient();

  const change = async (username: string, profile: ProfileUpdateInput) => {
    const { data } = await client.mutate(UPDATE_PROFILE, { variables: { username, profile } });
    onCompleted?.(data?.profile ?? null);
    return data?.profile;
  };
  const fail = (error: unknown) => {
    onError?.(error);
    return undefined;
  };
  return {
    update: (username: string, profile: ProfileUpdateInput) =>
      change(username, profile).catch(fail),
  };
};
