import { useTranslation } from '@korvane/translations';
import { usePage } from '../page-context';
import { StepPage } from './StepPage';

/** There is nothing to fill in: the attempt is over, or nobody answers. */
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
