export const errors = {
  offline: 'Keine Verbindung',
  offline_description:
    'Du musst mit dem Internet verbunden sein, um die korvane-App nutzen zu können',
  online: 'Verbindung Wiederhergestellt',
  social_login: 'Beim Anmelden ist ein Fehler aufgetreten. Bitte versuche es erneut.',
};
