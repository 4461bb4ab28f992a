import { CommunityEntity } from '@korvane/profile';
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { connectSandbox, Providers, Screens } from '../../testing/application';
import { ReactionContainer } from './ReactionContainer';
import { Reactions } from './Reactions';

connectSandbox();

const count = (reaction_type: string, count: number) => ({ reaction_type, count });
const ROCKETS = count(':rocket:', 5);
const THUMBS = count(':thumbs_up:', 7);
const HEARTS = count(':red-heart:', 7);

const show = (props: ComponentProps<typeof Reactions>) =>
  render(
    <Screens
      screens={[
        { name: 'FEED', component: () => <Reactions limit={2} {...props} /> },
        {
          name: 'REACTIONS',
          component: ({ route }: { route: { params?: object } }) => (
            <Text>{JSON.stringify(route.params)}</Text>
          ),
        },
      ]}
    />,
    { wrapper: Providers },
  );

test.each([
  {
    name: 'of a post with many types shows the most frequent ones and the total',
    props: { reactions: [ROCKETS, THUMBS, HEARTS], code: 'abc' },
    text: '👍❤️19',
    params: { activity: 'abc' },
  },
  {
    name: 'of one type opens the list of this type',
    props: { reactions: [ROCKETS], code: 'abc' },
    text: '🚀5',
    params: { reaction_type: ':rocket:', activity: 'abc' },
  },
  {
    name: 'of a comment opens the list by the comment’s id',
    props: { reactions: [ROCKETS, THUMBS], commentId: 12 },
    text: '👍🚀12',
    params: { comment: 12 },
  },
])('the summary $name', async ({ props, text, params }) => {
  show(props);
  const summary = await screen.findByRole('button');
  expect(summary).toHaveProperty('textContent', text);
  fireEvent.click(summary);
  expect(await screen.findByText(JSON.stringify(params))).toBeTruthy();
});

const LIKE = [{ reaction_type: ':thumbs_up:' }];
const Buttons = () =>
  [LIKE, []].map((profile_reactions, id) => (
    <ReactionContainer
      contentType={CommunityEntity.ACTIVITY}
      entity={{ id, profile_reactions }}
      key={profile_reactions.length}
      size="medium"
    />
  ));

test('screen readers hear whether the member has reacted', async () => {
  render(<Screens screens={[{ name: 'FEED', component: Buttons }]} />, { wrapper: Providers });
  const buttons = await screen.findAllByRole('button', { name: 'Like' });
  expect(buttons.map(({ ariaPressed }) => ariaPressed)).toEqual(['true', 'false']);
});
