import { prepareLanguagesForUpdate, toggleEnglish } from '@korvane/settings';
import { useSettings } from '@korvane/settings/choices';
import { type TextKey, useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ListItem } from '../../../controls/ListItem';
import { Page } from '../../../controls/Page';
import { SearchableSelect } from '../../../controls/Select/SearchableSelect';
import { Select } from '../../../controls/Select/Select';
import { Switch } from '../../../controls/Switch';
import { makeScreen } from '../../../navigation/make-screen';
import { TEST_IDS } from '../../../test-ids';
import { CredentialEntries } from './CredentialEntries';
import { DeleteAccount } from './DeleteAccount';
import { useAccountChoices } from './use-account-choices';

const IDS = TEST_IDS.PERSONAL_INFORMATION_SCREEN;

/** The member's languages and country, their credentials, and the deletion of the account. */
const PersonalInformation = () => {
  const { t } = useTranslation();
  const { isNotSocial, actions, constants, settings } = useSettings();
  const { chooseLanguage, chooseFeedLanguages, chooseLocation } = useAccountChoices(actions);
  const { feedLanguages, includeEnglishPosts } = settings;

  const toOption = (emoji: string, nameKey: TextKey, value: string) => ({
    text: `${emoji} ${t(nameKey)}`,
    value,
  });
  return (
    <View style={styles.screen}>
      <Page hasNavigation hasPadding type={Page.TYPES.SCROLL}>
        <View style={styles.fields}>
          <Select
            label={t('portfolio_import:language')}
            onChange={chooseLanguage}
            options={constants.languages.map(({ emoji, name, value }) =>
              toOption(emoji, name, value),
            )}
            previewCompTestID={IDS.LANGUAGE_FIELD}
            value={settings.language as string}
          />
          <View>
            <SearchableSelect
              label={t('settings:main_feed_language')}
              maxHeight="90%"
              onChange={(language) =>
                chooseFeedLanguages(prepareLanguagesForUpdate(language, feedLanguages))
              }
              options={constants.feedLanguages.map(({ emoji, name, value }) =>
                toOption(emoji, name, value),
              )}
              searchPlaceholder={t('onboarding:search_country')}
              testID={IDS.MAIN_FEED_LANGUAGE_FIELD}
              value={settings.feedPrimaryLanguage}
            />
            {includeEnglishPosts.show && (
              <ListItem
                classes={{ container: styles.english }}
                label={t('settings:include_english_posts')}
                withChevron={false}
              >
                <Switch
                  aria-label={t('settings:include_english_posts')}
                  onChange={() => chooseFeedLanguages(toggleEnglish(feedLanguages))}
                  testID={IDS.ENGLISH_INCLUDE_SWITCH}
                  value={includeEnglishPosts.included}
                />
              </ListItem>
            )}
          </View>
          <SearchableSelect
            label={t('onboarding:create_profile_location')}
            maxHeight="80%"
            onChange={chooseLocation}
            options={constants.locations.map(({ emoji, text, value }) =>
              toOption(emoji, text, value),
            )}
            searchPlaceholder={t('onboarding:search_country')}
            testID={IDS.LOCATION_FIELD}
            value={settings.location}
          />
        </View>
        {isNotSocial && <CredentialEntries />}
      </Page>
      <DeleteAccount />
    </View>
  );
};

export const PersonalInformationScreen = makeScreen(PersonalInformation);

const styles = RStyleSheet.create({
  screen: { flex: 1 },
  fields: { gap: 24, paddingTop: 16, paddingBottom: 12 },
  english: { height: 40, minHeight: 40, marginTop: 12 },
});
