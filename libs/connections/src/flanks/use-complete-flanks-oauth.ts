import { type TextKey, useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useCreationFailure } from '../connections/use-base-flow';
import { type FlanksOAuthData, FlanksOAuthStatus } from './callback';

const DELAYED =
  'Flanks can not immediately connect the user. Requested up to 72h to perform additional security checks';

type Steps = {
  connect: (code: string) => Promise<void>;
  onSuccess: () => unknown;
  onCancel: () => void;
  onError: (error: Error) => void;
  /** Called after a failed connection. The error has been shown. */
  onFailure: () => void;
};

/** Returns a function that handles the result of the Flanks page. */
export const useCompleteFlanksOAuth = ({
  connect,
  onSuccess,
  onCancel,
  onError,
  onFailure,
}: Steps) => {
  const { t } = useTranslation();
  const reportFailure = useCreationFailure();
  const refuse = (message: string, textKey: TextKey) => {
    onError(new Error(message));
    Toast.error({ text: t(textKey) });
  };

  const completeFlow = async (data: FlanksOAuthData) => {
    switch (data.status) {
      case FlanksOAuthStatus.ERROR_DELAYED:
        return refuse(DELAYED, 'portfolio_import:import_via_flanks_error_72h_security_check');
      case FlanksOAuthStatus.ERROR_FLANKS_INTERNAL:
        return refuse('Flanks internal error', 'portfolio_import:import_via_flanks_internal_error');
      case FlanksOAuthStatus.CANCELLED:
        return onCancel();
      case FlanksOAuthStatus.SUCCESS:
        try {
          await connect(data.code);
          await onSuccess();
        } catch (error) {
          reportFailure(error);
          onFailure();
        }
    }
  };
  return { completeFlow };
};
