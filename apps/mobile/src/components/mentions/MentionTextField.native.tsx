import { createDynamicStyles, Font } from '@korvane/ui-kit';
import { Input } from '../../controls/Input';
import { MentionRuns } from './MentionRuns';
import type { MentionTextFieldProps } from './mention-text-field-props';

/** On phones, a text field can contain texts with different styles. */
export const MentionTextField = ({ content, style, ...props }: MentionTextFieldProps) => {
  const styles = useStyles();
  return (
    <Input {...props} style={[styles.text, style]}>
      <MentionRuns content={content} style={styles.mention} />
    </Input>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  text: { fontSize: 15 },
  mention: { color: palette.linkActive, fontFamily: Font.BOLD },
}));
