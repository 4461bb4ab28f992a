import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

type Props = ViewProps & { contentContainerStyle?: StyleProp<ViewStyle>; index?: number };

/** The content of a tab without a list. The page around it scrolls, together with the header. */
export const CollapsibleScrollView = ({ contentContainerStyle, index, style, ...props }: Props) => (
  <View {...props} style={[{ flexGrow: 1 }, style, contentContainerStyle]} />
);
