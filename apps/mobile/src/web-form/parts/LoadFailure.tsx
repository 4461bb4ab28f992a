import { useTranslation } from '@korvane/translations';
import { usePage } from '../page-context';
import { StepPage } from './StepPage';

/** For an attempt that has ended, or a server that doesn't answer. */
export const LoadFailure = ({ abortUrl }: { abortUrl?: string }) => {
  const { t } = useTranslation();
  const { leave } = usePage();
  return (
    <StepPage
      onCancel={abortUrl ? () => leave(abortUrl) : undefined}
      submit={{ text: t('shared:try_again'), onPress: () => location.reload() }}
      text={t('portfolio_import:webform_loading_failed')}
    />
  );
};
