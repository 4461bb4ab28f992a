/** Folders of one layer, and what to do when one of their files imports a higher layer. */
export interface Layer {
  folders: string[];
  help: string;
}

const APPLICATION = 'apps/mobile/src';

const LOWEST =
  'Every layer uses this one, so it can import none of them. Take a parameter, or move this file to the layer that it needs.';
const SUBJECTS =
  'Subjects build on each other: accounts, portfolios, people, posts, notices. Move what both need to the lower one, or hand it over as a parameter.';

/** From the highest layer to the lowest, by the folder that contains them. */
export const LAYERS: Record<string, Layer[]> = {
  [APPLICATION]: [
    { folders: ['link-page', 'start', 'web-form'], help: '' },
    {
      folders: ['features'],
      help: 'Only start/ knows the whole application. Move what a feature needs of it to components/, navigation/ or store/.',
    },
    {
      folders: ['components'],
      help: 'Shared components know no feature. Move what both need to components/, or hand it over as a prop.',
    },
    {
      folders: ['links'],
      help: 'Links know routes, not screens. Move what both need to navigation/.',
    },
    {
      folders: ['navigation'],
      help: 'Navigation knows the names of routes, not their screens. Navigators belong in start/navigators/.',
    },
    {
      folders: ['hooks'],
      help: 'Hooks here serve every layer above. Move one that knows more beside the components that need it.',
    },
    {
      folders: ['store'],
      help: 'The store knows none of its readers. Move what both need to utils/ or to a package.',
    },
    {
      folders: ['controls'],
      help: 'Controls know nothing of the application. Hand over what they need as a prop, or move the file to components/.',
    },
    { folders: ['theme', 'utils', 'assets'], help: LOWEST },
  ],
  'apps/sandbox/src': [
    { folders: ['main.ts', 'program.ts', 'server.ts'], help: '' },
    {
      folders: ['controls', 'data.ts', 'seed', 'subjects.ts'],
      help: 'Only the server knows what it starts. Take what you need as a parameter.',
    },
    { folders: ['advertising', 'notifications'], help: SUBJECTS },
    { folders: ['activities', 'usage'], help: SUBJECTS },
    {
      folders: ['analysis', 'connections', 'links', 'people', 'pictures', 'statements', 'support'],
      help: SUBJECTS,
    },
    {
      folders: ['instruments', 'onboarding', 'portfolios', 'providers', 'settings', 'watchlists'],
      help: SUBJECTS,
    },
    { folders: ['accounts', 'uploads'], help: SUBJECTS },
    {
      folders: ['api', 'mail', 'services.ts'],
      help: 'Every subject uses this layer, so it knows none of them. Each subject declares its own additions, as `accounts/sessions.ts` does for `SignedIn`.',
    },
    {
      folders: ['events', 'figures', 'flags', 'gifs', 'quotes', 'state', 'web'],
      help: 'This works without the API and its subjects. What a subject stores is declared beside its type, as `links/short-links.ts` does for `State`, and filled in `seed/`.',
    },
    {
      folders: [
        'answer-rules.ts',
        'calendar.ts',
        'clock.ts',
        'expiring.ts',
        'fold.ts',
        'http',
        'market',
        'pages',
      ],
      help: LOWEST,
    },
  ],
};
