/*
 * Turns a group of route names into screen descriptions that share one component and differ in
 * name alone, with their words passed as initial parameters.
 */
import { makeScreen } from '../../navigation/make-screen';
import type { ScreenDescription } from '../../navigation/screen-description';
import { Placeholder, type PlaceholderProps } from './Placeholder';

/**
 * Created once at module level, so all placeholder routes get the same component.
 */
const component = makeScreen(function PlaceholderScreen(props: PlaceholderProps) {
  const { titleKey, textKey, picture } = props;
  return <Placeholder picture={picture} textKey={textKey} titleKey={titleKey} />;
});

/** A screen for each route of a group, all with the same words. */
export const placeholdersFor = (
  group: Record<string, string>,
  titleKey: string,
  look?: Pick<PlaceholderProps, 'picture' | 'textKey'>,
): ScreenDescription[] =>
  Object.entries(group)
    .filter(([key]) => key !== 'stack')
    .map(([, name]) => ({ name, component, initialParams: { titleKey, ...look } }));
