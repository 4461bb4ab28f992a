import { ResetPasswordFormField, useResetPasswordForm } from '@korvane/auth/forms';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { getFormError, isFormError, Toast } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { View } from 'react-native';
import { FormPage } from '../../../components/FormPage';
import { PasswordInput } from '../../../controls/PasswordInput';
import { useEnterKey } from '../../../controls/use-enter-key';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.AUTH.RESET_PASSWORD]: Props;
  }
}

/** The parameters of the link in the mail. */
type Props = { user_id?: string; timestamp?: string; signature?: string };

const FIELDS = [
  {
    name: ResetPasswordFormField.PASSWORD,
    label: 'auth:update_new_password_label',
    placeholder: 'auth:new_password',
  },
  {
    name: ResetPasswordFormField.REPEAT_PASSWORD,
    label: 'auth:update_repeat_password_label',
    placeholder: 'auth:repeat_password',
  },
] as const;

const ResetPassword = ({ user_id, timestamp, signature }: Props) => {
  const { t } = useTranslation();
  const { dispatch, ifStillHere } = useNavigation();
  const { values, errors, touched, isEmpty, isSubmitting, handleChange, handleSubmit } =
    useResetPasswordForm({
      params: { user_id, timestamp, signature },
      onCompleted: ifStillHere(() => dispatch(toLogin)),
      onError: () => Toast.error({ text: t('auth:password_failed') }),
    });
  const submit = () => {
    if (!isSubmitting) handleSubmit();
  };
  const getEnterKey = useEnterKey(FIELDS.length, submit);

  return (
    <FormPage style={styles.page}>
      <View style={styles.form}>
        <Typography.Headline headingLevel={1} size="large">
          {t('auth:update_password')}
        </Typography.Headline>
        {FIELDS.map(({ name, label, placeholder }, place) => {
          const error = values[name] && getFormError(name, errors, touched);
          return (
            <PasswordInput
              key={name}
              {...getEnterKey(place)}
              autoComplete="new-password"
              error={error && t(toUncheckedKey(error))}
              label={t(label)}
              name={name}
              onChange={handleChange}
              placeholder={t(placeholder)}
              textContentType="none"
              value={values[name]}
            />
          );
        })}
      </View>
      <Button
        block
        disabled={isFormError(errors) || isEmpty || isSubmitting}
        loading={isSubmitting}
        onPress={submit}
        size="large"
      >
        {t('auth:set_password')}
      </Button>
    </FormPage>
  );
};

/** Replaces this screen, because its link works only once. */
const toLogin = StackActions.popTo(ROUTE.AUTH.LOGIN, { resetPassword: true });

export const ResetPasswordScreen = makeScreen(ResetPassword);

const styles = RStyleSheet.create({
  page: { justifyContent: 'space-between', gap: 32, paddingTop: 16 },
  form: { gap: 28 },
});
