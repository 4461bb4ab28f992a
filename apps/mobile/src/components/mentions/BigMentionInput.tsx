import { createDynamicStyles } from '@korvane/ui-kit';
import { Input, type MentionInputProps } from './Input';

/** A mention field for long texts, which fills the available height. */
export const BigMentionInput = ({ classes, ...props }: MentionInputProps) => {
  const styles = useStyles();
  return (
    <Input
      multiline
      {...props}
      classes={{
        container: [styles.container, classes?.container],
        content: [styles.content, classes?.content],
        text: [styles.text, classes?.text],
      }}
    />
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  container: { flex: 1, justifyContent: 'flex-start', minHeight: 100 },
  content: { flex: 1, alignItems: 'flex-start', minHeight: 0, backgroundColor: 'transparent' },
  text: { flex: 1, lineHeight: 18, backgroundColor: palette.backgroundBody },
}));
