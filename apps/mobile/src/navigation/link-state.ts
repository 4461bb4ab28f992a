/*
 * What has become of the link that started the application. It goes through four stages:
 *
 *     following --openLink--> opening --showLink--> shown --settleLink--> settled
 *
 * A start without a link is settled from the beginning. `settleLink` ends every stage, because the
 * whole application may fail before the linked screen is shown.
 *
 * Apart from that, a reload of the page opens the link again until `releaseLink`. After that, it
 * opens the screens that are open.
 */
export type LinkStage =
  /** The application finds out which screen the link leads to. It draws none yet. */
  | 'following'
  /** The linked screen is open, and loads its code and its data. */
  | 'opening'
  /** The linked screen shows its contents. The screens that it covers aren't drawn yet. */
  | 'shown'
  /** The user has paused, so that the other screens can be drawn, too. */
  | 'settled';

const link = {
  stage: 'settled' as LinkStage,
  /** Whether a reload opens the link again. */
  isKept: false,
  /** While the link is kept: how many steps lead back from the linked screen. */
  steps: 0,
};
const listeners = new Set<() => void>();

/** For a start by a link, before anything else reads the stage. */
export const followLink = () => {
  link.stage = 'following';
  link.isKept = true;
};

/** The application has gone where the link leads. */
export const openLink = () => {
  if (link.stage === 'following') enter('opening');
};

/** The linked screen has its contents, or they take too long. */
export const showLink = () => {
  if (link.stage === 'opening') enter('shown');
};

/** Nothing is held back for the linked screen any more. */
export const settleLink = () => enter('settled');

/** From now on, a reload doesn't open the link again. */
export const releaseLink = () => {
  link.isKept = false;
};

/**
 * Notes how many steps lead back, while the link is kept. Tells whether the user has caused the
 * change: the linked screen itself adds steps while it opens, and never removes any.
 */
export const countLinkSteps = (steps: number) => {
  const isLeft = steps < link.steps || (isLinkShown() && steps > link.steps);
  link.steps = steps;
  return isLeft;
};

export const getLinkStage = () => link.stage;
export const isLinkKept = () => link.isKept;
export const isLinkShown = () => link.stage === 'shown' || link.stage === 'settled';

/** Calls the listener after every change of the stage. Returns what ends that. */
export const onLinkStage = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

function enter(stage: LinkStage) {
  link.stage = stage;
  for (const listener of [...listeners]) listener();
}
