import { type DocumentNode, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { ConfirmationType, Logger, Toast, useConfirmation } from '@korvane/utils';
import { BLOCK_PROFILE, UNBLOCK_PROFILE, UPDATE_BLOCKED_PROFILE } from '../documents/relations';
import { RelationsTypes } from '../vocabulary';
import { changeRelation } from './change-relation';
import { getBlockedProfileOptimistic } from './expected-answers';
import { type RelatedProfile, useRelation } from './relations';

interface Options {
  /** Asked for again once the change is done. */
  refetchQueries?: DocumentNode[];
}
type BlockOptions = Options & { is_hard?: boolean };

/** The signed-in person's block of somebody: softly, or for good. */
export const useBlockingRelations = ({ id, username }: Pick<RelatedProfile, 'id' | 'username'>) => {
  const client = useQueryClient();
  const { t } = useTranslation('relations');
  const blocked = useRelation(id, RelationsTypes.RELATION_BLOCKED);
  const isBlocked = Boolean(blocked?.id);

  /** Whether it was done; whoever asked is told of a failure. */
  const tell = async (
    change: Promise<unknown>,
    errorText: string,
    refetchQueries: DocumentNode[] = [],
  ) => {
    try {
      await change;
    } catch {
      Toast.error({ text: errorText });
      return false;
    }
    if (refetchQueries.length) client.refetchQueries(refetchQueries).catch(() => {});
    return true;
  };

  const block = async ({ is_hard = false, refetchQueries }: BlockOptions = {}) => {
    if (!id) return false;
    const variables = { payload: { profile: id, is_hard } };
    const result = getBlockedProfileOptimistic({ profile: { id }, isHard: is_hard });
    return tell(
      changeRelation(client, {
        mutation: BLOCK_PROFILE,
        profileId: id,
        getVariables: () => variables,
        expected: { variables, result },
      }),
      t('block_fail'),
      refetchQueries,
    );
  };

  const unblock = async ({ refetchQueries }: Options = {}) => {
    if (!blocked?.id) return;
    await tell(
      changeRelation(client, {
        mutation: UNBLOCK_PROFILE,
        profileId: id,
        getVariables: (known) => known.blocked && { id: known.blocked.id },
        expected: { variables: { id: blocked.id }, result: { result: true } },
      }),
      t('unblock_fail'),
      refetchQueries,
    );
  };

  const makePermanent = () =>
    changeRelation(client, {
      mutation: UPDATE_BLOCKED_PROFILE,
      profileId: id,
      getVariables: (known) =>
        known.blocked && { id: known.blocked.id, payload: { is_hard: true } },
    }).catch((error) => {
      Logger.error(error);
      return false;
    });

  const hardBlock = async () => {
    if (!username) return;
    const isDone = await (isBlocked ? makePermanent() : block({ is_hard: true }));
    if (isDone) Toast.success({ text: t('block_permanently_toast', { username }) });
  };

  const [confirmBlock, onBlock] = useConfirmation({
    title: t('block_username_title', { username }),
    text: t('block_username_description', { username }),
    acceptButtonText: t('block'),
    accept: block,
  });
  const [confirmHardBlock, onHardBlock] = useConfirmation({
    title: t('block_permanently'),
    text: t('block_permanently_description', { username }),
    acceptButtonText: t('block'),
    accept: hardBlock,
  });
  const [unblockingNode, openUnblocking] = useConfirmation({
    title: t('unblock_title'),
    text: () => ({
      i18nKey: 'unblock_username_description',
      ns: 'relations',
      values: { username },
    }),
    acceptButtonText: t('unblock'),
    accept: unblock,
    type: ConfirmationType.BLOCKING,
  });

  return {
    isBlocked,
    isHardBlocked: blocked?.is_hard === true,
    block,
    unblock,
    hardBlock,
    confirmBlock: isBlocked ? null : confirmBlock,
    onBlock,
    confirmHardBlock,
    onHardBlock,
    unblockingNode,
    openUnblocking,
  };
};
