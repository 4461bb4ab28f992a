/*
 * Draws a multiline field with mentions next to a send button, in one rounded row. The text is
 * controlled by the caller, and only the focus and the measured height are kept here. The field's
 * ref comes from the form's context, so other users of that context can reach the field too.
 */
import { MentionType } from '@korvane/delta';
import { Button, createDynamicStyles, FontSizeDefault, px2dp } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { useCommentFormContext } from '../../../components/comments/comment-form-context';
import { useAuthPermission } from '../../../components/GuestSheet/use-auth-permission';
import { Input, type MentionInputProps } from '../../../components/mentions/Input';
import { Loader } from '../../../controls/Loader';
import { PAGE_PADDING } from '../../../controls/page-layout';
import { useLayout } from '../../../controls/use-layout';

type Props = Pick<MentionInputProps, 'autoFocus' | 'placeholder' | 'testID'> & {
  value: string;
  onChange: (text: string) => void;
  /** Sends the text. */
  onPress: () => void;
  buttonText: string;
  loading: boolean;
};

/**
 * Limits which kinds of mention the field accepts. As a constant outside the component it is the
 * same array on each render.
 */
const MENTIONS = [MentionType.PROFILE, MentionType.SECURITY, MentionType.HASHTAG];

/** A text field that grows with its text, and a send button. */
export const CommentInput = ({ buttonText, loading, onPress, ...input }: Props) => {
  const styles = useStyles();
  // The height is the one measure used here, so changes of the others are left out.
  const [{ height }, handleLayout] = useLayout({ ignore: ['x', 'y', 'width'] });
  // The button calls this wrapped function instead of `onPress`, so that the permission check
  // comes before sending.
  const send = useAuthPermission(onPress);
  // Tracked here because the row draws the outline around field and button, while the field's own
  // outline has width 0.
  const [isFocused, setFocused] = useState(false);
  const { inputRef } = useCommentFormContext();
  // The offset for mentions contains the measured height, so it grows along with the text. While a
  // comment is sent the loader takes the button's place, which prevents a second press, but the
  // field still accepts text. A text of mere spaces trims to nothing and leaves the button
  // disabled.
  return (
    <View onLayout={handleLayout} style={[styles.row, isFocused && styles.focused]}>
      <Input
        {...input}
        allowedMentions={MENTIONS}
        classes={{ container: styles.field, content: styles.frame, text: styles.text }}
        inputRef={inputRef}
        mentionsOffset={height + PAGE_PADDING + px2dp(11)}
        multiline
        onBlur={() => setFocused(false)}
        onFocus={() => setFocused(true)}
      />
      {loading ? (
        <Loader borderWidth={3} size={18} />
      ) : (
        <Button disabled={!input.value.trim()} onPress={send} type="plaintext">
          {buttonText}
        </Button>
      )}
    </View>
  );
};

/**
 * The row grows with its text up to a height of 160. The inner frame may shrink, so a longer text
 * stays within that limit.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    maxHeight: 160,
    paddingRight: 16,
    borderRadius: 6,
    backgroundColor: palette.inputBg,
  },
  // Outlines the button together with the field.
  focused: { outlineColor: palette.focusOutline, outlineStyle: 'solid', outlineWidth: 2 },
  field: { flex: 1, alignSelf: 'stretch' },
  frame: { flexShrink: 1, borderWidth: 0, outlineWidth: 0 },
  text: { paddingVertical: 16, paddingRight: 12, fontSize: FontSizeDefault.MEDIUM },
}));
