/** Rooms that may know those on lower floors, and what helps somebody who looked upwards. */
export interface Floor {
  rooms: string[];
  help: string;
}

const APPLICATION = 'apps/mobile/src';

const SUBJECTS =
  'Subjects build on each other: accounts, portfolios, people, posts, notices. What both need belongs to the lower one, or is handed over.';

/** From top to bottom, by the folder that they stand in. */
export const FLOORS: Record<string, Floor[]> = {
  [APPLICATION]: [
    { rooms: ['start'], help: '' },
    {
      rooms: ['features'],
      help: 'Only start/ puts the application together. What a feature needs of it belongs in components/, navigation/ or store/.',
    },
    {
      rooms: ['components'],
      help: 'Shared pieces know no feature. What both need belongs in components/, or is handed over as a prop.',
    },
    {
      rooms: ['links'],
      help: 'Links know routes, not screens. What both need belongs in navigation/.',
    },
    {
      rooms: ['navigation'],
      help: 'Navigation names routes and knows none of their screens; navigators belong in start/navigators/.',
    },
    {
      rooms: ['hooks'],
      help: 'Hooks here serve every room above. One that knows more belongs beside the components that need it.',
    },
    {
      rooms: ['ui-kit'],
      help: 'Controls know no application: hand them what they need as a prop, or move what knows more to components/.',
    },
    {
      rooms: ['store'],
      help: 'The store knows nobody who reads it. What both need belongs in utils/ or in a package.',
    },
    {
      rooms: ['theme', 'utils', 'assets'],
      help: 'Everybody stands on this room, so it knows nobody. Take a parameter, or move this to the room that it knows.',
    },
  ],
  'apps/sandbox/src': [
    { rooms: ['main.ts', 'program.ts', 'server.ts'], help: '' },
    {
      rooms: ['controls', 'data.ts', 'seed', 'subjects.ts'],
      help: 'Only the server knows whom it starts. Take what you need as a parameter.',
    },
    { rooms: ['advertising', 'notifications'], help: SUBJECTS },
    { rooms: ['activities', 'usage'], help: SUBJECTS },
    {
      rooms: ['analysis', 'connections', 'links', 'people', 'pictures', 'statements'],
      help: SUBJECTS,
    },
    {
      rooms: ['instruments', 'onboarding', 'portfolios', 'providers', 'settings', 'watchlists'],
      help: SUBJECTS,
    },
    { rooms: ['accounts', 'uploads'], help: SUBJECTS },
    {
      rooms: ['api', 'mail', 'services.ts'],
      help: 'What every subject stands on knows none of them. Each adds its own from beside its types, as `accounts/sessions.ts` does to `SignedIn`.',
    },
    {
      rooms: ['events', 'figures', 'flags', 'gifs', 'quotes', 'state', 'web'],
      help: 'This works without an API and its subjects. What a subject keeps is declared beside its type, as `links/short-links.ts` does for `State`, and filled in `seed/`.',
    },
    {
      rooms: [
        'answer-rules.ts',
        'calendar.ts',
        'clock.ts',
        'expiring.ts',
        'fold.ts',
        'http',
        'market',
        'pages',
      ],
      help: 'Everybody stands on this room, so it knows nobody. Take a parameter, or move this to the room that it knows.',
    },
  ],
};
