import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

type Props = ViewProps & { contentContainerStyle?: StyleProp<ViewStyle>; index?: number };

/** Holds a tab that is no list: the page around it scrolls, header and all. */
export const CollapsibleScrollView = ({ contentContainerStyle, index, style, ...props }: Props) => (
  <View {...props} style={[{ flexGrow: 1 }, style, contentContainerStyle]} />
);
