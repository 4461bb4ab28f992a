/*
 * Offers blocking, permanent blocking and unblocking of one profile, each directly and behind a
 * confirmation dialog. The cached block decides what is shown and which request a permanent block
 * needs. The changes go through `changeRelation`, whose `getVariables` looks at the relations
 * known to it and gives no variables when nothing is left to change. Failures don't reach the
 * caller as rejections: `block` resolves to `false`, and `hardBlock` shows no success message.
 */
import { type DocumentNode, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { ConfirmationType, Toast, useConfirmation } from '@korvane/utils';
import { BLOCK_PROFILE, UNBLOCK_PROFILE, UPDATE_BLOCKED_PROFILE } from '../documents/relations';
import { RelationsTypes } from '../vocabulary';
import { changeRelation } from './change-relation';
import { getBlockedProfileOptimistic } from './expected-answers';
import { type RelatedProfile, useRelation } from './relations';

interface Options {
  /** Queries that run again after the change. */
  refetchQueries?: DocumentNode[];
}
type BlockOptions = Options & { is_hard?: boolean };

/** Blocks and unblocks a profile, also permanently. */
export const useBlockingRelations = ({ id, username }: Pick<RelatedProfile, 'id' | 'username'>) => {
  const client = useQueryClient();
  const { t } = useTranslation();
  const blocked = useRelation(id, RelationsTypes.RELATION_BLOCKED);
  const isBlocked = Boolean(blocked?.id);

  /** Resolves to whether the change succeeded. */
  const end = async (change: Promise<unknown>, refetchQueries: DocumentNode[] = []) => {
    // Any resolved value counts as success, and a rejection becomes `false`.
    const isDone = await change.then(
      () => true,
      () => false,
    );
    // Not awaited, and its failure is dropped: a failed reload doesn't turn a successful change
    // into a failed one.
    if (isDone && refetchQueries.length) client.refetchQueries(refetchQueries).catch(() => {});
    return isDone;
  };

  const block = async ({ is_hard = false, refetchQueries }: BlockOptions = {}) => {
    if (!id) return false;
    const variables = { payload: { profile: id, is_hard } };
    const result = getBlockedProfileOptimistic({ profile: { id }, isHard: is_hard });
    return end(
      changeRelation(client, {
        mutation: BLOCK_PROFILE,
        profileId: id,
        // Skips the request if the known block is already strong enough. A permanent one covers
        // both cases, a normal one only `is_hard: false`. With a normal block and `is_hard: true`,
        // the request is still sent.
        getVariables: ({ blocked: known }) =>
          known && (known.is_hard || !is_hard) ? null : variables,
        expected: { variables, result },
        errorText: t('relations:block_fail'),
      }),
      refetchQueries,
    );
  };

  const unblock = async ({ refetchQueries }: Options = {}) => {
    if (!blocked?.id) return;
    await end(
      changeRelation(client, {
        mutation: UNBLOCK_PROFILE,
        profileId: id,
        // Takes the id from the known relation and not from the render, which may still hold the
        // expected block from before the server gave its id.
        getVariables: (known) => known.blocked && { id: known.blocked.id },
        expected: { variables: { id: blocked.id }, result: { result: true } },
        errorText: t('relations:unblock_fail'),
      }),
      refetchQueries,
    );
  };

  // Doesn't go through `end`, because there any resolved value would count as success. Here the
  // result of `changeRelation` itself reaches `hardBlock`.
  const makePermanent = () =>
    changeRelation(client, {
      mutation: UPDATE_BLOCKED_PROFILE,
      profileId: id,
      // Gives variables only for a block that exists and isn't permanent. If the block before it
      // was refused, there is nothing to update.
      getVariables: ({ blocked: known }) =>
        known && !known.is_hard && { id: known.id, payload: { is_hard: true } },
      errorText: t('relations:block_fail'),
    }).catch(() => false);

  const hardBlock = async () => {
    if (!username) return;
    // An existing block is updated, otherwise a permanent one is created in a single step.
    // `isBlocked` is already true while a first block still waits for its answer.
    const isDone = await (isBlocked ? makePermanent() : block({ is_hard: true }));
    if (isDone) Toast.success({ text: t('relations:block_permanently_toast', { username }) });
  };

  const [confirmBlock, onBlock] = useConfirmation({
    title: t('relations:block_username_title', { username }),
    text: t('relations:block_username_description', { username }),
    acceptButtonText: t('relations:block'),
    accept: block,
  });
  const [confirmHardBlock, onHardBlock] = useConfirmation({
    title: t('relations:block_permanently'),
    text: t('relations:block_permanently_description', { username }),
    acceptButtonText: t('relations:block'),
    accept: hardBlock,
  });
  const [unblockingNode, openUnblocking] = useConfirmation({
    title: t('relations:unblock_title'),
    text: () => ({
      i18nKey: 'relations:unblock_username_description',
      values: { username },
    }),
    acceptButtonText: t('relations:unblock'),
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
