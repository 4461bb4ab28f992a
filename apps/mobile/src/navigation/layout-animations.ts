import { LayoutAnimation } from 'react-native';

type Options = { duration?: number };

/** The next change of the layout is animated: what appears fades in, what stays glides. */
export const runLinearLayoutAnimation = (duration = 300) =>
  LayoutAnimation.configureNext({
    duration,
    create: { type: 'easeInEaseOut', property: 'opacity' },
    update: { type: 'easeInEaseOut' },
  });

export const runLayoutAnimation = ({ duration }: Options = {}) =>
  runLinearLayoutAnimation(duration);

/** Before a list grows or shrinks. */
export const runListLinearLayoutAnimation = runLayoutAnimation;
