export const notFound = {
  general: 'Whoops…\nLeider ist etwas schiefgelaufen.\nBitte versuche es nochmal.',
  message: 'Dieser Inhalt könnte umbenannt oder gelöscht worden sein.',
  profile: '@{{username}} Profil wurde möglicherweise umbenannt oder gelöscht.',
  timeseries: 'Leider können wir für diese Periode keine Daten laden.',
  title: 'Whoops...\ndieses {{type}}\nist nicht verfügbar',
  watchlist:
    'Leider können wir die gewünschte Watchlist momentan nicht laden. Bitte stelle sicher, dass es sich um eine existierende Watchlist handelt.',
};
