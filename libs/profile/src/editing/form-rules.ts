import type { FormRules } from '@korvane/utils';
import { useIsMeModerator, useMyBaseProfile } from '../own/own-profile';
import { BIO_CHARS_LIMIT, NAME_CHARS_LIMIT, ProfileInformationField } from '../vocabulary';

const SHORTEST_USERNAME = 3;

interface Username {
  isUniq: boolean | undefined;
  isValid: boolean;
  /** The name that both were said of, if only one was; any other may be free. */
  about?: string;
  /** The name of the profile that is edited. */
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
    // Others can't have one's own name, in whatever letters it is written.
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
