import { object, string } from 'yup';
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

const text = () => string().default('');

export const useUsernameFieldValidation = ({ about, isUniq, isValid, username }: Username) => {
  const isMeModerator = useIsMeModerator();
  const ownName = useMyBaseProfile()?.username;
  const current = isMeModerator ? username : ownName;
  return (
    text()
      .trim()
      // One test for all, since of several broken rules the first one is to be told.
      .test((value, { createError }) => {
        const isJudged = about === undefined || value === about;
        const fault = [
          [!value, 'username_required'],
          [value.length < SHORTEST_USERNAME, 'username_too_short'],
          // Others can't have one's own name, in whatever letters it is written.
          [isJudged && !isUniq && value.toLowerCase() !== current?.toLowerCase(), 'username_taken'],
          [isJudged && !isValid, 'username_invalid'],
        ].find(([isBroken]) => isBroken);
        return !fault || createError({ message: `validations:${fault[1]}` });
      })
  );
};

export const useDescriptionFieldValidation = () =>
  text().max(BIO_CHARS_LIMIT, 'validations:max_characters');

export const useProfileInformationValidation = (username: Username) => {
  const usernameRule = useUsernameFieldValidation(username);
  const descriptionRule = useDescriptionFieldValidation();
  return object({
    [ProfileInformationField.NAME]: text()
      .trim()
      .required('validations:required')
      .max(NAME_CHARS_LIMIT, 'validations:max_characters'),
    [ProfileInformationField.USERNAME]: usernameRule,
    [ProfileInformationField.DESCRIPTION]: descriptionRule,
  });
};
