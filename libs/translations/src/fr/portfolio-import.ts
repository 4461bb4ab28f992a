import { BINANCE_HOST, HELP_CENTRE_URL } from '../addresses';

export const portfolioImport = {
  '2fa_confirmation': 'Confirmation à deux facteurs',
  '2fa_verification': 'Vérification à deux facteurs',
  BROKERS: 'Courtiers',
  CSV_import_screen_description:
    "Pour utiliser l'option d'importation en gros, téléchargez et remplissez notre modèle CSV, qui se trouve à l'adresse suivante <bold>ici</bold>.\n \nUne fois que vous avez rempli le fichier CSV, il vous suffit de le télécharger ici pour importer plusieurs transactions en même temps.",
  CSV_import_screen_title: 'Importation en gros',
  CUSTOM: 'Actifs alternatifs',
  EXCHANGES: 'Plateformes',
  PDF_import_screen_description:
    "Votre courtier vous fournit un PDF de règlement de titres pour chacune de vos transactions. Une fois les PDF téléchargés, vous pouvez les ajouter à l'étape suivante. Découvrez les types de PDF que nous prenons en charge <bold>ici</bold>.",
  PDF_import_screen_title: 'Importez vos décomptes de titres',
  POPULAR: 'Populaire',
  WALLETS: 'Wallets',
  WL: 'G/P',
  account_selection: 'Choisissez les comptes à importer.',
  account_selection_warning:
    'Les comptes non sélectionnés sont importés dans korvane comme portefeuilles séparés',
  accurate: 'Le plus précis',
  add_account: 'Ajouter un compte',
  add_new_portfolio: 'Ajouter un nouveau portefeuille',
  add_new_portfolio_disclaimer:
    'Cela crée dans votre tableau de bord un nouvel onglet que vous pouvez sélectionner séparément. Vous préférez ajouter un actif à un portefeuille existant ? Ouvrez le tableau de bord correspondant et choisissez "Ajouter une transaction".',
  add_ob_connection: 'Ajouter une connexion bancaire',
  add_portfolio: 'Ajouter un portefeuille',
  alternative_import_options: "Autres façons d'importer",
  alternative_import_options_descriptions:
    "Choisissez une autre façon d'importer votre portefeuille.",
  api_key: 'Clé API',
  api_key_instruction: 'Comment créer une clé API',
  api_key_placeholder: 'Saisir la clé API',
  api_keys_invalid: "Votre clé API ou votre secret API n'est pas valide.",
  api_secret: 'Secret API',
  api_secret_placeholder: 'Saisir le secret API',
  app_store: 'App Store',
  article: 'article.',
  at: 'sur',
  auto_transactions: 'Transactions automatiques',
  auto_transactions_article: 'Pour en savoir plus, lisez cet',
  auto_transactions_explanation:
    "korvane comparera votre solde actuel à celui du tableau de bord sélectionné. En cas d'écart, korvane créera automatiquement des transactions pour le combler.",
  back_to_bank_selection: 'Retour au choix de la banque',
  bank_connection_fail:
    "Votre banque n'a pas pu être connectée. Réessayez plus tard et vérifiez vos identifiants.",
  bank_connection_success: 'Votre banque est connectée.',
  bank_connections: 'Connexions bancaires',
  bank_connections_web: 'Vos connexions bancaires',
  binance_article: '$t(help_articles:how_to_import_portfolio_via_binance)',
  binance_instruction_1: `Visiter <bold>${BINANCE_HOST}</bold> `,
  binance_instruction_2:
    "Cliquez sur l'icône utilisateur en haut à droite, ouvrez la gestion des API et cliquez sur `Create API`",
  binance_instruction_3: 'Créez un libellé',
  binance_instruction_4: 'Saisissez votre code 2FA pour créer la clé',
  binance_instruction_5: 'Activez la lecture',
  binance_instruction_6:
    'Enregistrez la clé API et le secret API et saisissez-les dans korvane, ou scannez le code QR',
  binance_instruction_head: 'Connecter Binance',
  binance_instruction_overview:
    "Nous avons besoin d'une clé API avec une autorisation de lecture. Veillez à activer ce paramètre. Vous ne savez pas comment faire ? Cliquez sur <bold>ici</bold> pour les instructions.",
  binance_instruction_subhead: 'Suivez ces étapes pour créer une clé API',
  bitpanda_connection_subtitle:
    "<strong>Seules les crypto-monnaies sont importées</strong>Les instruments personnalisés (par exemple les actions, les matières premières, les indices) ne sont pas pris en charge pour l'instant.<br>Nous avons besoin d'une clé API avec des autorisations pour <strong>transactions</strong>. Veillez à activer ce paramètre. Vous ne savez pas comment faire ? Cliquez sur <a>ici</a> pour les instructions.",
  bitpanda_connection_subtitle_help_link: `${HELP_CENTRE_URL}/articles/14`,
  bitpanda_connection_title: 'Connecter Bitpanda',
  blockchain: 'Blockchain',
  can_close: 'Vous pouvez maintenant fermer cette fenêtre.',
  cancel: 'Annuler',
  choose_bic: 'Choisissez le BIC correspondant',
  choose_broker: 'Sélectionner un courtier',
  close: 'Fermer',
  coinbase_article: '$t(help_articles:how_to_import_portfolio_via_coinbase)',
  coinbase_instruction_1:
    'Appuyez sur le bouton ci-dessous et connectez-vous à votre compte Coinbase.',
  coinbase_instruction_2: 'Vérifiez votre compte avec un code généré par votre téléphone.',
  coinbase_instruction_3: 'Appuyez sur Autoriser : votre compte est connecté à korvane.',
  coming_soon_connection: 'Cette connexion sera bientôt disponible.',
  connect: 'Connecter',
  connect_account: 'Connecter le compte',
  connect_depot: 'Connecter un compte-titres',
  connect_flow: 'Sélectionner une connexion',
  connect_new_account: 'Connecter un nouveau compte',
  connect_your_portfolio: 'Connectez votre portefeuille',
  connection: 'Connexion',
  connection_manual_update_success: 'Votre portefeuille a bien été mis à jour.',
  connection_reattach_success: 'Super ! Votre portefeuille est bien connecté.',
  connection_update_success: 'La connexion a bien été actualisée.',
  connections: 'Connexions',
  create_new_dashboard: 'Créer un nouveau portefeuille',
  create_portfolio: 'Créer un portefeuille',
  csv_import: 'Importation CSV',
  csv_import_explanation:
    'Remplissez notre modèle CSV pour importer de nombreuses transactions à la fois.',
  custom: 'Actifs alternatifs',
  custom_portfolio: 'Portefeuille personnalisé',
  dashboard_cta_button_title: 'Ajouter un portefeuille',
  dashboard_cta_description:
    'Connectez vos comptes ou ajoutez vos actifs manuellement pour suivre vos investissements.',
  dashboard_cta_header: 'Tous vos actifs\n au même endroit',
  dashboard_cta_image_alt: 'Fonctions du tableau de bord',
  data_security: 'Sécurité des données',
  disconnect: 'Déconnecter',
  edu_option: "Je voudrais d'abord en savoir plus",
  encrypted_data: 'Vos données sont chiffrées',
  enter_manually: 'Ajouter un portefeuille manuellement',
  entry_qoute: "Prix d'achat",
  error_ob_transactions: 'Il manque peut-être des transactions. Vérifiez votre portefeuille.',
  fastest: 'Le plus rapide',
  finapi_error_BANK_SERVER_REJECTION:
    'Votre banque rencontre des problèmes techniques. Réessayez dans quelques minutes.',
  finapi_error_ENTITY_EXISTS: 'Cette connexion existe déjà.',
  finapi_error_LOCKED:
    'Votre portefeuille est en cours de mise à jour. Revenez dans quelques minutes.',
  finapi_error_UNEXPECTED_ERROR:
    "Le fournisseur de données rencontre des problèmes techniques, réessayez dans quelques minutes. Si l'erreur persiste, vous pouvez importer vos données manuellement.",
  finapi_error_wrong_credentials: 'Identifiants incorrects, vérifiez-les et réessayez.',
  follow_these_steps: 'Suivez ces étapes',
  here: 'ici',
  import_anyways: 'Importer quand même',
  import_option_disabled:
    'Malheureusement, cette option est actuellement indisponible en raison de problèmes chez notre prestataire.',
  import_options: "Options d'importation",
  import_options_description:
    "Choisissez l'une des méthodes disponibles pour votre courtier afin de connecter votre portefeuille à korvane.",
  import_portfolio: 'Importer un portefeuille',
  import_via: 'Importation via {{ feature }}',
  import_via_api: 'Connexion automatique',
  import_via_api_auth_email_pass_error: "L'adresse e-mail ou le mot de passe saisi est incorrect.",
  import_via_api_auth_error: 'Le code PIN ou le numéro de téléphone saisi est incorrect.',
  import_via_api_auth_too_many_requests: 'Trop de tentatives de connexion, réessayez plus tard. ',
  import_via_api_cancel: 'Annuler',
  import_via_api_confirmation_code: 'Saisissez le code de confirmation',
  import_via_api_confirmation_code_info: 'Votre courtier vous a envoyé un code à quatre chiffres.',
  import_via_api_email_error: "Vérifiez votre saisie. L'adresse e-mail indiquée n'est pas valide. ",
  import_via_api_email_field: 'E-mail',
  import_via_api_email_placeholder: 'name@example.com',
  import_via_api_import: 'Importer',
  import_via_api_info: 'Connectez-vous avec les identifiants de votre compte chez le courtier.',
  import_via_api_key_error:
    'La clé API saisie ne donne pas accès aux transactions ou aux soldes. Générez une nouvelle clé API dans votre compte BitPanda.',
  import_via_api_key_field: 'Clé API',
  import_via_api_key_placeholder: 'Clé API...',
  import_via_api_key_scope_error:
    'La clé API saisie ne donne pas accès aux transactions ou aux soldes. Générez une nouvelle clé API dans votre compte BitPanda.',
  import_via_api_next: 'Suivant',
  import_via_api_password_error: "Vérifiez votre saisie. Le mot de passe indiqué n'est pas valide.",
  import_via_api_password_field: 'Mot de passe',
  import_via_api_password_placeholder: '****',
  import_via_api_phone_error:
    'Vérifiez votre saisie. Le numéro de téléphone doit avoir le format suivant : +49151...',
  import_via_api_phone_field: 'Numéro de téléphone',
  import_via_api_pin_error: 'Vérifiez votre saisie. Votre code PIN comporte 4 chiffres : 1234',
  import_via_api_pin_field: 'PIN',
  import_via_api_pin_placeholder: '****',
  import_via_api_resend_code: 'Envoyer le code par SMS',
  import_via_api_resend_code_waiting:
    'Envoyer le code par SMS <bold>en {{ count }}</bold> secondes',
  import_via_api_retrieve_data: 'Nous collectons vos données',
  import_via_api_scalable_2fa_deny_error:
    "La connexion n'a pas été confirmée à temps. Veuillez réessayer.",
  import_via_api_scalable_2fa_timeout_error:
    "La connexion n'a pas été confirmée à temps. Veuillez vous reconnecter.",
  import_via_api_scalable_info: 'Confirmez la connexion dans votre application Scalable Capital.',
  import_via_api_store_password: 'Enregistrer le mot de passe',
  import_via_api_store_password_info:
    'Enregistrez votre mot de passe pour ne pas avoir à le saisir à chaque mise à jour. Vous pouvez supprimer la connexion à tout moment.',
  import_via_api_store_pin: 'Enregistrer le code PIN',
  import_via_api_store_pin_info:
    'Enregistrez votre code PIN pour ne pas avoir à le saisir à chaque mise à jour. Vous pouvez supprimer la connexion à tout moment.',
  import_via_api_submit: 'Envoyer',
  import_via_api_subtitle:
    'Synchronisez automatiquement le solde et/ou les transactions (selon le courtier).',
  import_via_api_tan_error: 'Vérifiez votre saisie. Votre TAN comporte 4 chiffres : 1234',
  import_via_api_tan_field: 'TAN',
  import_via_csv: 'Importation en gros',
  import_via_csv_subtitle: 'Importez plusieurs transactions avec notre modèle CSV.',
  import_via_flanks_bottom_sheet_title: 'Connexion automatique',
  import_via_flanks_error_72h_security_check:
    'Notre prestataire effectue plusieurs contrôles de sécurité avant que korvane puisse accéder aux données. Cela prend généralement moins de 72 h. Réessayez plus tard.',
  import_via_flanks_internal_error: 'Une erreur est survenue. Réessayez plus tard.',
  import_via_flanks_subtitle:
    'Synchronisez automatiquement le solde et/ou les transactions (selon le courtier).',
  import_via_flanks_title: 'Connexion automatique',
  import_via_pdf_subtitle:
    'Importez vos transactions à partir des décomptes de titres de votre courtier.',
  import_via_plaid_create_error:
    "Le formulaire n'a pas pu être chargé. Vérifiez que vous n'avez pas déjà une connexion à cet établissement, puis réessayez.",
  import_via_plaid_subtitle:
    'Synchronisez automatiquement le solde et/ou les transactions (selon le courtier).',
  import_via_plaid_title: 'Connexion automatique',
  imported: 'Importé',
  importing_portfolio: 'Importation de votre portefeuille',
  importing_portfolio_description: 'Cela peut prendre quelques minutes.',
  importing_portfolio_description_success: 'Super ! Votre portefeuille a été importé.',
  in: 'dans',
  isin: 'ISIN',
  language: 'Langue',
  language_type: "Langue de l'application",
  loading: 'Chargement...',
  manual_portfolio: 'Portefeuille manuel',
  manual_transaction: 'Importation manuelle',
  manual_transaction_subtitle: 'Saisissez vos transactions à la main avec notre formulaire rapide.',
  manual_transaction_web: 'Ajouter des transactions manuellement',
  manually_transactions: 'Transactions manuelles',
  manually_transactions_bank: 'Ajouter des transactions manuellement',
  manually_transactions_explanation: 'Saisissez vos transactions une par une.',
  most_searched_banks: 'Banques les plus recherchées',
  multi_accounts_approve: 'Compris',
  multi_accounts_description_mobile:
    "Si vous aimez notre application, nous serions très heureux que vous nous notiez {preposition} {trustpilot} {app_store} et que vous {partagiez} l'application avec vos amis.",
  multi_accounts_title: 'Vos comptes sont connectés',
  name: 'Nom',
  new_connection: 'Nouvelle connexion',
  no_connections: "Vous n'avez pas encore de connexions",
  no_option: 'Non',
  no_portfolio: "Vous n'avez pas encore de portefeuille",
  no_portfolio_cta: 'Ajoutez votre premier portefeuille',
  not_supported_country: "Cette option n'est pas encore disponible dans votre pays.",
  note_api_restrictions: 'Avant de vous connecter',
  note_api_restrictions_explanation_binance:
    "korvane importe l'historique complet des transactions d'achat, de vente, d'envoi, de réception et de jalonnement de Binance. Les coffres ne sont pas lus. korvane ne prend pas en compte les avoirs en espèces lors de l'importation de vos avoirs en crypto-monnaies. Pour plus d'informations, nous vous recommandons de lire notre article d'aide <bold>ici</bold>. korvane s'efforce de fournir une représentation complète du portefeuille. Cependant, en raison des limitations mentionnées ci-dessus, il est possible que votre portefeuille ne corresponde pas exactement à l'état de Binance.",
  note_api_restrictions_explanation_coinbase:
    "korvane importe l'historique complet des transactions d'achat, de vente, d'envoi, de réception et de jalonnement de Coinbase. Les coffres ne sont pas lus. korvane ne prend pas en compte les avoirs en espèces lors de l'importation de vos avoirs en crypto-monnaies. Pour plus d'informations, nous vous recommandons de lire notre article d'aide <bold>ici</bold>korvane s'efforce de fournir une représentation complète du portefeuille. Cependant, en raison des limitations mentionnées ci-dessus, il est possible que votre portefeuille ne corresponde pas exactement à l'état de Coinbase.",
  openbanking: 'Open Banking',
  openbanking_connection_bank: 'Connectez votre banque',
  openbanking_connection_disabled:
    "{{ bank }} n'offre actuellement pas d'interface pour connecter le compte de dépôt.",
  openbanking_connection_explanation:
    'Connectez votre compte bancaire pour que votre portefeuille reste automatiquement à jour.',
  openbanking_explanation:
    "Grâce à la technologie Open Banking vous pouvez connecter votre portefeuille à notre application en quelques instants. Pour plus d'informations, par exemple sur la protection des données, veuillez vous référer à cette page. <bold>article</bold>.",
  openbanking_select_date: 'Sélectionner une date',
  openbanking_select_transaction_date: 'Sélectionner la date de la transaction',
  openbanking_selected_date: 'Date sélectionnée',
  option_question1: 'Avez-vous déjà un portefeuille ?',
  option_question2: 'Souhaitez-vous le connecter maintenant ?',
  other_bank: 'Autre banque',
  other_options: 'Autres options',
  pdf_explanation:
    "Vous pouvez importer votre portefeuille directement dans notre application en utilisant l'importation PDF. Les fichiers CSV de performance de portefeuille sont également pris en charge. Pour plus d'informations, par exemple sur les courtiers pris en charge et sur la manière d'exporter les fichiers requis à partir de votre courtier, veuillez vous référer à cette page. <bold>article</bold>.",
  pdf_import: 'Importation PDF',
  pdf_import_bank: 'Importer depuis votre banque par PDF',
  pdf_import_disabled: "{{bank}} ne peut pas encore être intégré via l'importation de PDF",
  pdf_import_explanation: 'Ajoutez les PDF de votre courtier pour importer vos transactions.',
  pdf_via_import: 'Importer par PDF',
  pin_info:
    'Enregistrez votre code PIN pour synchroniser automatiquement les futures transactions. Vous pouvez supprimer la connexion à tout moment.',
  pin_warning:
    "Si vous n'enregistrez pas votre code PIN, nous ne pouvons pas mettre à jour votre portefeuille automatiquement.",
  play_store: 'Play Store',
  please: 'Veuillez',
  portfolio_loading: 'Chargement de votre portefeuille',
  portfolio_owner: 'Titulaire du portefeuille',
  portfolio_performance: 'Portfolio Performance',
  portfolio_performance_import_explanation:
    'Ajoutez le fichier CSV que vous avez exporté de Portfolio Performance.',
  position: 'Position',
  processing_description:
    'Nous traitons vos données. Votre portefeuille apparaîtra ici dans un instant.',
  public_address: 'Adresse publique',
  public_address_subtitle:
    "Il vous faut l'adresse publique (clé publique) du wallet à synchroniser.",
  recommended: 'Recommandé',
  redirect_here: 'cliquez ici.',
  redirect_text: "Si vous n'êtes pas redirigé automatiquement,",
  relative_return: 'Rendement relatif',
  relative_return_small: 'Rdt relatif',
  remove_connection: 'Supprimer la connexion',
  remove_connection_and_portfolio: 'Supprimer la connexion et le portefeuille',
  remove_connection_header: 'Supprimer la connexion {{broker}} ?',
  remove_connection_prompt: 'Souhaitez-vous aussi supprimer le portefeuille ?',
  safety_disclaimer_ALL_updates_period:
    'Les transactions futures seront synchronisées à la demande.',
  safety_disclaimer_DAY_updates_period:
    "Les transactions futures seront automatiquement synchronisées jusqu'à {{count}} fois par jour.",
  safety_disclaimer_MONTH_updates_period:
    "Les transactions futures seront automatiquement synchronisées jusqu'à {{count}} fois par mois.",
  safety_disclaimer_NO_DATA_updates_period:
    'Une fois la connexion établie, vous pourrez lancer les mises à jour manuellement.',
  safety_disclaimer_OB_connect_description:
    "Accès au solde du compte. Les transactions passées <bold>pas</bold> sont importées, vous pouvez ajuster manuellement la transaction historique après l'importation.",
  safety_disclaimer_OB_connect_header: 'Informations accessibles',
  safety_disclaimer_WITHOUT_balance_access_and_ALL_transactions_history:
    "Pas d'accès au solde du compte courant mais à l'historique complet des transactions.",
  safety_disclaimer_WITHOUT_balance_access_and_DAY_transactions_history:
    "Pas d'accès au solde du compte courant mais à l'historique des transactions des {{count}} derniers jours.",
  safety_disclaimer_WITHOUT_balance_access_and_MONTH_transactions_history:
    "Pas d'accès au solde du compte courant mais à l'historique des transactions des {{count}} derniers mois.",
  safety_disclaimer_WITHOUT_balance_access_and_NO_DATA_transactions_history:
    "Pas d'accès au solde du compte courant. Les transactions passées ne sont pas importées. Vous pouvez compléter l'historique manuellement après l'importation.",
  safety_disclaimer_WITHOUT_balance_access_and_ONE_DAY_transactions_history:
    "Pas d'accès au solde du compte courant mais à l'historique des transactions du dernier jour.",
  safety_disclaimer_WITHOUT_balance_access_and_ONE_MONTH_transactions_history:
    "Pas d'accès au solde du compte courant mais à l'historique des transactions du dernier mois.",
  safety_disclaimer_WITH_balance_access_and_ALL_transactions_history:
    "Accès au solde du compte courant et à l'historique complet des transactions.",
  safety_disclaimer_WITH_balance_access_and_DAY_transactions_history:
    "Accès au solde du compte courant et à l'historique des transactions effectuées au cours des {{count}} derniers jours.",
  safety_disclaimer_WITH_balance_access_and_MONTH_transactions_history:
    "Accès au solde du compte courant et à l'historique des transactions des {{count}} derniers mois.",
  safety_disclaimer_WITH_balance_access_and_NO_DATA_transactions_history:
    "Accès au solde du compte courant. Les transactions passées ne sont pas importées. Vous pouvez compléter l'historique manuellement après l'importation.",
  safety_disclaimer_WITH_balance_access_and_ONE_DAY_transactions_history:
    "Accès au solde du compte courant et à l'historique des transactions du dernier jour.",
  safety_disclaimer_WITH_balance_access_and_ONE_MONTH_transactions_history:
    "Accès au solde du compte courant et à l'historique des transactions du dernier mois.",
  safety_disclaimer_connect_description: 'Accès au solde du compte et aux transactions.',
  safety_disclaimer_connect_header: 'Informations accessibles',
  safety_disclaimer_no_access_description:
    'Accès à votre compte en lecture seule. Vous pouvez supprimer la connexion à tout moment.',
  safety_disclaimer_no_access_header: 'Aucun accès à votre argent',
  safety_disclaimer_real_time_description:
    "Les transactions futures seront automatiquement synchronisées jusqu'à 4 fois par jour.",
  safety_disclaimer_real_time_header: 'Mises à jour futures',
  safety_disclaimer_wallet_connect_description:
    'Accès au solde et aux transactions de votre wallet.',
  safety_disclaimer_wallet_connect_header: 'Informations accessibles',
  search: 'Recherche',
  search_bank: 'Rechercher votre banque',
  search_bank_description:
    'Veuillez rechercher la banque que vous souhaitez connecter à votre compte korvane. Pour activer la mise à jour continue, vous devez sauvegarder votre code PIN. Vous pouvez en savoir plus {ici}.',
  search_placeholder: 'Courtier, wallet, plateforme',
  security: 'Sécurité',
  select_bank_info: 'Quelle est votre banque ?',
  server: 'Serveur',
  settings_header: 'Paramètres',
  skip: 'Passer',
  submit_connection: 'Connecter le wallet',
  supported_banks: 'Banques prises en charge',
  sync_update: 'Actualiser maintenant',
  syncing_description: 'Nous collectons vos données auprès de {{name}}...',
  syncing_flanks_description:
    'Nous collectons vos données auprès de {{name}}. Ce processus peut prendre plusieurs minutes. Votre tableau de bord apparaîtra ici une fois la synchronisation terminée.',
  syncing_flanks_title: 'Synchronisation de votre portefeuille',
  syncing_title: 'Synchronisation de votre portefeuille',
  title: 'Importez votre portefeuille',
  total: 'Total',
  total_value: 'Valeur totale',
  trade_republic_banner_info_create:
    'Veillez à saisir le numéro de téléphone avec l\'indicatif du pays au lieu du "0" initial (c\'est-à-dire <bold> 491781234567</bold>).',
  trade_republic_banner_info_manual_update:
    'Actualisez votre connexion pour recevoir les nouvelles transactions.',
  trade_republic_banner_info_reattach:
    'Nous ne recevons pas de mises à jour automatiques de Trade Republic. Authentifiez-vous à nouveau pour importer les nouvelles transactions.',
  trade_republic_banner_info_renew:
    'Actualisez votre connexion pour recevoir les nouvelles transactions.',
  transactions_explanation:
    "Grâce à notre liste de transactions, vous pouvez saisir manuellement toutes les transactions que vous avez effectuées avec nous dans l'application. Une fois vos transactions saisies, votre portefeuille sera traité comme si vous l'aviez lié avec nous. Si vous avez besoin d'aide ou de plus d'informations, lisez ceci <bold>article</bold>.",
  trustpilot: 'Trustpilot',
  unit: 'Unité',
  units: 'Unités',
  units_short: 'Unités',
  updating_description:
    'Nous mettons à jour votre portefeuille. Cela peut prendre quelques minutes.',
  via_api: 'Par API',
  wallet_address: 'Adresse du wallet',
  wallet_instruction_overview:
    'Saisissez l\'adresse publique de votre wallet ou scannez son code QR. La plupart des wallets affichent les deux sous "Recevoir".',
  wallets_validation_address:
    "Nous n'avons pas pu vérifier la validité de cette adresse. Veuillez vérifier la valeur que vous avez saisie et réessayer. Vous pouvez importer des transactions <bold>manuellement</bold> également.",
  wallets_validation_type:
    "<strong>Attendez ! Êtes-vous sûr que cette adresse appartient à la blockchain que vous avez sélectionnée ?</strong> Notre système n'a pas pu relier l'adresse à la blockchain. Veuillez vérifier les deux valeurs avant de connecter votre portefeuille.",
  warning_ing: 'ING peut vous demander de confirmer la connexion dans son application bancaire.',
  webform_already_used: "Le formulaire n'a pas pu être chargé. Veuillez réessayer.",
  webform_loading_failed: "Le formulaire n'a pas pu être chargé. Veuillez réessayer.",
  webform_not_found: "Le formulaire n'a pas pu être chargé. Veuillez réessayer.",
  welcome: 'Bienvenue !',
  welcome_back: 'Ravis de vous revoir !',
  yes_option: 'Oui',
  your_bank: 'Votre banque',
};
