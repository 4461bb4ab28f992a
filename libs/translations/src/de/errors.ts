export const errors = {
  offline: 'Keine Verbindung',
  offline_description:
    'Du musst mit dem Internet verbunden sein, um die korvane-App nutzen zu können',
  online: 'Verbindung Wiederhergestellt',
  social_login: 'Beim Anmelden ist ein Fehler aufgetreten. Bitte versuche es erneut.',
  storage_failed:
    'Korvane kann auf diesem Gerät nichts speichern. Vielleicht ist der Speicher voll. Wenn du die App schließt oder neu lädst, können Entwürfe und Einstellungen verloren gehen, und du musst dich vielleicht neu anmelden.',
};
