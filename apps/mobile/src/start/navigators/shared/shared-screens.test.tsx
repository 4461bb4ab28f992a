import { act, render } from '@testing-library/react';
import { ROUTE } from '../../../navigation/route';
import { navigationRef, returnTo } from '../../../navigation/service';
import { Providers, Screens } from '../../../testing/application';
import { DASHBOARD_SHARED_SCREENS } from './portfolio-screens';
import { ACTIVITY_SHARED_SCREENS } from './post-screens';
import { PROFILE_SHARED_SCREENS } from './profile-screens';

const { ACTIVITY, DASHBOARD, PROFILE, YOUTUBE } = ROUTE.SHARED_ROUTES;

const Start = () => null;
const screens = [
  { name: 'START', component: Start },
  ...[ACTIVITY_SHARED_SCREENS, DASHBOARD_SHARED_SCREENS, PROFILE_SHARED_SCREENS]
    .flat()
    .map(({ name, getId }) => ({ name, getId, component: Start })),
];

test.each([
  [DASHBOARD.SHARED, DASHBOARD.DIVIDENDS, { uuid: 'own' }, { uuid: 'theirs' }],
  [PROFILE.PROFILE, PROFILE.PREVIEW_AVATAR, { id: 1 }, { id: 2 }],
  [ACTIVITY.POST_DETAILS, YOUTUBE, { url: 'one' }, { url: 'other' }],
])(
  '%s stays open below its %s, although another one was open before',
  (item, part, first, next) => {
    render(<Screens screens={screens} />, { wrapper: Providers });
    const routes = [
      { name: part, params: first },
      { name: item, params: {} },
      { name: part, params: next },
    ];
    for (const route of routes) act(() => returnTo(route));
    expect(navigationRef.current?.getRootState()?.routes.slice(1)).toMatchObject(routes);
  },
);
