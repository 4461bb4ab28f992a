import { useMyBaseProfile } from '@korvane/profile';

export const useIsAuthor = (profile: { id?: number } | null | undefined): boolean => {
  const id = useMyBaseProfile()?.id;
  return id !== undefined && id === profile?.id;
};
