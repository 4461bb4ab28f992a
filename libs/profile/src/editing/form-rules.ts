import type { FormRules } from '@korvane/utils';
import { useIsMeModerator, useMyBaseProfile } from '../own/own-profile';
import { BIO_CHARS_LIMIT, NAME_CHARS_LIMIT, ProfileInformationField } from '../vocabulary';

const SHORTEST_USERNAME = 3;

interface Username {
  isUniq: boolean | undefined;
  isValid: boolean;
  /**
   * The username that `isUniq` and `isValid` are about. Others count as free. Without it, they
   * apply to every username.
   */
  about?: string;
  /** The current username of the edited profile. */
  username: string | null | undefined;
}

export const useUsernameFieldValidation = ({ about, isUniq, isValid, username }: Username) => {
  const isMeModerator = useIsMeModerator();
  const ownName = useMyBaseProfile()?.username;
  const current = isMeModerator ? username : ownName;
  return (text: string) => {
    const value = text.trim();
    const isJudged = about === undefined || value === about;
    if (!value) return 'validations:username_required';
    if (value.length < SHORTEST_USERNAME) return 'validations:username_too_short';
    // The current username is never taken, in upper or lower case.
    if (isJudged && !isUniq && value.toLowerCase() !== current?.toLowerCase()) {
      return 'validations:username_taken';
    }
    return isJudged && !isValid ? 'validations:username_invalid' : undefined;
  };
};

const findLengthFault = (text: string, limit: number) =>
  text.length > limit ? 'validations:max_characters' : undefined;

export const useDescriptionFieldValidation = () => (text: string) =>
  findLengthFault(text, BIO_CHARS_LIMIT);

export const useProfileInformationValidation = (
  username: Username,
): FormRules<Record<ProfileInformationField, string>> => ({
  [ProfileInformationField.NAME]: (name) =>
    name.trim() ? findLengthFault(name.trim(), NAME_CHARS_LIMIT) : 'validations:required',
  [ProfileInformationField.USERNAME]: useUsernameFieldValidation(username),
  [ProfileInformationField.DESCRIPTION]: useDescriptionFieldValidation(),
});
