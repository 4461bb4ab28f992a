import { ProfileInformationField } from '@korvane/profile';
import type { useProfileInformationForm } from '@korvane/profile/editing';
import { type TextKey, toUncheckedKey, useTranslation } from '@korvane/translations';
import { browserStyle, RStyleSheet, Spinner } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import type { TextInputProps } from 'react-native';
import { SubmitButton } from '../../../controls/SubmitButton';
import { TextInput } from '../../../controls/TextInput';
import type { useEnterKey } from '../../../controls/use-enter-key';
import { TEST_IDS } from '../../../test-ids';

const TEST = TEST_IDS.PROFILE_UPDATE_SCREEN;

type Field = TextInputProps &
  Pick<ComponentProps<typeof TextInput>, 'optional'> & {
    name: ProfileInformationField;
    label: TextKey;
    testID: string;
  };

const ONE_LINE: TextInputProps = { autoCorrect: false };

export const FIELDS: Field[] = [
  {
    ...ONE_LINE,
    name: ProfileInformationField.NAME,
    label: 'profile:name',
    testID: TEST.FULL_NAME_INPUT,
  },
  {
    ...ONE_LINE,
    autoCapitalize: 'none',
    name: ProfileInformationField.USERNAME,
    label: 'profile:username',
    testID: TEST.USERNAME_INPUT,
  },
  {
    multiline: true,
    enterKeyHint: 'enter',
    optional: true,
    // In a browser, the field grows with its text, as it does on phones.
    style: browserStyle({ fieldSizing: 'content' }),
    name: ProfileInformationField.DESCRIPTION,
    label: 'profile:bio',
    testID: TEST.BIO_INPUT,
  },
];

type Props = {
  field: Field;
  form: ReturnType<typeof useProfileInformationForm>;
  enterKey: ReturnType<ReturnType<typeof useEnterKey>>;
};

/** A field of the profile. Once its text was changed, its save button sends all changed fields. */
export const InformationField = ({
  field: { name, label, testID, ...input },
  form,
  enterKey,
}: Props) => {
  const { t } = useTranslation();
  const { errors, handleSubmit, initialValues, isSubmitting, setFieldValue, values } = form;
  const error = errors[name];
  const isChanged = !error && values[name].trim() !== initialValues[name];
  return (
    <TextInput
      {...enterKey}
      {...input}
      error={error && t(toUncheckedKey(error))}
      label={t(label)}
      onChange={(text) => setFieldValue(name, text, name !== ProfileInformationField.USERNAME)}
      testID={testID}
      value={values[name]}
    >
      {isChanged && isSubmitting && <Spinner style={styles.spinner} />}
      {isChanged && !isSubmitting && (
        <SubmitButton
          color="link"
          onPress={handleSubmit}
          style={styles.save}
          testID={`${testID}_SAVE`}
          type="plaintext"
        >
          {t('shared:save')}
        </SubmitButton>
      )}
    </TextInput>
  );
};

const styles = RStyleSheet.create({
  save: { maxHeight: 44, marginRight: 10 },
  spinner: { marginRight: 16 },
});
