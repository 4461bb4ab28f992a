import { type TextKey, useTranslation } from '@korvane/translations';
import { NotFoundScreen } from '../../components/NotFoundScreen';
import { ScreenFailed } from '../../navigation/ScreenFailed';

type Props = {
  /** Whether the request failed. Otherwise the post or thread doesn't exist. */
  isFailed: boolean;
  onRetry: () => unknown;
  /** The kind of content that is missing. */
  type: TextKey;
};

/** Shown in place of a post or a thread that can't be shown. */
export const Missing = ({ isFailed, onRetry, type }: Props) => {
  const { t } = useTranslation();
  if (isFailed) return <ScreenFailed onRetry={onRetry} />;
  return <NotFoundScreen title={t('not_found:title', { type: t(type) })} />;
};
