import { useMyBaseProfile } from '@korvane/profile';
import { useProfileInformationForm, useProfileInformationUpdate } from '@korvane/profile/editing';
import { getProfileSmallAvatar, getProfileSmallBackground } from '@korvane/thumbnails';
import { browserStyle, RStyleSheet } from '@korvane/ui-kit';
import { Toast } from '@korvane/utils';
import { pickBy } from 'es-toolkit/object';
import { isEmptyObject } from 'es-toolkit/predicate';
import { ScrollView, View } from 'react-native';
import { UserProfileImageField } from '../../../components/people/user-profile-image-field';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { FormFields } from '../../../controls/FormFields';
import { Page } from '../../../controls/Page';
import { useEnterKey } from '../../../controls/use-enter-key';
import { makeScreen } from '../../../navigation/make-screen';
import { useDiscardQuestion } from '../../../navigation/use-discard-question';
import { TEST_IDS } from '../../../test-ids';
import { EditImagePrompt } from './EditImagePrompt';
import { FIELDS, InformationField } from './InformationField';
import { ProfileBackgroundEdit } from './ProfileBackgroundEdit';
import { ProfilePicture } from './ProfilePicture';
import { useKeptText } from './use-kept-text';

const TEST = TEST_IDS.PROFILE_SCREEN.EDIT;

/** Where members edit their own profile. */
export const ProfileEditScreen = makeScreen(
  function ProfileEdit() {
    const profile = useMyBaseProfile();
    // The stored username, not the one being typed: the pictures belong to it.
    const username = profile?.username ?? '';
    const avatar = getProfileSmallAvatar(profile?.thumbnail);
    const background = getProfileSmallBackground(profile?.thumbnail);
    const update = useProfileInformationUpdate(username);
    const form = useProfileInformationForm({
      profile,
      onCompleted: update,
      onError: () => Toast.error(),
    });
    const typed = pickBy(
      form.values,
      (text, name) => text.trim() !== form.initialValues[name].trim(),
    );
    useKeptText(form, { isKnown: Boolean(profile), typed });
    const question = useDiscardQuestion({
      isUnsaved: !isEmptyObject(typed) && !form.isSubmitting,
    });
    const getEnterKey = useEnterKey(FIELDS.length, form.handleSubmit);
    const [isAvatarOpen, openAvatar, closeAvatar] = useBottomSheetControllers();
    const [isBackgroundOpen, openBackground, closeBackground] = useBottomSheetControllers();
    return (
      <Page hasNavigation>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={ROOM}
        >
          <View style={styles.content}>
            <ProfilePicture onPress={openAvatar} src={avatar} />
            <ProfileBackgroundEdit onPress={openBackground} src={background} />
            <FormFields>
              {FIELDS.map((field, place) => (
                <InformationField
                  key={field.name}
                  enterKey={getEnterKey(place)}
                  field={field}
                  form={form}
                />
              ))}
            </FormFields>
          </View>
        </ScrollView>
        <EditImagePrompt
          field={UserProfileImageField.AVATAR}
          onClose={closeAvatar}
          onDelete={closeAvatar}
          open={isAvatarOpen}
          testIDs={{ upload: TEST.UPLOAD_AVATAR_CTA, remove: TEST.REMOVE_AVATAR_CTA }}
          username={username}
          value={avatar}
        />
        <EditImagePrompt
          disableCropper
          field={UserProfileImageField.BACKGROUND}
          onClose={closeBackground}
          onDelete={closeBackground}
          open={isBackgroundOpen}
          testIDs={{ upload: TEST.UPLOAD_BACKGROUND_CTA, remove: TEST.REMOVE_BACKGROUND_CTA }}
          username={username}
          value={background}
        />
        {question}
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);

/** Browsers only scroll to the line with the cursor. This also shows the lines below it. */
const ROOM = browserStyle({ scrollPaddingBottom: 80 });

const styles = RStyleSheet.create({
  content: { gap: 26, paddingTop: 8, paddingBottom: 24, paddingHorizontal: 16 },
});
