/*
 * Carries a new user name into the texts that mention the former one. Comments hold mentions as
 * tags within plain text, while posts hold them as attributes of rich text operations, so each
 * needs its own replacement; translations are treated like their originals. Texts without the name
 * stay the same objects.
 */
import type { State } from '../state/state.ts';
import { createMention, type Mention } from './mentions.ts';

type RichText = NonNullable<State['posts'][number]['delta']>;
type Operation = RichText['ops'][number];

/** Replaces a former name in all mentions. */
export function renameMentions({ comments, posts }: State, former: string, name: string) {
  // The whole tag is replaced, not the bare name, so the same word in ordinary text stays.
  const tag = createMention('profile', former).scheme;
  const mention = createMention('profile', name);

  const renameTags = (text: string) => text.replaceAll(tag, mention.scheme);
  for (const comment of comments) {
    comment.message = renameTags(comment.message);
    comment.translations = mapTexts(comment.translations, renameTags);
  }

  // Operations without a mention give an undefined type and so don't match.
  const isMeant = ({ attributes }: Operation) => {
    const { type, value } = (attributes?.mention ?? {}) as Partial<Mention>;
    return type === 'profile' && value === former;
  };
  // Returning the same object matters to `mapTexts`, which compares by identity.
  const renameIn = (text: RichText): RichText =>
    text.ops.some(isMeant)
      ? {
          ops: text.ops.map((operation) =>
            isMeant(operation)
              ? { attributes: { ...operation.attributes, mention }, insert: `@${name}` }
              : operation,
          ),
        }
      : text;
  for (const post of posts) {
    post.delta = post.delta && renameIn(post.delta);
    post.translations = mapTexts(post.translations, renameIn);
  }
}

/** Gives the same object if no text has changed. */
function mapTexts<Text>(
  texts: Readonly<Record<string, Text>>,
  change: (text: Text) => Text,
): Record<string, Text> {
  // One changed language is enough for a new object, which then contains the other languages
  // unchanged.
  const entries = Object.entries(texts).map(
    ([language, text]) => [language, change(text)] as const,
  );
  return entries.every(([language, text]) => text === texts[language])
    ? texts
    : Object.fromEntries(entries);
}
