import { type TextKey, useTranslation } from '@korvane/translations';
import { NotFoundScreen } from '../../components/NotFoundScreen';
import { ScreenFailed } from '../../navigation/ScreenFailed';

type Props = {
  /** There was no answer; otherwise there is nothing to find. */
  isFailed: boolean;
  onRetry: () => unknown;
  /** What should be here. */
  type: TextKey;
};

/** Stands in the place of a post or a thread that can't be shown. */
export const Missing = ({ isFailed, onRetry, type }: Props) => {
  const { t } = useTranslation();
  if (isFailed) return <ScreenFailed onRetry={onRetry} />;
  return <NotFoundScreen title={t('not_found:title', { type: t(type) })} />;
};
