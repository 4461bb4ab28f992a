import { useQueryClient } from '@korvane/query';
import { REPORT_CONTENT } from '../documents/reports';
import { CommunityEntity, RelationsTypes } from '../vocabulary';
import { type RelatedProfile, useRelation } from './relations';

/** Whether the signed-in member has reported a profile, and the function that reports it. */
export const useReportRelations = ({ id }: Pick<RelatedProfile, 'id'>) => {
  const client = useQueryClient();
  const isReported = useRelation(id, RelationsTypes.RELATION_REPORTED);

  const report = async () => {
    if (isReported) return;
    const payload = { content_type: CommunityEntity.PROFILE, content_id: String(id) };
    await client.mutate(REPORT_CONTENT, { variables: { payload } });
  };

  return { isReported, report };
};
