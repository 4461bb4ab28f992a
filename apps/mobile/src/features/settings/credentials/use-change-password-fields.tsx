import { ChangePasswordField } from '@korvane/auth/forms';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import { ForgotPasswordButton } from '../../../components/account/ForgotPasswordButton';
import { ROUTE } from '../../../navigation/route';
import { TEST_IDS } from '../../../test-ids';

interface PasswordField {
  name: (typeof ChangePasswordField)[keyof typeof ChangePasswordField];
  label?: string;
  placeholder: string;
  testID: string;
  autoComplete: TextInputProps['autoComplete'];
  style?: StyleProp<ViewStyle>;
  /** Rendered below the field. */
  extraContent?: () => ReactNode;
}

const { CHANGE_PASSWORD, FORGOT_PASSWORD_CTA } = TEST_IDS.SETTINGS_SCREEN;

export const useChangePasswordFields = (): PasswordField[] => {
  const { t } = useTranslation();
  return [
    {
      name: ChangePasswordField.CURRENT,
      label: t('settings:current_password_label'),
      placeholder: t('settings:old_password_placeholder'),
      testID: CHANGE_PASSWORD.CURRENT_PASSWORD_INPUT,
      autoComplete: 'current-password',
      style: styles.first,
      extraContent: () => (
        <ForgotPasswordButton
          route={ROUTE.SETTINGS.FORGOT_PASSWORD_FLOW}
          testID={FORGOT_PASSWORD_CTA}
          text={t('settings:forgot_password')}
        />
      ),
    },
    {
      name: ChangePasswordField.NEW,
      label: t('settings:new_password_label'),
      placeholder: t('settings:new_password_placeholder'),
      testID: CHANGE_PASSWORD.NEW_PASSWORD_INPUT,
      autoComplete: 'new-password',
    },
    {
      name: ChangePasswordField.REPEAT,
      placeholder: t('settings:repeat_password_placeholder'),
      testID: CHANGE_PASSWORD.REPEAT_PASSWORD_INPUT,
      autoComplete: 'new-password',
    },
  ];
};

const styles = RStyleSheet.create({ first: { marginTop: 32 } });
