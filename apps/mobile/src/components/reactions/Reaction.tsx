import { REACTIONS } from '@korvane/activities';
import { IS_WEB } from '@korvane/platform';
import { HEADLINE_TYPOGRAPHY_SIZES, px2dp, RStyleSheet } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { ReactionCount } from './ReactionCount';

type Props = Omit<ComponentProps<typeof Text>, 'style' | 'children'> & {
  /** Name of the reaction in the API, which may have more types than this application. */
  type: string;
  /** Shown instead of the emoji of the type. */
  reaction?: string;
  size?: keyof typeof HEADLINE_TYPOGRAPHY_SIZES;
  style?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  count?: number;
  countStyle?: StyleProp<TextStyle>;
};

/** The emoji of a reaction in a system font, because the application's fonts have no emoji. */
export const Reaction = ({
  type,
  reaction,
  size = 'small',
  style,
  wrapperStyle,
  count = 0,
  countStyle,
  ...props
}: Props) => {
  const known: Readonly<Record<string, { value: string } | undefined>> = REACTIONS;
  const { fontSize } = HEADLINE_TYPOGRAPHY_SIZES[size];
  return (
    <>
      <View style={[styles.wrapper, wrapperStyle]}>
        <Text
          allowFontScaling={false}
          {...props}
          style={[FACE, { fontSize: px2dp(fontSize) }, style]}
        >
          {reaction ?? known[type]?.value}
        </Text>
      </View>
      {count !== 0 && <ReactionCount count={count} style={countStyle} />}
    </>
  );
};

/** Names the emoji fonts, because some browsers would use a text font without colours. */
const FACE = IS_WEB && {
  fontFamily: '"Apple Color Emoji", "Segoe UI Emoji", "Noto Color Emoji", sans-serif',
};

const styles = RStyleSheet.create({
  wrapper: { alignItems: 'center', justifyContent: 'center' },
});
