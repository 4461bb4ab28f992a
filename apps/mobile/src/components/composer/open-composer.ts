import { CustomActivityType } from '@korvane/gql';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import type { EditedPost, PostForm, PostInstrument, SharedPost } from '../../store/post-form';

/** The parameters of the composer. */
export interface ComposerParams {
  /** The post to edit. */
  activity?: EditedPost;
  type?: CustomActivityType;
  /** The initial contents of a new post. */
  preSelected?: Partial<PostForm>;
}

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.POST_CREATION.stack]: ComposerParams;
  }
}

/**
 * The ID of a composer's screen, so that another post opens above the one that is being written.
 */
export const identifyPost = ({ params = {} }: { params?: ComposerParams }) => {
  const { activity, preSelected } = params;
  const [instrument] = preSelected?.securities ?? [];
  return [activity?.code, preSelected?.reposted?.code, instrument?.symbol].join();
};

const open = (params?: ComposerParams) =>
  navigate(ROUTE.POST_CREATION.stack, { screen: ROUTE.POST_CREATION.GENERAL, ...params });

/** Continues the unsent draft, or starts a new post. */
export const openComposer = () => open();

/** Edits a post, or adds a text to an automatic one. */
export const openComposerToEdit = (activity: EditedPost) => open({ activity });

/** Shares a post. If it shares another post itself, that one is shared. */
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
