import { placeholdersFor } from '../../components/placeholder/PlaceholderScreen';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';

const STACKS = [placeholders(ROUTE.REWIND, 'rewind:page_title')];

/** Stands for every stack of a feature that isn't built yet. */
export const PlaceholderStack = makeStack(function Placeholder(props: { route: { name: string } }) {
  const stack = STACKS.find(({ name }) => name === props.route.name);
  return <NativeStack screens={stack?.screens} />;
});

function placeholders(group: { stack: string; [key: string]: string }, titleKey: string) {
  return { name: group.stack, screens: placeholdersFor(group, titleKey) };
}
