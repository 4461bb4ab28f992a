import { parseTextFromApiWithMentions } from '@korvane/delta';
import { useTranslation } from '@korvane/translations';
import { Line } from './Line';

export const Comment = ({ message }: { message?: string | null }) => {
  const { t } = useTranslation();
  return message ? (
    <Line size="medium">{parseTextFromApiWithMentions(message)}</Line>
  ) : (
    <Line>{t('community_deprecated:comment_was_deleted')}</Line>
  );
};
