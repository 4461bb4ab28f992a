import { View, type ViewProps } from 'react-native';

type Props = ViewProps & {
  /** The content keeps clear of the system's bar at the bottom, which the keyboard covers, too. */
  hasSafeBottom: boolean;
  isWebPage?: boolean;
};

/** Does nothing: browsers keep the focused field in sight themselves. */
export const KeyboardAvoiding = ({ hasSafeBottom: _, isWebPage: __, ...props }: Props) => (
  <View {...props} />
);
