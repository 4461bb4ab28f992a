import { makeScreen } from '../navigation/make-screen';
import type { ScreenDescription } from '../navigation/screen-description';
import { Placeholder } from './Placeholder';

const component = makeScreen(function PlaceholderScreen({ titleKey }: { titleKey: string }) {
  return <Placeholder titleKey={titleKey} />;
});

/** A screen for each route of a group, all under one name. */
export const placeholdersFor = (
  group: Record<string, string>,
  titleKey: string,
): ScreenDescription[] =>
  Object.entries(group)
    .filter(([key]) => key !== 'stack')
    .map(([, name]) => ({ name, component, initialParams: { titleKey } }));
