/*
 * Reads and changes the profiles of members. A profile has no record of its own: queries and
 * mutations return the whole account, and the resolvers under `types.Profile` pick or derive each
 * field from it, often depending on who reads. Changes to an existing profile first pass
 * `findEditable`, which decides who may edit, and then alter the data inside `store.change`. Text
 * fields are checked by `readProfile` before that, so a refused input leaves the store as it was.
 * The owner is told about a change after it was made.
 */
import { type Account, createProfile, type Profile } from '../accounts/account.ts';
import { toCountry } from '../accounts/user.ts';
import { fail } from '../api/errors.ts';
import { givenFields, isTooLong, refuse } from '../api/input.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import { describePublicly } from '../portfolios/contents.ts';
import { type ThumbnailConfig, thumbnailsOf } from '../uploads/thumbnails.ts';
import { isDrawn, pictureAddress, removeUpload } from '../uploads/uploads.ts';
import { readItems } from '../watchlists/operations.ts';
import { tellOwner } from './decisions.ts';
import { findByUsername, profileIdOf } from './finding.ts';
import { checkTags } from './mentions.ts';
import { isReported } from './moderation.ts';
import { countFollows, findBlock, findFollow, isOpenTo, isShown, viewerOf } from './relations.ts';
import { renameMentions } from './renaming.ts';

type ProfileInput = Partial<Pick<Profile, 'description' | 'is_public' | 'username'>>;
type Picture = 'avatar' | 'background';

const LONGEST_DESCRIPTION = 400;
/** The profiles of members. Their data are stored in the accounts. */
export const profiles: Subject = {
  open: {
    // A suspended member gets the same answer as an unknown name, so a reader can't tell the two
    // apart.
    getProfile({ username }: { username: string }, { store }) {
      const owner = findByUsername(store.state, username);
      return owner && isShown(owner) ? owner : fail(404, `There is no profile ${username}.`);
    },
  },
  signedIn: {
    // The two answers are independent: a taken name can be well-formed, and a free one can be
    // malformed. The form can thus explain what is wrong before anything is saved.
    checkUsername: ({ username }: { username: string }, { store }) => ({
      exists: findByUsername(store.state, username.trim()) !== undefined,
      valid: isUsername(username.trim()),
    }),
    // The input is checked before the existing profile, so a member who has one and sends a taken
    // name is told about the name. Both checks end the call before the store is changed.
    createProfile({ payload }: { payload: ProfileInput & { username: string } }, context) {
      const { account, store } = context;
      const fields = readProfile(payload, account, context);
      if (account.profile) {
        return fail(400, 'You have a profile already.');
      }
      store.change(() => {
        account.profile = createProfile({ username: payload.username, ...fields });
      });
      return account;
    },
    deleteProfileAvatar: (args: { username: string }, context) =>
      setPicture('avatar', null, args.username, context),
    deleteProfileBackground: (args: { username: string }, context) =>
      setPicture('background', null, args.username, context),
    // Gives null, not an error, while the account has no profile.
    getMyProfile: (_, { account }) => account.profile && account,
    updateProfile({ payload, username }: { payload: ProfileInput; username: string }, context) {
      const { store } = context;
      const { owner, profile } = findEditable(username, context);
      const fields = readProfile(payload, owner, context);
      // A single other field refuses the whole request: a moderator who sends `description` and
      // `is_public` together changes neither. Moderators who edit their own profile aren't
      // limited.
      if (owner !== context.account && Object.keys(fields).some((name) => name !== 'description')) {
        return fail(403, 'Moderators may only change the description.');
      }
      store.change((state) => {
        // Must come before the assignment below, because `profile.username` is the only source of
        // the former name.
        if (fields.username) renameMentions(state, profile.username, fields.username);
        Object.assign(profile, fields);
      });
      // The description is read after the change, so one that was emptied is reported as deleted.
      tellOwner(
        {
          action: profile.description ? 'update' : 'delete',
          content_type: 'profile',
          field: 'description',
          owner: owner.id,
        },
        context,
      );
      return owner;
    },
    uploadProfileAvatar: (args: { file: string; username: string }, context) =>
      setPicture('avatar', args.file, args.username, context),
    uploadProfileBackground: (args: { file: string; username: string }, context) =>
      setPicture('background', args.file, args.username, context),
  },
  types: {
    Profile: {
      id: profileIdOf,
      // Strangers get null for a private profile, while `watchlist` below gives them an empty
      // list.
      aggregatedDashboard: (owner: Account, _: unknown, context) =>
        isOpenTo(owner, viewerOf(context), context.store.state)
          ? describePublicly(owner, context)
          : null,
      avatarThumbnails: (owner: Account, args: { configs?: ThumbnailConfig[] }, { origin }) =>
        thumbnailsOf(owner.profile?.avatar, args.configs, origin),
      backgroundThumbnails: (owner: Account, args: { configs?: ThumbnailConfig[] }, { origin }) =>
        thumbnailsOf(owner.profile?.background, args.configs, origin),
      // Gives the reader's block of this member, not the opposite one. A member who is only muted
      // also has a block here, with `is_hard` false.
      blocked: (owner: Account, _: unknown, context) =>
        findBlock(viewerOf(context), owner, context.store.state),
      country: toCountry,
      description: ({ profile }: Account) => profile?.description,
      // Accounts without visible, accepted follows aren't in the map, hence the zero.
      followees_count: ({ id }: Account, _: unknown, { store }) =>
        store.derive(countFollows).followees.get(id) ?? 0,
      followers_count: ({ id }: Account, _: unknown, { store }) =>
        store.derive(countFollows).followers.get(id) ?? 0,
      // The follow is copied before the extra field is added, so the stored one stays unchanged.
      // Guests and readers who don't follow the member get undefined.
      following(owner: Account, _: unknown, context) {
        const follow = findFollow(viewerOf(context), owner, context.store.state);
        return follow && { ...follow, subscription_id: follow.id };
      },
      is_moderator: ({ profile }: Account) => profile?.is_moderator,
      is_public: ({ profile }: Account) => profile?.is_public,
      reported: (owner: Account, _: unknown, context) =>
        isReported('community.profile', profileIdOf(owner), viewerOf(context), context.store.state),
      // The opposite direction of `following`: whether this member follows the reader. For a guest
      // there is no followee to match, so nothing is found.
      subscribing: (owner: Account, _: unknown, context) =>
        findFollow(owner, viewerOf(context), context.store.state),
      user_id: ({ id }: Account) => Number(id),
      username: ({ profile }: Account) => profile?.username,
      verified: ({ profile }: Account) => profile?.verified,
      watchlist: (owner: Account, _: unknown, context) =>
        isOpenTo(owner, viewerOf(context), context.store.state)
          ? readItems(owner.watchlist, {}, context.market)
          : [],
      website: ({ profile }: Account) => profile?.website,
    },
  },
};

