import { readSettings } from './settings';

test.each(['{"settings":"{\\"theme\\":\\"da"}', '{"sett', 'null', '{}'])(
  'without a usable entry, the settings are those of the browser: %s',
  (entry) => {
    localStorage.setItem('persist:root', entry);
    expect(readSettings()).toEqual({
      currency: 'EUR',
      feedLanguages: ['en'],
      locale: 'en',
      token: null,
    });
  },
);
