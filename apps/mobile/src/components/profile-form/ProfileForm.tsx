import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { Toast } from '@korvane/utils';
import { useRef } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { TextInput } from '../../controls/TextInput';
import { TEST_IDS } from '../../test-ids';
import { FormPage } from '../FormPage';
import { Avatar } from './Avatar';
import { useCompleteUsernameStep } from './use-complete-username-step';
import { UsernameFields, useUsernameForm } from './use-username-form';

const TEST = TEST_IDS.PROFILE_CREATION_SCREEN;
const { AVATAR, FULL_NAME, USERNAME } = UsernameFields;

type Props = {
  /** Interests that couldn't be saved in the previous step. */
  tags?: string[];
  onSaved?: () => void;
};

/** The form in which a new member chooses a username. Saving it creates the profile. */
export const ProfileForm = ({ tags, onSaved }: Props) => {
  const { t } = useTranslation();
  const nameRef = useRef<TextInputInstance>(null);
  const save = useCompleteUsernameStep();
  const { values, errors, canSubmit, isSubmitting, handleChange, handleSubmit } = useUsernameForm({
    async onCompleted(...form) {
      await save(...form, tags && { tags });
      onSaved?.();
    },
    onError: () => Toast.error(),
  });

  return (
    <FormPage style={styles.page} testID={TEST_IDS.ONBOARDING.PROFILE_CREATION_SCREEN}>
      <View style={styles.form}>
        <Typography.Headline headingLevel={1} testID={TEST.TITLE}>
          {t('onboarding:your_profile_title')}
        </Typography.Headline>
        <View style={styles.fields}>
          <TextInput
            autoCapitalize="none"
            autoComplete="username-new"
            autoCorrect={false}
            editable={!isSubmitting}
            enterKeyHint="next"
            error={errors.username && t(toUncheckedKey(errors.username))}
            errorProps={{ testID: TEST.USERNAME_INPUT_ERROR }}
            label={t('onboarding:username_input_label')}
            name={USERNAME}
            onChange={(text) => handleChange(text, USERNAME)}
            onSubmitEditing={() => nameRef.current?.focus()}
            placeholder={t('onboarding:username_input_placeholder')}
            submitBehavior="submit"
            testID={TEST.USERNAME_INPUT}
            value={values.username}
          />
          <TextInput
            autoCapitalize="words"
            autoComplete="name"
            autoCorrect={false}
            editable={!isSubmitting}
            enterKeyHint="go"
            error={errors.full_name && t(toUncheckedKey(errors.full_name))}
            errorProps={{ testID: TEST.FULL_NAME_INPUT_ERROR }}
            label={t('onboarding:full_name_input_label')}
            name={FULL_NAME}
            onChange={(text) => handleChange(text, FULL_NAME)}
            onSubmitEditing={handleSubmit}
            placeholder={t('onboarding:full_name_input_placeholder')}
            ref={nameRef}
            testID={TEST.FULL_NAME_INPUT}
            value={values.full_name}
          />
        </View>
        <Avatar
          disabled={isSubmitting}
          onChange={(address) => handleChange(address, AVATAR)}
          testID={TEST.AVATAR_PICKER}
          value={values.avatar}
        />
      </View>
      <Button
        block
        disabled={!canSubmit}
        loading={isSubmitting}
        onPress={handleSubmit}
        size="large"
        testID={TEST_IDS.COMMON_BUTTONS.NEXT}
      >
        {t('shared:continue')}
      </Button>
    </FormPage>
  );
};

const styles = RStyleSheet.create({
  page: { justifyContent: 'space-between', gap: 24 },
  form: { gap: 16 },
  // Leaves space for the error message of the upper field.
  fields: { gap: 26, paddingBottom: 10 },
});