/** Members can change their own profile, and moderators all. */
function findEditable(username: string, { account, store }: SignedIn) {
  const owner = findByUsername(store.state, username);
  if (!owner?.profile) {
    return fail(404, `There is no profile ${username}.`);
  }
  // The profile is returned next to its owner, so that callers needn't check again whether it is
  // null.
  return owner === account || account.profile?.is_moderator
    ? { owner, profile: owner.profile }
    : fail(403, 'This is not your profile.');
}

/**
 * Checks only what the input contains, and passes the faults of both fields to `refuse` together.
 * The owner is the account being edited, which isn't the signed-in one when a moderator edits.
 */
function readProfile(input: ProfileInput, owner: Account, { market, store }: SignedIn) {
  const fields = givenFields(input);
  const { description, username } = fields;
  // Finding the owner is no conflict: clara.brandt can send her present name again or change it to
  // Clara.Brandt.
  const holder = username === undefined ? undefined : findByUsername(store.state, username);
  refuse({
    description:
      isTooLong(description, LONGEST_DESCRIPTION) || checkTags(description ?? '', market),
    username:
      (username !== undefined && !isUsername(username) && 'This is no user name.') ||
      (holder && holder !== owner && 'This user name is taken.'),
  });
  return fields;
}

/**
 * Allows 3 to 30 ASCII letters, digits, underscores, dots and hyphens. `mira` passes, `mi` is too
 * short, and `mira novak` fails because of the space.
 */
function isUsername(text: string): boolean {
  return /^[\w.-]{3,30}$/.test(text);
}

/**
 * Sets a picture, or removes it if `file` is null. All four picture mutations end here, so they
 * share the same rights and the same cleaning up of files.
 */
async function setPicture(
  picture: Picture,
  file: string | null,
  username: string,
  context: SignedIn,
) {
  const { owner, profile } = findEditable(username, context);
  if (file !== null && owner !== context.account) {
    return fail(403, 'Moderators may only remove a picture.');
  }
  // This becomes the answer of the mutation: the address of a new picture, or true for a removal.
  const address = file === null ? true : pictureAddress(context, file);
  // Kept because the change below overwrites it, and the file can only be removed afterwards.
  const former = profile[picture];
  context.store.change(() => {
    profile[picture] = file;
  });
  tellOwner(
    { action: 'delete', content_type: 'profile', field: picture, owner: owner.id },
    context,
  );
  // The same file can be used for both pictures.
  if (
    former !== null &&
    !isDrawn(former) &&
    ![profile.avatar, profile.background].includes(former)
  ) {
    // The profile is already changed here, so the condition sees the new pictures. If one file
    // served as both, deleting the avatar leaves it as the background and keeps it; deleting the
    // background then removes it. Setting the same file again keeps it as well.
    await removeUpload(context, former);
  }
  return address;
}
