import { createDynamicStyles, Font } from '@korvane/ui-kit';
import { type ComponentRef, type RefObject, useEffect, useRef } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { Input } from '../../ui-kit/Input';
import { MentionRuns } from './MentionRuns';
import type { MentionTextFieldProps } from './mention-text-field-props';

/**
 * A browser's field has one colour, so the mentions are drawn once more over it. The text over the
 * field also gives it its height: it grows with what is written.
 */
export const MentionTextField = ({
  content,
  inputRef,
  multiline = false,
  style,
  ...props
}: MentionTextFieldProps) => {
  const styles = useStyles();
  const drawn = useRef<ComponentRef<typeof Text>>(null);
  useFollowScroll(inputRef, drawn, content.text);
  const textStyle: StyleProp<TextStyle> = [styles.text, multiline && styles.lines, style];
  return (
    <View style={[styles.area, multiline && styles.tallArea]}>
      <Input
        {...props}
        inputRef={inputRef}
        multiline={multiline}
        style={[textStyle, styles.field]}
        value={content.text}
      />
      <Text aria-hidden ref={drawn} style={[textStyle, styles.drawn, !multiline && styles.oneLine]}>
        <MentionRuns content={content} style={styles.mention} />
        {/* An empty last line has a height, too. */}
        {'\u200b'}
      </Text>
    </View>
  );
};

type Scrolled = { scrollTop: number; scrollLeft: number };

/** What is drawn stays above what is written when the field scrolls. */
const useFollowScroll = (
  field: MentionTextFieldProps['inputRef'],
  drawn: RefObject<ComponentRef<typeof Text> | null>,
  text: string,
) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: writing scrolls, too
  useEffect(() => {
    const input = field.current as unknown as HTMLElement | null;
    const follow = () => {
      const { scrollLeft = 0, scrollTop = 0 } = input ?? {};
      const follower = drawn.current as unknown as Scrolled | null;
      if (follower) Object.assign(follower, { scrollLeft, scrollTop });
    };
    follow();
    input?.addEventListener('scroll', follow);
    return () => input?.removeEventListener('scroll', follow);
  }, [field, drawn, text]);
};

const useStyles = createDynamicStyles(({ palette }) => ({
  area: { flex: 1, minWidth: 0, justifyContent: 'center' },
  tallArea: { alignSelf: 'stretch' },
  text: { fontFamily: Font.REGULAR, fontSize: 15, lineHeight: 20, paddingHorizontal: 16 },
  lines: { paddingVertical: 14 },
  field: {
    position: 'absolute',
    inset: 0,
    height: '100%',
    maxHeight: 'auto',
    scrollbarWidth: 'none',
  } as object,
  drawn: {
    overflow: 'hidden',
    backgroundColor: 'transparent',
    color: 'transparent',
    pointerEvents: 'none',
  },
  oneLine: { whiteSpace: 'pre' } as object,
  // As wide as the letters below, so not a bolder face.
  mention: { color: palette.linkActive, WebkitTextStrokeWidth: 0.6 } as TextStyle,
}));
