/*
 * Stores what members do with posts: bookmarks, votes and posts already seen. A mark is identified
 * by its owner and post together. Adding one first removes the member's earlier mark of that post
 * and then appends the new one, so there are no duplicates and the lists stay in the order of the
 * latest action.
 */
import { refuse } from '../api/input.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import type { Mark } from './post.ts';
import { findPost } from './reader.ts';

/** Bookmarks, views and other marks of posts. */
export const markOperations: Subject = {
  signedIn: {
    bookmarkActivity({ code }: { code: string }, context) {
      const mark = createMark(findPost(code, context), context);
      context.store.change((state) => {
        state.bookmarks = [...state.bookmarks.filter(isOther(mark)), mark];
      });
      return true;
    },
    createActivityExclusion(
      { payload }: { payload: { activities: string[]; exclusion_type: string } },
      context,
    ) {
      refuse({ exclusion_type: payload.exclusion_type !== 'TRENDING' && 'There is no such list.' });
      const marks = payload.activities.map((code) => createMark({ code }, context));
      context.store.change((state) => {
        // A post seen again moves to the end of the list, and putSeenLast relies on this order.
        const known = state.seenPosts.filter((seen) => marks.every((mark) => isOther(mark)(seen)));
        state.seenPosts = [...known, ...marks];
      });
      return true;
    },
    createActivityVote({ code, vote_isin }: { code: string; vote_isin: string }, context) {
      const post = findPost(code, context);
      const isPoll = post.activity_type === 'INVESTMENT_DECISION';
      // Votes are accepted only on polls and only for one of the attached instruments.
      refuse({ vote_isin: !(isPoll && post.symbols.includes(vote_isin)) && 'It can’t be chosen.' });
      const vote = { ...createMark(post, context), symbol: vote_isin };
      context.store.change((state) => {
        // Voting again replaces the earlier vote, so a member has one vote on each post.
        state.votes = [...state.votes.filter(isOther(vote)), vote];
      });
      return true;
    },
    deleteBookmarkActivity({ code }: { code: string }, context) {
      // The post isn't looked up, so a bookmark can be removed even if its post is gone or hidden.
      const mark = createMark({ code }, context);
      context.store.change((state) => {
        state.bookmarks = state.bookmarks.filter(isOther(mark));
      });
      return true;
    },
  },
};

function createMark({ code }: { code: string }, { account, clock }: SignedIn): Mark {
  return { created: clock.now().toISOString(), owner: account.id, post: code };
}

/**
 * Makes a test for filter that keeps every mark except those of this member on this post.
 */
function isOther({ owner, post }: Mark) {
  return (mark: Mark) => mark.owner !== owner || mark.post !== post;
}
