export const validations = {
  activity_not_found:
    'Diese Aktivität konnte gerade leider nicht geladen werden. Bitte prüfe, ob es sie gibt und ob der Code stimmt.',
  add_success: 'Hinzugefügt.',
  benchmarking: 'Benchmarking',
  camera_in_browser:
    'Bitte erlaube dieser Seite in den Einstellungen Deines Browsers den Zugriff auf die Kamera und versuche es dann erneut.',
  camera_unavailable: 'Kamera nicht verfügbar',
  change_country: 'Dein Standort wurde geändert',
  change_feed_language: 'Die Sprache des Feeds wurde geändert.',
  choose_one: 'Bitte wähle eine Option',
  dashboard_delete_success: 'Dashboard gelöscht',
  decimal_number: 'Bitte gib nicht mehr als {{count}} Ziffern ein.',
  digits: 'Bitte gib nicht mehr als {{count}} Ziffern ein.',
  email_required: 'Bitte gib eine E-Mail-Adresse ein',
  etf_info_error:
    'Zu diesem Wertpapier können wir derzeit leider keine weiteren Informationen anzeigen.',
  etf_redirect:
    'Mit der ETF-Suche findest Du bestimmte Produkte und fügst sie mit „+“ Deinem Portfolio hinzu.',
  incorrect_password: 'Falsches Passwort',
  invalid_login: 'E-Mail oder Passwort ist ungültig',
  invalid_mail: 'Ungültige E-Mail-Adresse',
  invalid_portfolio:
    'Wir haben in Deinem Portfolio eine fehlerhafte Transaktion gefunden. Bitte überprüfe und ändere Deine Transaktion manuell',
  invalid_portfolio_plural:
    'Wir haben in Deinem Portfolio fehlerhafte Transaktionen gefunden. Bitte überprüfe und ändere Deine Transaktionen manuell.',
  max_255: 'Höchstens 255 Zeichen erlaubt.',
  max_characters: 'Die maximale Zeichenzahl ist erreicht.',
  name_too_short: 'Dieser Name ist zu kurz.',
  only_crypto: 'Nur Kryptowährungen sind erlaubt.',
  openbanking_connection_deleted: 'Deine Bankverbindung wurde entfernt.',
  password_digits: 'Das Passwort muss mindestens 8 Zeichen haben.',
  password_invalid: 'Falsches Passwort',
  password_not_matching: 'Die Passwörter stimmen nicht überein',
  password_not_secure: 'Dieses Passwort ist nicht sicher.',
  password_required: 'Bitte gib ein Passwort ein',
  password_same: 'Das neue Passwort muss sich vom aktuellen unterscheiden. ',
  password_too_short: 'Das Passwort muss mindestens 8 Zeichen haben.',
  picture_unreadable:
    'Diese Datei ist kein Bild, das angezeigt werden kann. Bitte wähle eine andere.',
  position_invalid:
    'Diese Position ist fehlerhaft. Bitte prüfe Deine Transaktionen und achte darauf, dass die Position keine negative Stückzahl hat.',
  positive_number: 'Bitte gib eine positive Zahl ein.',
  profile_not_found:
    'Dieses Profil konnte gerade leider nicht geladen werden. Bitte prüfe, ob es den Nutzernamen gibt.',
  public_dashboard:
    'Dieses Dashboard konnte gerade leider nicht geladen werden. Bitte prüfe, ob es das Dashboard gibt.',
  required: 'Dieses Feld ist erforderlich.',
  return_calculation_success: 'Die Renditeberechnung wurde geändert',
  risk_option: 'Um diese Option zu aktivieren, musst Du eine Sparrate von mindestens 100 € wählen.',
  same_email: 'Bitte gib eine andere E-Mail-Adresse ein',
  select_security: 'Bitte wähle ein Wertpapier oder eine ISIN.',
  set_i18n: 'Die Sprache wurde geändert',
  standard_error: 'Etwas ist schiefgelaufen. Bitte versuche es erneut!',
  too_short: 'Zu kurz',
  topic_not_found: 'Region oder Thema wurde nicht gefunden',
  unauthenticated: 'Du wurdest abgemeldet. Bitte melde Dich erneut an.',
  update_success: 'Aktualisiert.',
  username_invalid:
    'Bitte verwende nur Buchstaben (ohne Umlaute und ß), Ziffern, Punkte, Binde- und Unterstriche.',
  username_required: 'Bitte gib einen Nutzernamen ein.',
  username_taken: 'Dieser Nutzername ist vergeben.',
  username_too_short: 'Dieser Nutzername ist zu kurz.',
  watchlist_auth_required: 'Du musst Dich anmelden, um Deine Watchlist zu bearbeiten',
  watchlist_not_found:
    'Diese Watchlist konnte gerade leider nicht geladen werden. Bitte prüfe, ob es die Watchlist gibt.',
  watchlist_removal_success: 'Von Deiner Watchlist entfernt.',
  watchlist_success: 'Zu Deiner Watchlist hinzugefügt.',
  password_len: 'Das Passwort muss aus mindestens',
};
