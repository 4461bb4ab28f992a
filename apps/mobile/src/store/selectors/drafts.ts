import type { RootState } from '..';
import { GUEST } from '../drafts-slice';

const NONE: Record<string, unknown> = {};

/** The drafts of the signed-in account, or of the guest. */
export const comments = ({ auth, drafts }: RootState) =>
  drafts.comments[auth.user?.id ?? GUEST] ?? NONE;
