import { Text, type TextProps } from 'react-native';
import { createDynamicStyles, RStyleSheet } from './styles';

type TypographyProps = TextProps & {
  size?: 'hero' | 'large' | 'medium';
  color?: 'primary' | 'secondary' | 'error';
  weight?: 'regular' | 'bold';
};

export const Typography = ({
  size = 'large',
  color = 'primary',
  weight = 'regular',
  style,
  ...props
}: TypographyProps) => {
  const colors = useColors();
  return <Text {...props} style={[sizes[size], colors[color], weights[weight], style]} />;
};

const sizes = RStyleSheet.create({
  hero: { fontSize: 32, lineHeight: 43.2 },
  large: { fontSize: 15, lineHeight: 22.5 },
  medium: { fontSize: 13, lineHeight: 19.5 },
});

const weights = RStyleSheet.create({
  regular: { fontWeight: '400' },
  bold: { fontWeight: '700' },
});

const useColors = createDynamicStyles(({ palette }) => ({
  primary: { color: palette.textPrimary },
  secondary: { color: palette.textSecondary },
  error: { color: palette.errorText },
}));
