import { readMyBaseProfileFromCache, safeModifyProfile } from '@korvane/profile';
import { useQueryClient } from '@korvane/query';
import { userFeedLanguagesSelector, userLanguageSelector } from '@korvane/settings';
import type { useSettings } from '@korvane/settings/choices';
import { userLocationSelector } from '@korvane/settings/countries';
import { useDispatch } from 'react-redux';
import { useChoice } from '../../../hooks/use-choice';
import { updateUser } from '../../../store/auth-slice';
import { setFeedLanguages, setLocale } from '../../../store/settings-slice';

/**
 * Changes settings on the server, and the copies of them in the store and in the member's profile,
 * which the application reads.
 */
export const useAccountChoices = ({
  updateLanguage,
  updateFeedLanguages,
  updateLocation,
}: ReturnType<typeof useSettings>['actions']) => {
  const dispatch = useDispatch();
  const client = useQueryClient();
  return {
    chooseLanguage: useChoice<string>({
      show: (language) => dispatch(setLocale(language)),
      async save(language) {
        await updateLanguage(language);
        return userLanguageSelector(client);
      },
    }),
    chooseFeedLanguages: useChoice<string[]>({
      show: (languages) => dispatch(setFeedLanguages(languages)),
      async save(languages) {
        await updateFeedLanguages(languages);
        return userFeedLanguagesSelector(client);
      },
    }),
    chooseLocation: useChoice<string>({
      show(code) {
        const country = { code, name: code };
        dispatch(updateUser({ country }));
        safeModifyProfile({
          cache: client.getCache(),
          id: readMyBaseProfileFromCache(client)?.id,
          fields: { country: () => ({ __typename: 'Country', ...country }) },
        });
      },
      async save(code) {
        await updateLocation(code);
        return userLocationSelector(client);
      },
    }),
  };
};
