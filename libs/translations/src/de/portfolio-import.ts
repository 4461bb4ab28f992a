import { BINANCE_HOST, HELP_CENTRE_URL } from '../addresses';

export const portfolioImport = {
  '2fa_confirmation': 'Zwei-Faktor-Bestätigung',
  '2fa_verification': 'Zwei-Faktor-Verifizierung',
  BROKERS: 'Broker',
  CSV_import_screen_description:
    'Um die Bulk-Importoption zu nutzen, lade einfach unsere CSV-Vorlage herunter und fülle sie aus. <bold>Jetzt herunterladen</bold>. \n \nWenn Du die CSV-Vorlage ausgefüllt hast, lade sie einfach hier hoch und importiere mehrere Transaktionen gleichzeitig.',
  CSV_import_screen_title: 'Bulk-Import',
  CUSTOM: 'Alternative Assets',
  EXCHANGES: 'Börsen',
  PDF_import_screen_description:
    'Dein Broker stellt Dir für jeden Deiner Trades ein Wertpapierabrechnungs-PDF zur Verfügung. Sobald Du die PDFs heruntergeladen hast, kannst Du sie im nächsten Schritt hochladen. <bold>Hier</bold> erfährst Du, welche Arten von PDFs wir unterstützen.',
  PDF_import_screen_title: 'Importiere Deine Wertpapier-\nabrechnungen',
  POPULAR: 'Beliebt',
  WALLETS: 'Wallets',
  WL: 'G/V',
  account_selection: 'Please choose your accounts to import.',
  account_selection_warning:
    'Nicht ausgewählte Konten werden als eigene Portfolios in korvane importiert',
  accurate: 'Am genauesten',
  add_account: 'Konto hinzufügen',
  add_new_portfolio: 'Neues Portfolio hinzufügen',
  add_new_portfolio_disclaimer:
    'Damit entsteht in Deinem Dashboard ein neuer, eigener Tab. Du willst stattdessen ein Asset zu einem bestehenden Portfolio hinzufügen? Öffne das passende Dashboard und wähle „Neue Transaktion“.',
  add_ob_connection: 'Bankverbindung hinzufügen',
  add_portfolio: 'Portfolio hinzufügen',
  alternative_import_options: 'Andere Importmöglichkeiten',
  alternative_import_options_descriptions:
    'Wähle einen anderen Weg, um Dein Portfolio zu importieren.',
  api_key: 'API-Schlüssel',
  api_key_instruction: 'So erstellst Du einen API-Schlüssel',
  api_key_placeholder: 'API-Schlüssel eingeben',
  api_keys_invalid: 'Dein API-Schlüssel oder Dein API-Secret ist ungültig.',
  api_secret: 'API-Secret',
  api_secret_placeholder: 'API-Secret eingeben',
  app_store: 'App Store',
  article: 'Artikel.',
  at: 'bei',
  auto_transactions: 'Automatische Transaktionen',
  auto_transactions_article: 'Mehr dazu erfährst Du in diesem',
  auto_transactions_explanation:
    'korvane vergleicht Deinen aktuellen Bestand mit dem Bestand im ausgewählten Dashboard. Gibt es Unterschiede, erstellt korvane automatisch Transaktionen, um sie auszugleichen.',
  back_to_bank_selection: 'Zurück zur Bankauswahl',
  bank_connection_fail:
    'Deine Bank konnte nicht verbunden werden. Bitte versuche es später erneut und prüfe Deine Zugangsdaten.',
  bank_connection_success: 'Deine Bank ist verbunden.',
  bank_connections: 'Bankverbindungen',
  bank_connections_web: 'Deine Bankverbindungen',
  binance_article: '$t(help_articles:how_to_import_portfolio_via_binance)',
  binance_instruction_1: `Besuche <bold>${BINANCE_HOST}</bold> und klicke auf das Nutzersymbole und wähle den Reiter \`API-Management\` aus`,
  binance_instruction_2: 'Klicke auf `API erstellen`',
  binance_instruction_3: 'Gib ein Label ein',
  binance_instruction_4: 'Gib Deinen 2FA-Code ein, um den Schlüssel zu erstellen',
  binance_instruction_5: 'Aktiviere das Lesen',
  binance_instruction_6:
    'Speichere den API-Schlüssel und das API-Secret und gib sie in korvane ein oder scanne den QR-Code',
  binance_instruction_head: 'Binance verbinden',
  binance_instruction_overview:
    'Wir benötigen einen API-Schlüssel mit Anzeigeberechtigung. Bitte stelle sicher, dass Du diese Einstellung aktivierst. Nicht sicher wie? Klicke <bold>hier</bold> für eine Anleitung.',
  binance_instruction_subhead: 'So erstellst Du einen API-Schlüssel',
  bitpanda_connection_subtitle:
    '<strong>Es werden nur Kryptowährungen importiert</strong>, andere Instrumente (z.B. Aktien, Rohstoffe, Indizes) werden derzeit nicht unterstützt.<br>Wir benötigen einen API-Schlüssel mit Berechtigung zur Abfrage von <strong>Transaktionen und Guthaben</strong>. Bitte stelle sicher, dass Du diese Einstellung aktivierst. Nicht sicher wie? Klicke <a>hier</a> für eine Anleitung.',
  bitpanda_connection_subtitle_help_link: `${HELP_CENTRE_URL}/articles/14`,
  bitpanda_connection_title: 'Bitpanda verbinden',
  blockchain: 'Blockchain',
  can_close: 'Du kannst dieses Fenster jetzt schließen.',
  cancel: 'Abbrechen',
  choose_bic: 'Bitte wähle die passende BIC',
  choose_broker: 'Wähle Deinen Broker',
  close: 'Schließen',
  coinbase_article: '$t(help_articles:how_to_import_portfolio_via_coinbase)',
  coinbase_instruction_1:
    'Tippe unten auf den Button und melde Dich bei Deinem Coinbase-Account an.',
  coinbase_instruction_2: 'Bestätige Deinen Account mit einem Code, den Dein Handy erzeugt.',
  coinbase_instruction_3: 'Tippe auf „Autorisieren“, und Dein Account ist mit korvane verbunden.',
  coming_soon_connection: 'Diese Verbindung gibt es bald.',
  connect: 'Verbinden',
  connect_account: 'Konto verbinden',
  connect_depot: 'Depot verbinden',
  connect_flow: 'Select Connection',
  connect_new_account: 'Neues Konto verbinden',
  connect_your_portfolio: 'Verbinde Dein Portfolio',
  connection: 'Verbindung',
  connection_manual_update_success: 'Dein Portfolio wurde aktualisiert.',
  connection_reattach_success: 'Super! Dein Portfolio ist jetzt verbunden.',
  connection_update_success: 'Die Verbindung wurde aktualisiert.',
  connections: 'Verbindungen',
  create_new_dashboard: 'Neues Portfolio erstellen',
  create_portfolio: 'Portfolio erstellen',
  csv_import: 'CSV-Import',
  csv_import_explanation:
    'Fülle unsere CSV-Vorlage aus, um viele Transaktionen auf einmal zu importieren.',
  custom: 'Alternative Assets',
  custom_portfolio: 'Eigenes Portfolio',
  dashboard_cta_button_title: 'Portfolio hinzufügen',
  dashboard_cta_description:
    'Verbinde Deine Konten oder füge Deine Assets manuell hinzu, um zu sehen, wie sich Deine Investments entwickeln.',
  dashboard_cta_header: 'Dein ganzes Vermögen an einer Stelle',
  dashboard_cta_image_alt: 'Dashboard features',
  data_security: 'Datensicherheit',
  disconnect: 'Trennen',
  edu_option: 'Ich möchte erst mehr erfahren',
  encrypted_data: 'Deine Daten sind verschlüsselt',
  enter_manually: 'Neues Portfolio manuell hinzufügen',
  entry_qoute: 'Kaufpreis',
  error_ob_transactions:
    'Möglicherweise fehlen einige Transaktionen. Bitte überprüfe Dein Portfolio.',
  fastest: 'Am schnellsten',
  finapi_error_BANK_SERVER_REJECTION:
    'Deine Bank hat derzeit technische Schwierigkeiten. Bitte versuche es in ein paar Minuten erneut.',
  finapi_error_ENTITY_EXISTS: 'Eine solche verbindung besteht bereits.',
  finapi_error_LOCKED:
    'Dein Portfolio wird gerade aktualisiert. Bitte versuche es in ein paar Minuten erneut zu laden.',
  finapi_error_UNEXPECTED_ERROR:
    'Der Datenanbieter hat derzeit technische Schwierigkeiten, versuche es in ein paar Minuten erneut. Wenn der Fehler weiterhin besteht, kannst Du eine unserer manuellen Upload-Optionen verwenden.',
  finapi_error_wrong_credentials:
    'Falsche Zugangsdaten. Bitte überprüfe sie und versuche es erneut.',
  follow_these_steps: 'Folge diesen Schritten',
  here: 'hier',
  import_anyways: 'Trotzdem importieren',
  import_option_disabled:
    'Diese Option ist wegen einer Störung bei unserem Anbieter derzeit leider nicht verfügbar.',
  import_options: 'Importoptionen',
  import_options_description:
    'Wähle eine der Möglichkeiten, Dein Portfolio bei diesem Broker mit korvane zu verbinden.',
  import_portfolio: 'Portfolio importieren',
  import_via: '{{ feature }} importieren',
  import_via_api: 'Automatische Verbindung',
  import_via_api_auth_email_pass_error: 'Die E-Mail-Adresse oder das Passwort ist falsch.',
  import_via_api_auth_error: 'Die PIN oder die Telefonnummer ist falsch.',
  import_via_api_auth_too_many_requests:
    'Es gab zu viele Anmeldeversuche. Bitte versuche es später erneut. ',
  import_via_api_cancel: 'Abbrechen',
  import_via_api_confirmation_code: 'Bestätigungscode eingeben',
  import_via_api_confirmation_code_info: 'Dein Broker hat Dir einen vierstelligen Code geschickt.',
  import_via_api_email_error: 'Bitte überprüfe Deine Eingabe. Die E-Mail-Adresse ist ungültig. ',
  import_via_api_email_field: 'E-Mail',
  import_via_api_email_placeholder: 'name@example.com',
  import_via_api_import: 'Importieren',
  import_via_api_info: 'Melde Dich mit den Zugangsdaten Deines Broker-Accounts an.',
  import_via_api_key_error:
    'Der eingegebene API-Schlüssel hat keine Zugriffsrechte für Transaktionen oder Guthaben. Bitte erstelle in Deinem BitPanda-Account einen neuen API-Schlüssel.',
  import_via_api_key_field: 'API-Schlüssel',
  import_via_api_key_placeholder: 'API-Schlüssel...',
  import_via_api_key_scope_error:
    'Der eingegebene API-Schlüssel hat keine Zugriffsrechte für Transaktionen oder Guthaben. Bitte erstelle in Deinem BitPanda-Account einen neuen API-Schlüssel.',
  import_via_api_next: 'Weiter',
  import_via_api_password_error: 'Bitte überprüfe Deine Eingabe. Das Passwort ist ungültig.',
  import_via_api_password_field: 'Passwort',
  import_via_api_password_placeholder: '****',
  import_via_api_phone_error:
    'Bitte überprüfe Deine Eingabe. Die Telefonnummer muss dieses Format haben: +49151...',
  import_via_api_phone_field: 'Telefonnummer',
  import_via_api_pin_error: 'Bitte überprüfe Deine Eingabe. Deine PIN besteht aus 4 Ziffern: 1234',
  import_via_api_pin_field: 'PIN',
  import_via_api_pin_placeholder: '****',
  import_via_api_resend_code: 'Code als SMS senden',
  import_via_api_resend_code_waiting: 'Code <bold>in {{ count }}</bold> Sekunden als SMS senden',
  import_via_api_retrieve_data: 'Wir rufen Deine Daten ab',
  import_via_api_scalable_2fa_deny_error:
    'Die Anmeldung wurde nicht rechtzeitig bestätigt. Bitte versuche es erneut.',
  import_via_api_scalable_2fa_timeout_error:
    'Die Anmeldung wurde nicht rechtzeitig bestätigt. Bitte melde Dich erneut an.',
  import_via_api_scalable_info: 'Bitte bestätige die Anmeldung in Deiner Scalable-Capital-App.',
  import_via_api_store_password: 'Passwort speichern',
  import_via_api_store_password_info:
    'Speichere Dein Passwort, damit Du es für künftige Updates nicht erneut eingeben musst. Du kannst die Verbindung jederzeit löschen.',
  import_via_api_store_pin: 'PIN speichern',
  import_via_api_store_pin_info:
    'Speichere Deine PIN, damit Du sie für künftige Updates nicht erneut eingeben musst. Du kannst die Verbindung jederzeit löschen.',
  import_via_api_submit: 'Absenden',
  import_via_api_subtitle:
    'Bestand und/oder Transaktionen automatisch synchronisieren (je nach Broker).',
  import_via_api_tan_error: 'Bitte überprüfe Deine Eingabe. Deine TAN besteht aus 4 Ziffern: 1234',
  import_via_api_tan_field: 'TAN',
  import_via_csv: 'Bulk-Import',
  import_via_csv_subtitle: 'Mehrere Transaktionen mit unserer CSV-Vorlage hochladen.',
  import_via_flanks_bottom_sheet_title: 'Automatische Verbindung',
  import_via_flanks_error_72h_security_check:
    'Unser Partner führt mehrere Sicherheitsprüfungen durch, bevor korvane auf die Daten zugreifen kann. Das dauert meist weniger als 72 Stunden. Bitte versuche es später erneut.',
  import_via_flanks_internal_error: 'Ein Fehler ist aufgetreten. Bitte versuche es später erneut.',
  import_via_flanks_subtitle:
    'Bestand und/oder Transaktionen automatisch synchronisieren (je nach Broker).',
  import_via_flanks_title: 'Automatische Verbindung',
  import_via_pdf_subtitle:
    'Transaktionen mit den Wertpapierabrechnungen Deines Brokers importieren.',
  import_via_plaid_create_error:
    'Das Formular konnte nicht geladen werden. Bitte prüfe, ob Du bereits eine Verbindung zu diesem Institut hast, und versuche es erneut.',
  import_via_plaid_subtitle:
    'Bestand und/oder Transaktionen automatisch synchronisieren (je nach Broker).',
  import_via_plaid_title: 'Automatische Verbindung',
  imported: 'Importiert',
  importing_portfolio: 'Dein Portfolio wird importiert',
  importing_portfolio_description: 'Das kann ein paar Minuten dauern.',
  importing_portfolio_description_success: 'Super! Dein Portfolio wurde importiert.',
  in: 'im',
  isin: 'ISIN',
  language: 'Sprache',
  language_type: 'App-Sprache',
  loading: 'Wird geladen...',
  manual_portfolio: 'Manuelles Portfolio',
  manual_transaction: 'Manueller Import',
  manual_transaction_subtitle: 'Transaktionen mit unserem kurzen Formular selbst eintragen.',
  manual_transaction_web: 'Transaktionen manuell hinzufügen',
  manually_transactions: 'Manuelle Transaktionen',
  manually_transactions_bank: 'Transaktionen manuell hinzufügen',
  manually_transactions_explanation: 'Gib Deine Transaktionen einzeln ein.',
  most_searched_banks: 'Meistgesuchte Banken',
  multi_accounts_approve: 'Verstanden',
  multi_accounts_description_mobile:
    'Wenn Dir unsere App gefällt, würden wir uns sehr freuen, wenn Du uns {preposition} {trustpilot} {app_store} bewertest und die App mit Deinen Freunden {share}.',
  multi_accounts_title: 'Deine Konten sind verbunden',
  name: 'Name',
  new_connection: 'Neue Verbindung',
  no_connections: 'Du hast noch keine Verbindungen',
  no_option: 'Nein',
  no_portfolio: 'Du hast noch kein Portfolio',
  no_portfolio_cta: 'Füge Dein erstes Portfolio hinzu',
  not_supported_country: 'Diese Option ist in Deinem Land noch nicht verfügbar.',
  note_api_restrictions: 'Bevor Du verbindest',
  note_api_restrictions_explanation_binance:
    'korvane importiert die gesamte Transaktionshistorie von Kauf-, Verkaufs-, Sende-, Empfangs- und Staking-Transaktionen von der Börse. Vaults werden nicht ausgelesen. korvane berücksichtigt beim Importieren Deiner Krypto-Bestände keine Cash-Bestände. Für weitere Informationen empfehlen wir Dir, unseren Hilfe-Artikel <bold>hier</bold> zu lesen. Unser Ziel ist es, einen genauen Überblick über Dein Portfolio zu geben. Aufgrund der oben genannten Einschränkungen ist es jedoch möglich, dass der auf korvane angezeigte Portfoliostand nicht genau mit dem an der Börse übereinstimmt.',
  note_api_restrictions_explanation_coinbase:
    'korvane importiert die gesamte Transaktionshistorie von Kauf-, Verkaufs-, Sende-, Empfangs- und Staking-Transaktionen von der Börse. Vaults werden nicht ausgelesen. korvane berücksichtigt beim Importieren Deiner Krypto-Bestände keine Cash-Bestände. Für weitere Informationen empfehlen wir Dir, unseren Hilfe-Artikel <bold>hier</bold> zu lesen. Unser Ziel ist es, einen genauen Überblick über Dein Portfolio zu geben. Aufgrund der oben genannten Einschränkungen ist es jedoch möglich, dass der auf korvane angezeigte Portfoliostand nicht genau mit dem an der Börse übereinstimmt.',
  openbanking: 'Open Banking',
  openbanking_connection_bank: 'Verbinde Deine Bank',
  openbanking_connection_disabled:
    '{{ bank }} bietet momentan keine Schnittstelle an, um das Depot zu verbinden.',
  openbanking_connection_explanation:
    'Verbinde Dein Bankkonto, damit Dein Portfolio automatisch aktuell bleibt.',
  openbanking_explanation:
    'Dank Open-Banking-Technologie kannst Du Dein Portfolio innerhalb weniger Momente mit unserer App verbinden. Weitere Informationen, bspw. bezüglich Datenschutz, findest Du in diesem <bold>article</bold>.',
  openbanking_select_date: 'Datum auswählen',
  openbanking_select_transaction_date: 'Transaktionsdatum auswählen',
  openbanking_selected_date: 'Ausgewähltes Datum',
  option_question1: 'Hast Du schon ein Portfolio?',
  option_question2: 'Möchtest Du es jetzt verbinden?',
  other_bank: 'Andere Bank',
  other_options: 'Weitere Optionen',
  pdf_explanation:
    'Du kannst Dein Portfolio mit dem PDF-Import direkt in unsere App importieren. Portfolio Performance CSV-Dateien unterstützen wir übrigens auch. Weitere Informationen, bspw. welche Broker unterstützt werden und wie Du die benötigten Datein bei Deinem Broker exportierst, findest Du in diesem <bold>article</bold>.',
  pdf_import: 'PDF-Import',
  pdf_import_bank: 'Per PDF von Deiner Bank importieren',
  pdf_import_disabled: '{{bank}} kann momentan noch nicht per PDF-Import eingebunden werden',
  pdf_import_explanation:
    'Lade die PDFs Deines Brokers hoch, um Deine Transaktionen zu importieren.',
  pdf_via_import: 'Import per PDF',
  pin_info:
    'Speichere Deine PIN, um zukünftige Transaktionen automatisch zu synchronisieren. Du kannst die Verbindung jederzeit aufheben.',
  pin_warning: 'Ohne gespeicherte PIN können wir Dein Portfolio nicht automatisch aktualisieren.',
  play_store: 'Play Store',
  please: 'Bitte',
  portfolio_loading: 'Dein Portfolio wird geladen',
  portfolio_owner: 'Portfolioinhaber',
  portfolio_performance: 'Portfolio Performance',
  portfolio_performance_import_explanation:
    'Lade die CSV-Datei hoch, die Du aus Portfolio Performance exportiert hast.',
  position: 'Position',
  processing_description: 'Wir verarbeiten Deine Daten. Dein Portfolio erscheint gleich hier.',
  public_address: 'Öffentliche Adresse',
  public_address_subtitle:
    'Du brauchst die öffentliche Adresse (Public Key) des Wallets, das Du synchronisieren möchtest.',
  recommended: 'Empfohlen',
  redirect_here: 'klicke hier.',
  redirect_text: 'Wenn Du nicht automatisch weitergeleitet wirst,',
  relative_return: 'Relative Rendite',
  relative_return_small: 'Rel. Rendite',
  remove_connection: 'Verbindung löschen',
  remove_connection_and_portfolio: 'Verbindung und Portfolio löschen',
  remove_connection_header: '{{broker}} Verbindung löschen?',
  remove_connection_prompt: 'Möchtest Du auch das Portfolio löschen?',
  safety_disclaimer_ALL_updates_period:
    'Zukünftige Transaktionen werden jederzeit automatisch aktualisiert.',
  safety_disclaimer_DAY_updates_period:
    'Zukünftige Transaktionen werden automatisch bis zu {{count}} mal am Tag importiert.',
  safety_disclaimer_MONTH_updates_period:
    'Zukünftige Transaktionen werden automatisch bis zu {{count}} mal im Monat importiert.',
  safety_disclaimer_NO_DATA_updates_period:
    'Aktualisierungen können angestoßen werden, sobald eine Verbindung hergestellt wurde.',
  safety_disclaimer_OB_connect_description:
    'Zugang zum Depotwert. Historische Transaktionen werden <bold>nicht</bold> importiert, können aber nach dem Import jederzeit manuell angepasst werden.',
  safety_disclaimer_OB_connect_header: 'Zugängliche Informationen',
  safety_disclaimer_WITHOUT_balance_access_and_ALL_transactions_history:
    'Kein Zugang zum aktuellen Depotstand, aber zu der kompletten Transaktionshistorie.',
  safety_disclaimer_WITHOUT_balance_access_and_DAY_transactions_history:
    'Kein Zugang zum aktuellen Depotstand, aber zu den Transaktionen der letzten {{count}} Tage.',
  safety_disclaimer_WITHOUT_balance_access_and_MONTH_transactions_history:
    'Kein Zugang zum aktuellen Depotstand, aber zu den Transaktionen der letzten {{count}} Monate.',
  safety_disclaimer_WITHOUT_balance_access_and_NO_DATA_transactions_history:
    'Kein Zugang zum aktuellen Depotstand. Historische Transaktionen werden nicht importiert, können aber nach dem Import jederzeit manuell angepasst werden.',
  safety_disclaimer_WITHOUT_balance_access_and_ONE_DAY_transactions_history:
    'Kein Zugang zum aktuellen Depotstand, aber zu den Transaktionen des letzten Tags.',
  safety_disclaimer_WITHOUT_balance_access_and_ONE_MONTH_transactions_history:
    'Kein Zugang zum aktuellen Depotstand, aber zu den Transaktionen des letzten Monats.',
  safety_disclaimer_WITH_balance_access_and_ALL_transactions_history:
    'Zugang zum aktuellen Depotstand und der kompletten Transaktionshistorie.',
  safety_disclaimer_WITH_balance_access_and_DAY_transactions_history:
    'Zugang zum aktuellen Depotstand und den Transaktionen of der letzten {{count}} Tage.',
  safety_disclaimer_WITH_balance_access_and_MONTH_transactions_history:
    'Zugang zum aktuellen Depotstand und den Transaktionen der letzten {{count}} Monate.',
  safety_disclaimer_WITH_balance_access_and_NO_DATA_transactions_history:
    'Zugang zum aktuellen Depotstand. Historische Transaktionen werden nicht importiert, können aber nach dem Import jederzeit manuell angepasst werden.',
  safety_disclaimer_WITH_balance_access_and_ONE_DAY_transactions_history:
    'Zugang zum aktuellen Depotstand und den Transaktionen des letzen Tags.',
  safety_disclaimer_WITH_balance_access_and_ONE_MONTH_transactions_history:
    'Zugang zum aktuellen Depotstand und den Transaktionen des letzten Monats.',
  safety_disclaimer_connect_description: 'Zugang zu Kontostand und Transaktionen.',
  safety_disclaimer_connect_header: 'Zugängliche Informationen',
  safety_disclaimer_no_access_description:
    'Ausschließlich Lesezugriff auf Dein Konto. Du kannst die Verbindung jederzeit aufheben.',
  safety_disclaimer_no_access_header: 'Kein Zugriff auf Dein Geld',
  safety_disclaimer_real_time_description:
    'Zukünftige Transaktionen werden automatisch bis zu 4 Mal am Tag synchronisiert.',
  safety_disclaimer_real_time_header: 'Zukünftige Updates',
  safety_disclaimer_wallet_connect_description:
    'Zugang zu Bestand und Transaktionen Deines Wallets.',
  safety_disclaimer_wallet_connect_header: 'Zugängliche Informationen',
  search: 'Suche',
  search_bank: 'Suche Deine Bank',
  search_bank_description:
    'Suche nach der Bank, die Du Deinem korvane-Account hinzufügen möchtest. Um eine fortlaufende Aktualisierung zu ermöglichen musst Du Deinen Pin speichern. {here} kannst Du mehr erfahren.',
  search_placeholder: 'Broker, Wallet oder Börse suchen',
  security: 'Sicherheit',
  select_bank_info: 'Bei welcher Bank bist Du?',
  server: 'Server',
  settings_header: 'Einstellungen',
  skip: 'Überspringen',
  submit_connection: 'Wallet verbinden',
  supported_banks: 'Unterstützte Banken',
  sync_update: 'Jetzt aktualisieren',
  syncing_description: 'Deine Daten werden von {{name}} abgerufen.',
  syncing_flanks_description:
    'Deine Daten werden von {{name}} abgerufen. Dieser Prozess kann einige Minuten dauern. Dein Dashboard wird hier erscheinen, sobald die Synchronisierung abgeschlossen ist.',
  syncing_flanks_title: 'Dein Portfolio wird synchronisiert',
  syncing_title: 'Dein Portfolio wird synchronisiert',
  title: 'Importiere Dein Portfolio',
  total: 'Gesamt',
  total_value: 'Gesamtwert',
  trade_republic_banner_info_create:
    'Bitte stelle sicher, dass die Telefonnummer mit der Landesvorwahl und <bold>nicht</bold> mit "0" beginnt (z.B. <bold>+491781234567</bold>).',
  trade_republic_banner_info_manual_update:
    'Aktualisiere Deine Verbindung um neue Transaktionen zu erhalten.',
  trade_republic_banner_info_reattach:
    'Für Trade Republic erhalten wir keine automatischen Updates. Neue Transaktionen können durch eine erneute Authentifizierung importiert werden.',
  trade_republic_banner_info_renew:
    'Aktualisiere die Verbindung um neue Transaktionen zu erhalten.',
  transactions_explanation:
    'Mit unserem Transaktionen-Feature kannst Du alle Deine Transaktionen bei uns in der App per Hand eintragen. Sobald Deine Transaktionen eingetragen sind, wird Dein Portfolio behandelt als hättest Du es bei uns verbunden. Solltest Du Fragen haben, hilft Dir dieser <bold>article</bold>.',
  trustpilot: 'Trustpilot',
  unit: 'Anteil',
  units: 'Anteile',
  units_short: 'Anteile',
  updating_description: 'Wir aktualisieren Dein Portfolio. Das kann ein paar Minuten dauern.',
  via_api: 'Per API',
  wallet_address: 'Wallet-Adresse',
  wallet_instruction_overview:
    'Gib die öffentliche Adresse Deines Wallets ein oder scanne ihren QR-Code. Die meisten Wallets zeigen beides unter „Empfangen“.',
  wallets_validation_address:
    'Wir konnten die Gültigkeit dieser Adresse nicht verifizieren. Bitte überprüfe den eingegebenen Wert und versuche es nochmals. Du kannst Trades auch <bold>manuell</bold> importieren.',
  wallets_validation_type:
    '<strong>Warte mal! Es scheint, dass die von dir eingegebene Adresse nicht mit der Blockchain übereinstimmt.</strong> Bitte überprüfe erneut deine Adresse und die ausgewählte Blockchain, bevor du dein Wallet importierst.',
  warning_ing: 'Die ING bittet Dich eventuell, die Anmeldung in ihrer Banking-App zu bestätigen.',
  webform_already_used: 'Das Formular konnte nicht geladen werden. Bitte versuche es erneut.',
  webform_loading_failed: 'Das Formular konnte nicht geladen werden. Bitte versuche es erneut.',
  webform_not_found: 'Das Formular konnte nicht geladen werden. Bitte versuche es erneut.',
  welcome: 'Willkommen!',
  welcome_back: 'Willkommen zurück!',
  yes_option: 'Ja',
  your_bank: 'Deine Bank',
};
