import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { flex?: boolean; isSensitive?: boolean };

/** Marks what a recording of the session must not show. */
export const SmartlookSensitive = ({ flex = false, style, ...props }: Props) => (
  <View {...props} style={[flex && { flex: 1, alignSelf: 'stretch' }, style]} />
);
