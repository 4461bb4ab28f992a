import { CustomActivityType } from '@korvane/gql';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import type { EditedPost, PostForm, PostInstrument, SharedPost } from '../../store/post-form';

/** What the composer may be told when it opens. */
export interface ComposerParams {
  /** To edit. */
  activity?: EditedPost;
  type?: CustomActivityType;
  /** To begin a new post with. */
  preSelected?: Partial<PostForm>;
}

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.POST_CREATION.stack]: ComposerParams;
  }
}

/** Tells the posts that are being written apart: another one opens above the first. */
export const identifyPost = ({ params = {} }: { params?: ComposerParams }) => {
  const { activity, preSelected } = params;
  const [instrument] = preSelected?.securities ?? [];
  return [activity?.code, preSelected?.reposted?.code, instrument?.symbol].join();
};

const open = (params?: ComposerParams) =>
  navigate(ROUTE.POST_CREATION.stack, { screen: ROUTE.POST_CREATION.GENERAL, ...params });

/** Goes on with what was left unsent, or begins anew. */
export const openComposer = () => open();

/** To change a post, or to describe one that the system wrote. */
export const openComposerToEdit = (activity: EditedPost) => open({ activity });

/** A post that shares another one shares what that one shares. */
export const openComposerToShare = (activity: SharedPost & { reposted?: SharedPost | null }) =>
  open({
    type: CustomActivityType.SHARED,
    preSelected: { reposted: activity.reposted ?? activity },
  });

export const openComposerAbout = (instrument: PostInstrument) =>
  open({
    type: CustomActivityType.GENERAL_QUESTION,
    preSelected: { securities: [instrument] },
  });
