import type { State } from '../state/state.ts';

/** Whoever was mentioned by a former name still is. */
export function renameMentions({ comments, posts }: State, former: string, name: string) {
  const rename = (text: string) => text.replaceAll(`<profile:${former}>`, `<profile:${name}>`);
  for (const comment of comments) {
    comment.message = rename(comment.message);
    comment.translations = Object.fromEntries(
      Object.entries(comment.translations).map(([language, text]) => [language, rename(text)]),
    );
  }
  const texts = posts.flatMap(({ delta, translations }) => [delta, ...Object.values(translations)]);
  for (const operation of texts.flatMap((text) => text?.ops ?? [])) {
    const mention = operation.attributes?.mention as Mention | undefined;
    if (mention?.type === 'profile' && mention.value === former) {
      Object.assign(mention, { scheme: rename(mention.scheme), value: name });
      operation.insert = `@${name}`;
    }
  }
}

interface Mention {
  scheme: string;
  type: string;
  value: string;
}
