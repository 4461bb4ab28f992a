import { useTranslation } from '@korvane/translations';
import type { ComponentProps } from 'react';
import { TextInput } from '../controls/TextInput';
import { TEST_IDS } from '../test-ids';

type Props = ComponentProps<typeof TextInput> & {
  /** Moves the focus to the next field, if there is one. */
  onNext?: () => void;
};

export const EmailInput = ({ onNext, ...props }: Props) => {
  const { t } = useTranslation();
  return (
    <TextInput
      placeholder={t('auth:email')}
      sensitive
      testID={TEST_IDS.COMMON_INPUTS.EMAIL}
      type="email-address"
      {...(onNext && { enterKeyHint: 'next', onSubmitEditing: onNext, submitBehavior: 'submit' })}
      {...props}
    />
  );
};
