import { fail } from '../api/errors.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import { findMember } from './finding.ts';
import { part } from './following.ts';
import { type Block, createRelationId, findBlock, isShown } from './relations.ts';
import { matches } from './searching.ts';

interface Wanted extends Page {
  is_hard?: boolean | null;
  profile__username?: string | null;
  search?: string | null;
}

export const blocking: Subject = {
  signedIn: {
    createBlockedProfile(
      { payload }: { payload: { is_hard?: boolean | null; profile: number } },
      { account, clock, store },
    ) {
      const member = findMember(store.state, payload.profile);
      if (member === account) {
        return fail(400, 'You can’t block yourself.');
      }
      const is_hard = payload.is_hard ?? false;
      const block: Block = findBlock(account, member, store.state) ?? {
        id: createRelationId(),
        blocked: member.id,
        blocker: account.id,
        created: clock.now().toISOString(),
        is_hard,
      };
      store.change((state) => {
        part(state, account, member);
        state.blocks = [...state.blocks.filter((other) => other !== block), block];
        block.is_hard ||= is_hard;
      });
      return block;
    },
    deleteBlockedProfile({ id }: { id?: number | null }, context) {
      const block = findOwn(id, context);
      context.store.change((state) => {
        state.blocks = state.blocks.filter((other) => other !== block);
      });
      return true;
    },
    getBlockedProfiles(wanted: Wanted, { account, store: { state } }) {
      const found = state.blocks
        .filter(({ blocker }) => blocker === account.id)
        .map((block) => ({
          ...block,
          profile: state.accounts.find(({ id }) => id === block.blocked),
        }))
        .filter(
          ({ is_hard, profile: member }) =>
            member &&
            isShown(member) &&
            is_hard === (wanted.is_hard ?? is_hard) &&
            matches(member, wanted.search) &&
            member.profile?.username === (wanted.profile__username ?? member.profile?.username),
        )
        .reverse();
      return { count: found.length, results: pageOf(found, wanted) };
    },
    updateBlockedProfile(args: { id: number; payload: { is_hard: boolean } }, context) {
      const block = findOwn(args.id, context);
      context.store.change(() => {
        block.is_hard = args.payload.is_hard;
      });
      return block;
    },
  },
};

function findOwn(id: number | null | undefined, { account, store }: SignedIn): Block {
  return (
    store.state.blocks.find((block) => block.id === id && block.blocker === account.id) ??
    fail(404, 'You haven’t blocked this member.')
  );
}
