import { browserStyle, createDynamicStyles, Font, toElement } from '@korvane/ui-kit';
import { type ComponentRef, type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { Input } from '../../controls/Input';
import { MentionRuns } from './MentionRuns';
import type { MentionTextFieldProps } from './mention-text-field-props';

/**
 * In browsers, a text field has a single style. So the text is rendered again above the field with
 * highlighted mentions. It also determines the height of the field.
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
  useLayoutEffect(() => {
    // A browser that translates the page doesn't translate the field's own text.
    const element = toElement(drawn.current);
    if (element) element.translate = false;
  }, []);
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
        {/* Gives an empty last line its height. */}
        <Text>{'\u200b'}</Text>
      </Text>
    </View>
  );
};

/** Scrolls the highlighted text together with the field. */
const useFollowScroll = (
  field: MentionTextFieldProps['inputRef'],
  drawn: RefObject<ComponentRef<typeof Text> | null>,
  text: string,
) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text may change the scroll position
  useEffect(() => {
    const input = toElement(field.current);
    const follow = () => {
      const { scrollLeft = 0, scrollTop = 0 } = input ?? {};
      const follower = toElement(drawn.current);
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
  field: browserStyle({
    position: 'absolute',
    inset: 0,
    height: '100%',
    maxHeight: 'auto',
    scrollbarWidth: 'none',
  }),
  drawn: {
    overflow: 'hidden',
    backgroundColor: 'transparent',
    color: 'transparent',
    pointerEvents: 'none',
  },
  oneLine: browserStyle({ whiteSpace: 'pre' }),
  // A stroke instead of a bold font, because the letters must keep their width.
  mention: browserStyle({ color: palette.linkActive, WebkitTextStrokeWidth: 0.6 }),
}));
