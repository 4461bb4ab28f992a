import { BINANCE_HOST, HELP_CENTRE_URL } from '../addresses';

export const portfolioImport = {
  '2fa_confirmation': 'Conferma a due fattori',
  '2fa_verification': 'Verifica a due fattori',
  BROKERS: 'Broker',
  CSV_import_screen_description:
    "Per usare l'importazione massiva, scarica e compila il nostro modello CSV, che trovi <bold>qui</bold>.\n \nQuando hai finito, carica qui il file CSV per importare più transazioni insieme.",
  CSV_import_screen_title: 'Importazione massiva',
  CUSTOM: 'Attività alternative',
  EXCHANGES: 'Exchanges',
  PDF_import_screen_description:
    'Il vostro broker vi fornisce un PDF di regolamento titoli per ciascuna delle vostre operazioni. Una volta scaricati i PDF, è possibile caricarli nella fase successiva. Scoprite quali tipi di PDF supportiamo <bold>qui</bold>.',
  PDF_import_screen_title: 'Importa i tuoi regolamenti titoli',
  POPULAR: 'Popolare',
  WALLETS: 'Wallet',
  WL: 'P/L',
  account_selection: 'Scegli i conti da importare.',
  account_selection_warning:
    'I conti non selezionati vengono importati in korvane come portafogli separati.',
  accurate: 'Il più preciso',
  add_account: 'Aggiungi conto',
  add_new_portfolio: 'Aggiungi nuovo portafoglio',
  add_new_portfolio_disclaimer:
    'Verrà creata una nuova scheda, selezionabile separatamente, nella tua dashboard. Vuoi invece aggiungere un\'attività a un portafoglio esistente? Vai alla dashboard corrispondente e scegli "aggiungi transazione".',
  add_ob_connection: 'Aggiungi connessione bancaria',
  add_portfolio: 'Aggiungi portafoglio',
  alternative_import_options: 'Altri modi per importare',
  alternative_import_options_descriptions: 'Scegli un altro modo per importare il tuo portafoglio.',
  api_key: 'Chiave API',
  api_key_instruction: 'Come creare una chiave API',
  api_key_placeholder: 'Inserire la chiave API',
  api_keys_invalid: 'La tua API-Key o il tuo API-Segreto non è valido.',
  api_secret: 'API-Segreto',
  api_secret_placeholder: "Inserire l'API-Segreto",
  app_store: 'App Store',
  article: 'articolo.',
  at: 'a',
  auto_transactions: 'Transazioni automatiche',
  auto_transactions_article: 'Per ottenere maggiori informazioni, leggi quanto segue',
  auto_transactions_explanation:
    'korvane confronta il saldo attuale con quello della dashboard selezionata. In caso di differenze, korvane creerà automaticamente delle transazioni per riconciliare tali differenze.',
  back_to_bank_selection: 'Torna alla scelta della banca',
  bank_connection_fail:
    'Non è stato possibile collegare la banca. Riprovi più tardi e si assicuri che i dati di accesso siano corretti.',
  bank_connection_success: 'La tua banca è collegata.',
  bank_connections: 'Connessioni bancarie',
  bank_connections_web: 'Le tue connessioni bancarie',
  binance_article: '$t(help_articles:how_to_import_portfolio_via_binance)',
  binance_instruction_1: `Visita <bold>${BINANCE_HOST}</bold>, fai clic sull'icona utente in alto a destra e poi su "API-Management"`,
  binance_instruction_2: 'Fare clic su "Crea API".',
  binance_instruction_3: "Creare un'etichetta",
  binance_instruction_4: 'Immettere il 2FA per creare la chiave',
  binance_instruction_5: 'Abilita la lettura',
  binance_instruction_6:
    'Salvate la chiave API e la password API e inseritele in korvane o scansionate il codice QR.',
  binance_instruction_head: 'Collega Binance',
  binance_instruction_overview:
    'Ci serve una chiave API con il permesso di lettura. Assicurati di attivare questa impostazione. Non sai come fare? Fai clic <bold>qui</bold> per le istruzioni.',
  binance_instruction_subhead: 'Segui questi passaggi per creare una chiave API',
  bitpanda_connection_subtitle:
    '<strong>Vengono importate solo le criptovalute</strong>, gli altri strumenti (ad esempio azioni, materie prime, indici) non sono ancora supportati.<br>Ci serve una chiave API con i permessi per <strong>transazioni e saldi</strong>. Assicurati di attivare questa impostazione. Non sai come fare? Fai clic <a>qui</a> per le istruzioni.',
  bitpanda_connection_subtitle_help_link: `${HELP_CENTRE_URL}/articles/14`,
  bitpanda_connection_title: 'Collega Bitpanda',
  blockchain: 'Blockchain',
  can_close: 'Ora puoi chiudere questa finestra.',
  cancel: 'Annulla',
  choose_bic: 'Scegli il BIC corrispondente',
  choose_broker: 'Selezionare il broker',
  close: 'Chiudi',
  coinbase_article: '$t(help_articles:how_to_import_portfolio_via_coinbase)',
  coinbase_instruction_1: 'Tocca il pulsante Autentica qui sotto e accedete al tuo conto Coinbase.',
  coinbase_instruction_2: 'Verifica il tuo account con un codice generato dal tuo telefono.',
  coinbase_instruction_3: "Dopo aver toccato Autorizza, l'app korvane verrà autenticata.",
  coming_soon_connection: 'Questa connessione sarà disponibile a breve.',
  connect: 'Collega',
  connect_account: 'Collega il conto',
  connect_depot: 'Collega il conto titoli',
  connect_flow: 'Scegli la connessione',
  connect_new_account: 'Collega un nuovo conto',
  connect_your_portfolio: 'Collega il tuo portafoglio',
  connection: 'Connessione',
  connection_manual_update_success: 'Il tuo portafoglio è stato aggiornato.',
  connection_reattach_success: 'Fantastico! Hai collegato il tuo portafoglio.',
  connection_update_success: 'Connessione aggiornata.',
  connections: 'Connessioni',
  create_new_dashboard: 'Crea nuovo portafoglio',
  create_portfolio: 'Crea portafoglio',
  csv_import: 'Importazione CSV',
  csv_import_explanation: 'Compila il nostro modello CSV per importare molte transazioni insieme.',
  custom: 'Attività alternative',
  custom_portfolio: 'Portafoglio personalizzato',
  dashboard_cta_button_title: 'Aggiungi portafoglio',
  dashboard_cta_description:
    'Collega i tuoi conti o aggiungi le tue attività a mano per vedere come vanno i tuoi investimenti.',
  dashboard_cta_header: 'Tutto il tuo patrimonio\n in un unico posto',
  dashboard_cta_image_alt: 'Funzioni della dashboard',
  data_security: 'Sicurezza dei dati',
  disconnect: 'Scollega',
  edu_option: 'Prima vorrei saperne di più',
  encrypted_data: 'I tuoi dati sono crittografati',
  enter_manually: 'Aggiungi un nuovo portafoglio a mano',
  entry_qoute: 'Prezzo di acquisto',
  error_ob_transactions:
    'Alcune transazioni potrebbero mancare. Si assicuri di ricontrollare il portafoglio.',
  fastest: 'Il più veloce',
  finapi_error_BANK_SERVER_REJECTION:
    'La tua banca ha problemi tecnici. Riprova tra un paio di minuti.',
  finapi_error_ENTITY_EXISTS: 'Questa connessione esiste già.',
  finapi_error_LOCKED: 'Il tuo portafoglio si sta aggiornando. Torna tra un paio di minuti.',
  finapi_error_UNEXPECTED_ERROR:
    "Il fornitore dei dati ha problemi tecnici, riprova tra un paio di minuti. Se l'errore persiste, puoi usare una delle opzioni di caricamento manuale.",
  finapi_error_wrong_credentials: 'Credenziali errate, controllale e riprova.',
  follow_these_steps: 'Segui questi passaggi ',
  here: 'qui',
  import_anyways: 'Importa comunque',
  import_option_disabled:
    'Purtroppo questa opzione non è disponibile al momento per problemi del nostro fornitore.',
  import_options: 'Opzioni di importo',
  import_options_description:
    'Scegliete uno dei metodi disponibili per il vostro broker per collegare il vostro portafoglio a korvane.',
  import_portfolio: 'Importa portafoglio',
  import_via: 'Importa tramite {{ feature }}',
  import_via_api: 'Connessione automatica',
  import_via_api_auth_email_pass_error:
    "L'indirizzo e-mail o la password che hai inserito non è corretta.",
  import_via_api_auth_error: 'Il PIN o il numero di telefono che hai inserito non è corretto.',
  import_via_api_auth_too_many_requests:
    'Ci sono stati troppi tentativi di accesso, riprova più tardi. ',
  import_via_api_cancel: 'Annulla',
  import_via_api_confirmation_code: 'Inserire il codice di conferma ',
  import_via_api_confirmation_code_info: 'Il tuo broker ti ha inviato un codice di quattro cifre.',
  import_via_api_email_error: "Controlla i dati inseriti. L'indirizzo e-mail non è valido. ",
  import_via_api_email_field: 'E-mail',
  import_via_api_email_placeholder: 'name@example.com',
  import_via_api_import: 'Importa',
  import_via_api_info: 'Accedi con i dati del tuo conto presso il broker.',
  import_via_api_key_error:
    "L'API-Key che hai inserito non ha i diritti di accesso alle transazioni o ai saldi. Genera una nuova API-Key nel tuo account BitPanda.",
  import_via_api_key_field: 'Chiave API',
  import_via_api_key_placeholder: 'API-Key...',
  import_via_api_key_scope_error:
    "L'API-Key che hai inserito non ha i diritti di accesso alle transazioni o ai saldi. Genera una nuova API-Key nel tuo account BitPanda.",
  import_via_api_next: 'Avanti',
  import_via_api_password_error: 'Controlla i dati inseriti. La password non è valida.',
  import_via_api_password_field: 'Password',
  import_via_api_password_placeholder: '****',
  import_via_api_phone_error:
    'Controlla i dati inseriti. Il numero di telefono deve avere il formato seguente: +39331...',
  import_via_api_phone_field: 'Numero di telefono',
  import_via_api_pin_error:
    'Si prega di controllare la propria iscrizione. Il PIN è composto da 4 numeri: 1234',
  import_via_api_pin_field: 'PIN',
  import_via_api_pin_placeholder: '****',
  import_via_api_resend_code: 'Invia il codice come SMS',
  import_via_api_resend_code_waiting:
    'Invia il codice come SMS <bold>in {{ count }}</bold> secondi',
  import_via_api_retrieve_data: 'Stiamo raccogliendo i tuoi dati',
  import_via_api_scalable_2fa_deny_error:
    'Il tentativo di accesso non è stato confermato in tempo. Riprova.',
  import_via_api_scalable_2fa_timeout_error:
    'Il tentativo di accesso non è stato confermato in tempo. Accedi di nuovo.',
  import_via_api_scalable_info: "Conferma l'accesso nella tua app Scalable Capital.",
  import_via_api_store_password: 'Salvare la password',
  import_via_api_store_password_info:
    'Salva la password per non doverla inserire di nuovo agli aggiornamenti futuri. Puoi eliminare la connessione in qualsiasi momento.',
  import_via_api_store_pin: 'Salvare il PIN',
  import_via_api_store_pin_info:
    'Salvare il PIN in modo da non doverlo immettere nuovamente per gli aggiornamenti futuri. È possibile eliminare la connessione in qualsiasi momento.',
  import_via_api_submit: 'Invia',
  import_via_api_subtitle:
    'Sincronizza automaticamente saldo e/o transazioni (a seconda del broker).',
  import_via_api_tan_error:
    'Si prega di controllare la propria iscrizione. Il vostro TAN è composto da 4 numeri: 1234',
  import_via_api_tan_field: 'TAN',
  import_via_csv: 'Importazione massiva',
  import_via_csv_subtitle: 'Carica più transazioni con il nostro modello CSV.',
  import_via_flanks_bottom_sheet_title: 'Connessione automatica',
  import_via_flanks_error_72h_security_check:
    'Il nostro fornitore esterno svolge diversi controlli di sicurezza prima che korvane possa accedere ai dati. Di solito bastano meno di 72 ore. Riprova più tardi.',
  import_via_flanks_internal_error: 'Si è verificato un errore. Riprova più tardi.',
  import_via_flanks_subtitle:
    'Sincronizza automaticamente saldo e/o transazioni (a seconda del broker).',
  import_via_flanks_title: 'Connessione automatica',
  import_via_pdf_subtitle:
    'Importa le tue transazioni con i file di regolamento titoli del tuo broker.',
  import_via_plaid_create_error:
    'Si è verificato un errore nel caricamento del modulo. Assicurati di non avere già una connessione con questo istituto e riprova.',
  import_via_plaid_subtitle:
    'Sincronizza automaticamente saldo e/o transazioni (a seconda del broker).',
  import_via_plaid_title: 'Connessione automatica',
  imported: 'Importato',
  importing_portfolio: 'Stiamo importando il tuo portafoglio',
  importing_portfolio_description: 'Può richiedere alcuni minuti.',
  importing_portfolio_description_success: 'Fantastico! Il tuo portafoglio è stato importato.',
  in: 'in',
  isin: 'ISIN',
  language: 'Lingua',
  language_type: "Lingua dell'app",
  loading: 'Caricamento...',
  manual_portfolio: 'Portafoglio manuale',
  manual_transaction: 'Importazione manuale',
  manual_transaction_subtitle: 'Inserisci le tue transazioni a mano con il nostro modulo rapido.',
  manual_transaction_web: 'Aggiungi transazioni a mano',
  manually_transactions: 'Transazioni manuali',
  manually_transactions_bank: 'Aggiungi transazioni a mano',
  manually_transactions_explanation: 'Inserisci le tue transazioni una per una.',
  most_searched_banks: 'Banche più cercate',
  multi_accounts_approve: 'Ho capito',
  multi_accounts_description_mobile:
    "Se la nostra app ti piace, saremmo felici di una tua valutazione {preposition} {trustpilot} {app_store} e se {share} l'app con i tuoi amici.",
  multi_accounts_title: 'I tuoi conti sono collegati',
  name: 'Nome',
  new_connection: 'Nuova connessione',
  no_connections: 'Non hai ancora nessuna connessione',
  no_option: 'No',
  no_portfolio: 'Non hai ancora un portafoglio',
  no_portfolio_cta: 'Aggiungi il tuo primo portafoglio',
  not_supported_country: 'Questa opzione non è ancora disponibile nel tuo Paese.',
  note_api_restrictions: 'Prima di collegarti',
  note_api_restrictions_explanation_binance:
    'korvane importa da Binance lo storico completo delle tue transazioni di acquisto, vendita, invio, ricezione e staking. I vault non vengono importati. Quando importa le tue criptovalute, korvane non considera la liquidità. Per maggiori informazioni ti consigliamo di leggere il nostro articolo <bold>qui</bold>. korvane vuole darti un quadro completo del tuo portafoglio ma, per i limiti indicati sopra, il portafoglio potrebbe non corrispondere esattamente al suo stato su Binance.',
  note_api_restrictions_explanation_coinbase:
    'korvane importa da Coinbase lo storico completo delle tue transazioni di acquisto, vendita, invio, ricezione e staking. I vault non vengono importati. Quando importa le tue criptovalute, korvane non considera la liquidità. Per maggiori informazioni ti consigliamo di leggere il nostro articolo <bold>qui</bold>. korvane vuole darti un quadro completo del tuo portafoglio ma, per i limiti indicati sopra, il portafoglio potrebbe non corrispondere esattamente al suo stato su Coinbase.',
  openbanking: 'Openbanking',
  openbanking_connection_bank: 'Collega la tua banca',
  openbanking_connection_disabled:
    "{{ bank }} attualmente non offre un'interfaccia per collegare il conto di deposito.",
  openbanking_connection_explanation:
    'Collega il tuo conto bancario per tenere aggiornato il portafoglio automaticamente.',
  openbanking_explanation:
    "Con la nostra tecnologia di open banking puoi collegare il tuo portafoglio all'app in pochi istanti. Per maggiori informazioni, ad esempio sulla protezione dei dati, leggi questo <bold>articolo</bold>.",
  openbanking_select_date: 'Seleziona la data',
  openbanking_select_transaction_date: 'Seleziona la data della transazione',
  openbanking_selected_date: 'Data selezionata',
  option_question1: 'Hai già un portfolio?',
  option_question2: 'Volete collegarlo ora?',
  other_bank: 'Altra banca',
  other_options: 'Altre opzioni',
  pdf_explanation:
    "Puoi importare il tuo portafoglio direttamente nell'app con l'importazione PDF. Supportiamo anche i file CSV di Portfolio Performance. Per maggiori informazioni, ad esempio sui broker supportati e su come esportare i file necessari, leggi questo <bold>articolo</bold>.",
  pdf_import: 'Importazione PDF',
  pdf_import_bank: 'Importa dalla tua banca tramite PDF',
  pdf_import_disabled: '{{bank}} non può ancora essere integrata tramite importazione PDF',
  pdf_import_explanation: 'Carica i PDF del tuo broker per importare le tue transazioni.',
  pdf_via_import: 'Importa tramite PDF',
  pin_info:
    'Salva il PIN per sincronizzare automaticamente le transazioni future. Puoi eliminare la connessione in qualsiasi momento.',
  pin_warning: 'Se non salvi il pin, non possiamo aggiornare automaticamente il tuo portafoglio.',
  play_store: 'Play Store',
  please: 'Per favore',
  portfolio_loading: 'Stiamo caricando il tuo portafoglio',
  portfolio_owner: 'Titolare del portafoglio',
  portfolio_performance: 'Portfolio Performance',
  portfolio_performance_import_explanation:
    'Carica il file CSV che hai esportato da Portfolio Performance.',
  position: 'Posizione',
  processing_description: 'Stiamo elaborando i tuoi dati. Il dashboard apparirà qui a breve.',
  public_address: 'Indirizzo pubblico',
  public_address_subtitle:
    "Ti serve l'indirizzo pubblico (chiave pubblica) del portafoglio che vuoi sincronizzare.",
  recommended: 'Consigliato',
  redirect_here: 'fai clic qui.',
  redirect_text: 'Se non vieni reindirizzato automaticamente,',
  relative_return: 'Rendimento relativo',
  relative_return_small: 'Rel. Ritorno',
  remove_connection: 'Elimina connessione',
  remove_connection_and_portfolio: 'Elimina connessione e portafoglio',
  remove_connection_header: 'Eliminare la connessione con {{broker}}?',
  remove_connection_prompt: 'Vuoi eliminare anche il portafoglio?',
  safety_disclaimer_ALL_updates_period: 'Le transazioni future saranno sincronizzate su richiesta.',
  safety_disclaimer_DAY_updates_period:
    'Le transazioni future saranno sincronizzate automaticamente fino a {{count}} volte al giorno.',
  safety_disclaimer_MONTH_updates_period:
    'Le transazioni future saranno sincronizzate automaticamente fino a {{count}} volte al mese.',
  safety_disclaimer_NO_DATA_updates_period:
    'Una volta stabilita la connessione, puoi avviare gli aggiornamenti futuri a mano.',
  safety_disclaimer_OB_connect_description:
    "Accesso al saldo del conto. Le transazioni passate <bold>non</bold> vengono importate, puoi correggere lo storico a mano dopo l'importazione.",
  safety_disclaimer_OB_connect_header: 'Informazioni accessibili',
  safety_disclaimer_WITHOUT_balance_access_and_ALL_transactions_history:
    'Nessun accesso al saldo attuale del conto, ma allo storico completo delle transazioni.',
  safety_disclaimer_WITHOUT_balance_access_and_DAY_transactions_history:
    'Nessun accesso al saldo attuale del conto, ma allo storico delle transazioni degli ultimi giorni ({{count}}).',
  safety_disclaimer_WITHOUT_balance_access_and_MONTH_transactions_history:
    'Nessun accesso al saldo attuale del conto, ma allo storico delle transazioni degli ultimi mesi ({{count}}).',
  safety_disclaimer_WITHOUT_balance_access_and_NO_DATA_transactions_history:
    "Nessun accesso al saldo attuale del conto. Le transazioni passate non vengono importate. Puoi correggere lo storico a mano dopo l'importazione.",
  safety_disclaimer_WITHOUT_balance_access_and_ONE_DAY_transactions_history:
    "Nessun accesso al saldo attuale del conto, ma allo storico delle transazioni dell'ultimo giorno.",
  safety_disclaimer_WITHOUT_balance_access_and_ONE_MONTH_transactions_history:
    "Nessun accesso al saldo attuale del conto, ma allo storico delle transazioni dell'ultimo mese.",
  safety_disclaimer_WITH_balance_access_and_ALL_transactions_history:
    'Accesso al saldo attuale del conto e allo storico completo delle transazioni.',
  safety_disclaimer_WITH_balance_access_and_DAY_transactions_history:
    'Accesso al saldo attuale del conto e allo storico delle transazioni degli ultimi {{count}} giorni.',
  safety_disclaimer_WITH_balance_access_and_MONTH_transactions_history:
    'Accesso al saldo attuale del conto e allo storico delle transazioni degli ultimi {{count}} mesi.',
  safety_disclaimer_WITH_balance_access_and_NO_DATA_transactions_history:
    "Accesso al saldo attuale del conto. Le transazioni passate non vengono importate. Puoi correggere lo storico a mano dopo l'importazione.",
  safety_disclaimer_WITH_balance_access_and_ONE_DAY_transactions_history:
    "Accesso al saldo attuale del conto e allo storico delle transazioni dell'ultimo giorno.",
  safety_disclaimer_WITH_balance_access_and_ONE_MONTH_transactions_history:
    "Accesso al saldo attuale del conto e allo storico delle transazioni dell'ultimo mese.",
  safety_disclaimer_connect_description: 'Accesso al saldo del conto e alle transazioni.',
  safety_disclaimer_connect_header: 'Informazioni accessibili',
  safety_disclaimer_no_access_description:
    'Accesso al tuo conto in sola lettura. Puoi eliminare la connessione in qualsiasi momento.',
  safety_disclaimer_no_access_header: 'Nessun accesso al tuo denaro',
  safety_disclaimer_real_time_description:
    'Le transazioni future saranno sincronizzate automaticamente fino a 4 volte al giorno.',
  safety_disclaimer_real_time_header: 'Aggiornamenti futuri',
  safety_disclaimer_wallet_connect_description:
    'Accesso al saldo e alle transazioni del tuo portafoglio.',
  safety_disclaimer_wallet_connect_header: 'Informazioni accessibili',
  search: 'Cerca',
  search_bank: 'Cerca la tua banca',
  search_bank_description:
    'Cerca la banca che vuoi collegare al tuo account korvane. Per gli aggiornamenti continui devi salvare il tuo pin. Per saperne di più {here}.',
  search_placeholder: 'Ricerca di un broker, di un portafoglio o di uno scambio',
  security: 'Titolo',
  select_bank_info: 'Qual è la tua banca?',
  server: 'Server',
  settings_header: 'Impostazioni',
  skip: 'Salta',
  submit_connection: 'Collega il portafoglio',
  supported_banks: 'Banche supportate',
  sync_update: 'Aggiorna ora',
  syncing_description: 'Stiamo raccogliendo i tuoi dati da {{name}}...',
  syncing_flanks_description:
    'Raccogliamo i vostri dati da {{name}}. Questo processo può richiedere alcuni minuti. Una volta completata la sincronizzazione, il dashboard apparirà qui.',
  syncing_flanks_title: 'Sincronizzazione del portafoglio',
  syncing_title: 'Sincronizzazione del portafoglio',
  title: 'Importa il tuo portafoglio',
  total: 'Totale',
  total_value: 'Valore totale',
  trade_republic_banner_info_create:
    'Inserisci il numero di telefono con il prefisso internazionale al posto dello "0" iniziale (ad esempio <bold>+491781234567</bold>).',
  trade_republic_banner_info_manual_update:
    'Aggiorna la connessione per ricevere le nuove transazioni.',
  trade_republic_banner_info_reattach:
    'Per Trade Republic non riceviamo aggiornamenti automatici. Le nuove transazioni si importano autenticandosi di nuovo.',
  trade_republic_banner_info_renew: 'Aggiorna la connessione per ricevere le nuove transazioni.',
  transactions_explanation:
    "Con il nostro elenco puoi inserire tutte le tue transazioni nell'app a mano. Una volta inserite, il tuo portafoglio funziona come se l'avessi collegato. Se ti serve aiuto o vuoi saperne di più, leggi questo <bold>articolo</bold>.",
  trustpilot: 'Trustpilot',
  unit: 'Unità',
  units: 'Unità',
  units_short: 'Unità',
  updating_description: 'Stiamo aggiornando il tuo portafoglio. Può richiedere alcuni minuti.',
  via_api: 'Tramite API',
  wallet_address: 'Indirizzo del portafoglio',
  wallet_instruction_overview:
    'Inserisci l\'indirizzo pubblico del tuo portafoglio o scansiona il suo codice QR. Di solito li trovi entrambi sotto "Ricevi".',
  wallets_validation_address:
    'Non siamo riusciti a verificare questo indirizzo. Controlla il valore inserito e riprova. Puoi anche importare le operazioni <bold>manualmente</bold>.',
  wallets_validation_type:
    "<strong>Aspetta! Sei sicuro che questo indirizzo appartenga alla blockchain che hai scelto?</strong> Il nostro sistema non è riuscito ad associare l'indirizzo alla blockchain. Controlla entrambi i valori prima di collegare il portafoglio.",
  warning_ing: "ING potrebbe chiederti di confermare l'accesso nella sua app.",
  webform_already_used: 'Si è verificato un errore nel caricamento del modulo. Riprova.',
  webform_loading_failed: 'Non è stato possibile caricare il modulo. Riprova.',
  webform_not_found: 'Si è verificato un errore nel caricamento del modulo. Riprova.',
  welcome: 'Benvenuto!',
  welcome_back: 'Bentornati!',
  yes_option: 'Sì',
  your_bank: 'La tua bank',
};
