import type { RootState } from '..';
import { GUEST } from '../drafts-slice';

const NONE: Record<string, unknown> = {};

/** Those of whoever is here. */
export const comments = ({ auth, drafts }: RootState) =>
  drafts.comments[auth.user?.id ?? GUEST] ?? NONE;
