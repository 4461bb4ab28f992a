/*
 * Shows the mention inputs, each with its own piece of state, so that typing in one leaves the
 * others as they are.
 */
import { useState } from 'react';
import { BigMentionInput } from '../../components/mentions/BigMentionInput';
import { Input } from '../../components/mentions/Input';
import { Section } from './Section';

export const MentionSection = () => {
  const [comment, setComment] = useState('');
  // Starts with a mention in its stored form, while the other two inputs start empty.
  const [line, setLine] = useState('Thanks, @[anna](anna)!');
  const [page, setPage] = useState('');
  return (
    <Section title="Mentions">
      <Input label="Comment" multiline onChange={setComment} testID="COMMENT" value={comment} />
      <Input label="One line" onChange={setLine} testID="LINE" value={line} />
      <BigMentionInput onChange={setPage} placeholder="A page" testID="PAGE" value={page} />
    </Section>
  );
};
