import { useTranslation } from '@korvane/translations';
import { useState } from 'react';
import { ConfirmAlert, type ConfirmAlertProps } from '../../../components/ConfirmAlert';
import { triggerHapticEffect } from '../../../store/haptic';

type Options = Pick<ConfirmAlertProps, 'title' | 'description'> &
  Partial<
    Pick<ConfirmAlertProps, 'acceptButtonText' | 'cancelButtonText' | 'onAccept' | 'onCancel'>
  >;

const defaultProps = {
  onAccept: () => {},
  onCancel: () => {},
};

/** Asks for confirmation before something is deleted. */
export const useConfirmAlert = (options: Options) => {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const settings = { ...defaultProps, ...options };
  const close = () => setOpen(false);
  const open = () => {
    setOpen(true);
    triggerHapticEffect('selection');
  };
  const closeAnd = (answer: () => void) => () => {
    close();
    answer();
  };
  const alert = (
    <ConfirmAlert
      acceptButtonText={t('shared:delete')}
      cancelButtonText={t('shared:cancel')}
      {...settings}
      handleBackPress={close}
      onAccept={closeAnd(settings.onAccept)}
      onCancel={closeAnd(settings.onCancel)}
      open={isOpen}
    />
  );
  return [alert, open, close] as const;
};
