import { LayoutAnimation } from 'react-native';

type Options = { duration?: number };

/**
 * Animates the next change of the layout: new elements fade in, the others move to their places.
 */
export const runLinearLayoutAnimation = (duration = 300) =>
  LayoutAnimation.configureNext({
    duration,
    create: { type: 'easeInEaseOut', property: 'opacity' },
    update: { type: 'easeInEaseOut' },
  });

export const runLayoutAnimation = ({ duration }: Options = {}) =>
  runLinearLayoutAnimation(duration);

/** To be called before a list grows or shrinks. */
export const runListLinearLayoutAnimation = runLayoutAnimation;
