import { BINANCE_HOST, HELP_CENTRE_URL } from '../addresses';

export const portfolioImport = {
  '2fa_confirmation': 'Confirmación en dos pasos',
  '2fa_verification': 'Verificación en dos pasos',
  BROKERS: 'Corredores',
  CSV_import_screen_description:
    'Para usar la importación masiva, descargue y rellene nuestra plantilla CSV, que encontrará <bold>aquí</bold>.\n \nCuando haya rellenado el CSV, cárguelo aquí para importar varias transacciones a la vez.',
  CSV_import_screen_title: 'Importación masiva',
  CUSTOM: 'Activos alternativos',
  EXCHANGES: 'Intercambios',
  PDF_import_screen_description:
    'Su corredor le proporciona un PDF de liquidación de valores para cada una de sus operaciones. Una vez que haya descargado los PDF, puede cargarlos en el siguiente paso. Sepa qué tipos de PDF admitimos <bold>aquí</bold>.',
  PDF_import_screen_title: 'Importe sus liquidaciones de valores',
  POPULAR: 'Popular',
  WALLETS: 'Billeteras',
  WL: 'P/L',
  account_selection: 'Elija las cuentas que desea importar.',
  account_selection_warning:
    'Las cuentas no seleccionadas se importan a korvane como carteras separadas',
  accurate: 'Más preciso',
  add_account: 'Añadir cuenta',
  add_new_portfolio: 'Añadir nueva cartera',
  add_new_portfolio_disclaimer:
    'Se creará una pestaña nueva e independiente en su panel de control. ¿Prefiere añadir un activo a una cartera existente? Vaya al panel correspondiente y seleccione "añadir transacción".',
  add_ob_connection: 'Añadir conexión bancaria',
  add_portfolio: 'Añadir cartera',
  alternative_import_options: 'Otras formas de importar',
  alternative_import_options_descriptions: 'Elija otra forma de importar su cartera.',
  api_key: 'Clave API',
  api_key_instruction: 'Cómo crear una clave API',
  api_key_placeholder: 'Introduzca la clave API',
  api_keys_invalid: 'Su API-Key o su API-Secret no es válido.',
  api_secret: 'API-Secreto',
  api_secret_placeholder: 'Introduzca el API-Secreto',
  app_store: 'App Store',
  article: 'artículo.',
  at: 'en',
  auto_transactions: 'Transacciones automáticas',
  auto_transactions_article: 'Para obtener más información, lea lo siguiente',
  auto_transactions_explanation:
    'korvane comparará su saldo actual con el saldo del cuadro de mandos seleccionado. Si hay diferencias, korvane creará automáticamente transacciones para conciliarlas.',
  back_to_bank_selection: 'Volver a la selección de banco',
  bank_connection_fail:
    'No hemos podido conectar su banco. Inténtelo de nuevo más tarde y asegúrese de que sus datos de inicio de sesión son correctos.',
  bank_connection_success: 'Su banco está conectado.',
  bank_connections: 'Conexiones bancarias',
  bank_connections_web: 'Sus conexiones bancarias',
  binance_article: '$t(help_articles:how_to_import_portfolio_via_binance)',
  binance_instruction_1: `Visite <bold>${BINANCE_HOST}</bold>, haga clic en el icono de usuario de la parte superior derecha y después en \`API-Management\``,
  binance_instruction_2: 'Haga clic en `Crear API`.',
  binance_instruction_3: 'Crear una etiqueta',
  binance_instruction_4: 'Introduzca el 2FA para crear la clave',
  binance_instruction_5: 'Activar la lectura',
  binance_instruction_6:
    'Guarde la API-Key y el API-Secret e introdúzcalos en korvane o escanee el QR-Code',
  binance_instruction_head: 'Conectar Binance',
  binance_instruction_overview:
    'Necesitamos una clave API con permiso de lectura. Asegúrese de activar esta opción. ¿No sabe cómo? Haga clic <bold>aquí</bold> para ver las instrucciones.',
  binance_instruction_subhead: 'Siga estos pasos para crear una clave API',
  bitpanda_connection_subtitle:
    '<strong>Sólo se importan criptomonedas</strong>, los demás instrumentos (p. ej. acciones, materias primas o índices) aún no son compatibles.<br>Necesitamos una clave API con permisos para <strong>transacciones y saldos</strong>. Asegúrese de activar esta opción. ¿No sabe cómo? Haga clic <a>aquí</a> para ver las instrucciones.',
  bitpanda_connection_subtitle_help_link: `${HELP_CENTRE_URL}/articles/14`,
  bitpanda_connection_title: 'Conectar Bitpanda',
  blockchain: 'Blockchain',
  can_close: 'Ya puede cerrar esta ventana.',
  cancel: 'Cancelar',
  choose_bic: 'Elija el BIC correspondiente',
  choose_broker: 'Seleccione su corredor',
  close: 'Cerrar',
  coinbase_article: '$t(help_articles:how_to_import_portfolio_via_coinbase)',
  coinbase_instruction_1: 'Pulsa el botón Autenticar e inicia sesión en tu cuenta Coinbase.',
  coinbase_instruction_2: 'Verifica tu cuenta con un código generado por tu teléfono.',
  coinbase_instruction_3: 'Después de pulsar Autorizar se autenticará en korvane app.',
  coming_soon_connection: 'Esta conexión estará disponible próximamente.',
  connect: 'Conectar',
  connect_account: 'Conectar cuenta',
  connect_depot: 'Conectar cuenta de valores',
  connect_flow: 'Seleccionar conexión',
  connect_new_account: 'Conectar nueva cuenta',
  connect_your_portfolio: 'Conecte su cartera',
  connection: 'Conexión',
  connection_manual_update_success: 'Su cartera se ha actualizado correctamente.',
  connection_reattach_success: '¡Genial! Ha conectado su cartera correctamente.',
  connection_update_success: 'Conexión actualizada correctamente.',
  connections: 'Conexiones',
  create_new_dashboard: 'Crear nueva cartera',
  create_portfolio: 'Crear cartera',
  csv_import: 'Importación de CSV',
  csv_import_explanation:
    'Rellene nuestra plantilla CSV para importar muchas transacciones a la vez.',
  custom: 'Activos alternativos',
  custom_portfolio: 'Cartera personalizada',
  dashboard_cta_button_title: 'Añadir cartera',
  dashboard_cta_description:
    'Conecte sus cuentas o añada sus activos manualmente para ver cómo van sus inversiones.',
  dashboard_cta_header: 'Todos sus activos en\n un solo lugar',
  dashboard_cta_image_alt: 'Funciones del salpicadero',
  data_security: 'Seguridad de los datos',
  disconnect: 'Desconectar',
  edu_option: 'Primero me gustaría saber más',
  encrypted_data: 'Sus datos están cifrados',
  enter_manually: 'Añadir nueva cartera manualmente',
  entry_qoute: 'Precio de compra',
  error_ob_transactions: 'Es posible que falten algunas transacciones. Revise su cartera.',
  fastest: 'Más rápido',
  finapi_error_BANK_SERVER_REJECTION:
    'Tu banco tiene problemas técnicos. Inténtalo de nuevo en unos minutos.',
  finapi_error_ENTITY_EXISTS: 'Esta conexión ya existe.',
  finapi_error_LOCKED: 'Tu cartera se está actualizando. Vuelve en unos minutos.',
  finapi_error_UNEXPECTED_ERROR:
    'El proveedor de datos tiene problemas técnicos; inténtalo de nuevo en unos minutos. Si el error persiste, puedes usar una de nuestras opciones de carga manual.',
  finapi_error_wrong_credentials: 'Credenciales incorrectas. Compruébalas e inténtalo de nuevo.',
  follow_these_steps: 'Siga estos pasos',
  here: 'aquí',
  import_anyways: 'Importar de todos modos',
  import_option_disabled:
    'Lamentablemente, esta opción no está disponible en este momento por problemas de nuestro proveedor.',
  import_options: 'Opciones de importación',
  import_options_description:
    'Elija uno de los métodos disponibles para que su corredor conecte su cartera con korvane.',
  import_portfolio: 'Importar cartera',
  import_via: 'Importar mediante {{ feature }}',
  import_via_api: 'Conexión automática',
  import_via_api_auth_email_pass_error:
    'La dirección de correo electrónico o la contraseña introducida es incorrecta.',
  import_via_api_auth_error: 'El PIN o el número de teléfono introducido es incorrecto.',
  import_via_api_auth_too_many_requests:
    'Ha habido demasiados intentos de inicio de sesión. Inténtelo de nuevo más tarde. ',
  import_via_api_cancel: 'Cancelar',
  import_via_api_confirmation_code: 'Introduzca el código de confirmación ',
  import_via_api_confirmation_code_info: 'Su corredor le ha enviado un código de cuatro cifras.',
  import_via_api_email_error:
    'Por favor, compruebe su entrada. La dirección de correo electrónico introducida no es válida. ',
  import_via_api_email_field: 'Correo electrónico',
  import_via_api_email_placeholder: 'name@example.com',
  import_via_api_import: 'Importar',
  import_via_api_info: 'Inicie sesión con los datos de la cuenta de su corredor.',
  import_via_api_key_error:
    'La API-Key que ha introducido no tiene permisos de acceso a transacciones o saldos. Genere una nueva API-Key en su cuenta de BitPanda.',
  import_via_api_key_field: 'Clave API',
  import_via_api_key_placeholder: 'Clave API...',
  import_via_api_key_scope_error:
    'La API-Key que ha introducido no tiene permisos de acceso a transacciones o saldos. Genere una nueva API-Key en su cuenta de BitPanda.',
  import_via_api_next: 'Siguiente',
  import_via_api_password_error:
    'Por favor, compruebe su entrada. La contraseña introducida no es válida.',
  import_via_api_password_field: 'Contraseña',
  import_via_api_password_placeholder: '****',
  import_via_api_phone_error:
    'Por favor, compruebe su entrada. El número de teléfono debe tener el siguiente formato: +49151...',
  import_via_api_phone_field: 'Número de teléfono',
  import_via_api_pin_error: 'Por favor, compruebe su entrada. Su PIN consta de 4 números: 1234',
  import_via_api_pin_field: 'PIN',
  import_via_api_pin_placeholder: '****',
  import_via_api_resend_code: 'Enviar código como SMS',
  import_via_api_resend_code_waiting: 'Enviar código como SMS <bold>en {{ count }}</bold> segundos',
  import_via_api_retrieve_data: 'Estamos recogiendo sus datos',
  import_via_api_scalable_2fa_deny_error:
    'El intento de inicio de sesión no se ha confirmado a tiempo. Inténtelo de nuevo.',
  import_via_api_scalable_2fa_timeout_error:
    'El intento de inicio de sesión no se ha confirmado a tiempo. Vuelva a iniciar sesión.',
  import_via_api_scalable_info:
    'Confirme el inicio de sesión en su aplicación de Scalable Capital.',
  import_via_api_store_password: 'Guardar contraseña',
  import_via_api_store_password_info:
    'Guarde su contraseña para no tener que volver a introducirla en futuras actualizaciones. Puede eliminar la conexión en cualquier momento.',
  import_via_api_store_pin: 'Guardar PIN',
  import_via_api_store_pin_info:
    'Guarde su PIN para no tener que volver a introducirlo en futuras actualizaciones. Puedes eliminar la conexión en cualquier momento.',
  import_via_api_submit: 'Enviar',
  import_via_api_subtitle:
    'Sincronice automáticamente saldo y/o transacciones (según lo que ofrezca su corredor).',
  import_via_api_tan_error: 'Por favor, compruebe su entrada. Su TAN consta de 4 números: 1234',
  import_via_api_tan_field: 'TAN',
  import_via_csv: 'Importación masiva',
  import_via_csv_subtitle: 'Cargue varias transacciones con nuestra plantilla CSV.',
  import_via_flanks_bottom_sheet_title: 'Conexión automática',
  import_via_flanks_error_72h_security_check:
    'Nuestro proveedor externo realiza varias comprobaciones de seguridad antes de que korvane pueda acceder a los datos. Normalmente tarda menos de 72 horas. Por favor, inténtelo de nuevo más tarde.',
  import_via_flanks_internal_error: 'Se ha producido un error. Inténtelo de nuevo más tarde.',
  import_via_flanks_subtitle:
    'Sincronice automáticamente saldo y/o transacciones (según lo que ofrezca su corredor).',
  import_via_flanks_title: 'Conexión automática',
  import_via_pdf_subtitle:
    'Importe sus transacciones con los ficheros de liquidación de valores de su corredor.',
  import_via_plaid_create_error:
    'Se ha producido un error al cargar el formulario. Compruebe que no tiene ya una conexión con esta entidad e inténtelo de nuevo.',
  import_via_plaid_subtitle:
    'Sincronice automáticamente saldo y/o transacciones (según lo que ofrezca su corredor).',
  import_via_plaid_title: 'Conexión automática',
  imported: 'Importado',
  importing_portfolio: 'Importando su cartera',
  importing_portfolio_description: 'Puede tardar unos minutos.',
  importing_portfolio_description_success: '¡Genial! Su cartera se ha importado.',
  in: 'en',
  isin: 'ISIN',
  language: 'Idioma',
  language_type: 'Idioma de la aplicación',
  loading: 'Cargando...',
  manual_portfolio: 'Cartera manual',
  manual_transaction: 'Importación manual',
  manual_transaction_subtitle: 'Importe sus transacciones a mano con nuestro formulario rápido.',
  manual_transaction_web: 'Añadir transacciones manualmente',
  manually_transactions: 'Transacciones manuales',
  manually_transactions_bank: 'Añadir transacciones manualmente',
  manually_transactions_explanation: 'Introduzca sus operaciones una a una.',
  most_searched_banks: 'Bancos más buscados',
  multi_accounts_approve: 'Entendido',
  multi_accounts_description_mobile:
    'Si te gusta nuestra aplicación, nos alegraría mucho que nos valoraras {preposition} {trustpilot} {app_store} y que {share} la aplicación con tus amigos.',
  multi_accounts_title: 'Sus cuentas están conectadas',
  name: 'Nombre',
  new_connection: 'Nueva conexión',
  no_connections: 'Aún no tiene conexiones',
  no_option: 'No',
  no_portfolio: 'Aún no tiene una cartera',
  no_portfolio_cta: 'Añada su primera cartera',
  not_supported_country: 'Esta opción aún no está disponible en su país.',
  note_api_restrictions: 'Antes de conectar',
  note_api_restrictions_explanation_binance:
    'korvane importa de Binance el historial completo de sus transacciones de compra, venta, envío, recepción y staking. Los vaults no se importan. korvane no tiene en cuenta el efectivo al importar sus criptomonedas. Para más información, le recomendamos leer nuestro artículo de ayuda <bold>aquí</bold>. korvane quiere darle una imagen completa de su cartera, pero por las limitaciones mencionadas es posible que no coincida exactamente con su estado en Binance.',
  note_api_restrictions_explanation_coinbase:
    'korvane importa de Coinbase el historial completo de sus transacciones de compra, venta, envío, recepción y staking. Los vaults no se importan. korvane no tiene en cuenta el efectivo al importar sus criptomonedas. Para más información, le recomendamos leer nuestro artículo de ayuda <bold>aquí</bold>. korvane quiere darle una imagen completa de su cartera, pero por las limitaciones mencionadas es posible que no coincida exactamente con su estado en Coinbase.',
  openbanking: 'Openbanking',
  openbanking_connection_bank: 'Conecte su banco',
  openbanking_connection_disabled:
    '{{ bank }} actualmente no ofrece una interfaz para conectar la cuenta de depósito.',
  openbanking_connection_explanation:
    'Conecte su cuenta bancaria para mantener su cartera al día automáticamente.',
  openbanking_explanation:
    'Con nuestra tecnología de banca abierta puede vincular su cartera a nuestra aplicación en unos instantes. Para más información, por ejemplo sobre la protección de datos, consulte este <bold>artículo</bold>.',
  openbanking_select_date: 'Seleccionar fecha',
  openbanking_select_transaction_date: 'Seleccionar fecha de la transacción',
  openbanking_selected_date: 'Fecha seleccionada',
  option_question1: '¿Ya tienes una cartera?',
  option_question2: '¿Quieres conectarla ahora?',
  other_bank: 'Otro banco',
  other_options: 'Otras opciones',
  pdf_explanation:
    'Con la importación de PDF puede importar su portafolio directamente a nuestra aplicación. También admitimos archivos CSV de Portfolio Performance. Para más información, por ejemplo sobre los intermediarios compatibles y cómo exportar los archivos que necesita, consulte este <bold>artículo</bold>.',
  pdf_import: 'Importación de PDF',
  pdf_import_bank: 'Importar de su banco mediante PDF',
  pdf_import_disabled: '{{bank}} aún no se puede integrar mediante la importación de PDF',
  pdf_import_explanation: 'Cargue los PDF de su agente para importar sus transacciones.',
  pdf_via_import: 'Importar mediante PDF',
  pin_info:
    'Guarde su PIN para sincronizar automáticamente las transacciones futuras. Puede eliminar la conexión en cualquier momento.',
  pin_warning: 'Si no guarda su pin, no podremos actualizar su cartera automáticamente.',
  play_store: 'Play Store',
  please: 'Por favor',
  portfolio_loading: 'Cargando su cartera',
  portfolio_owner: 'Titular de la cartera',
  portfolio_performance: 'Rendimiento de la cartera',
  portfolio_performance_import_explanation:
    'Cargue el archivo CSV que ha exportado de Portfolio Performance.',
  position: 'Posición',
  processing_description: 'Estamos procesando sus datos. Su cartera aparecerá aquí en breve.',
  public_address: 'Dirección pública',
  public_address_subtitle:
    'Necesitarás la dirección pública (clave pública) del monedero que quieres sincronizar.',
  recommended: 'Recomendado',
  redirect_here: 'haga clic aquí.',
  redirect_text: 'Si no se le redirige automáticamente,',
  relative_return: 'Rentabilidad relativa',
  relative_return_small: 'Rel. Retorno',
  remove_connection: 'Eliminar conexión',
  remove_connection_and_portfolio: 'Eliminar conexión y cartera',
  remove_connection_header: '¿Eliminar la conexión con {{broker}}?',
  remove_connection_prompt: '¿Desea eliminar también la cartera?',
  safety_disclaimer_ALL_updates_period:
    'Las transacciones futuras se sincronizarán cuando lo solicite.',
  safety_disclaimer_DAY_updates_period:
    'Las transacciones futuras se sincronizarán automáticamente hasta {{count}} veces al día.',
  safety_disclaimer_MONTH_updates_period:
    'Las transacciones futuras se sincronizarán automáticamente hasta {{count}} veces al mes.',
  safety_disclaimer_NO_DATA_updates_period:
    'Una vez establecida la conexión, podrá iniciar las futuras actualizaciones manualmente.',
  safety_disclaimer_OB_connect_description:
    'Acceso al saldo de la cuenta. Las transacciones pasadas <bold>no</bold> se importan; puede ajustar el historial manualmente después de la importación.',
  safety_disclaimer_OB_connect_header: 'Información accesible',
  safety_disclaimer_WITHOUT_balance_access_and_ALL_transactions_history:
    'Sin acceso al saldo de la cuenta corriente, pero sí al historial completo de transacciones.',
  safety_disclaimer_WITHOUT_balance_access_and_DAY_transactions_history:
    'Sin acceso al saldo de la cuenta corriente, pero sí al historial de transacciones de los últimos {{count}} días.',
  safety_disclaimer_WITHOUT_balance_access_and_MONTH_transactions_history:
    'Sin acceso al saldo de la cuenta corriente, pero sí al historial de transacciones de los últimos {{count}} meses.',
  safety_disclaimer_WITHOUT_balance_access_and_NO_DATA_transactions_history:
    'Sin acceso al saldo de la cuenta corriente. Las transacciones pasadas no se importan. Puede ajustar su historial de transacciones manualmente después de la importación.',
  safety_disclaimer_WITHOUT_balance_access_and_ONE_DAY_transactions_history:
    'Sin acceso al saldo de la cuenta corriente, pero sí al historial de transacciones del último día.',
  safety_disclaimer_WITHOUT_balance_access_and_ONE_MONTH_transactions_history:
    'Sin acceso al saldo de la cuenta corriente, pero sí al historial de transacciones del último mes.',
  safety_disclaimer_WITH_balance_access_and_ALL_transactions_history:
    'Acceso al saldo de la cuenta corriente y al historial completo de transacciones.',
  safety_disclaimer_WITH_balance_access_and_DAY_transactions_history:
    'Acceso al saldo de la cuenta corriente y al historial de transacciones de los últimos {{count}} días.',
  safety_disclaimer_WITH_balance_access_and_MONTH_transactions_history:
    'Acceso al saldo de la cuenta corriente y al historial de transacciones de los últimos {{count}} meses.',
  safety_disclaimer_WITH_balance_access_and_NO_DATA_transactions_history:
    'Acceso al saldo de la cuenta corriente. Las transacciones pasadas no se importan. Puede ajustar su historial de transacciones manualmente después de la importación.',
  safety_disclaimer_WITH_balance_access_and_ONE_DAY_transactions_history:
    'Acceso al saldo de la cuenta corriente y al historial de transacciones del último día.',
  safety_disclaimer_WITH_balance_access_and_ONE_MONTH_transactions_history:
    'Acceso al saldo de la cuenta corriente y al historial de transacciones del último mes.',
  safety_disclaimer_connect_description: 'Acceso al saldo de la cuenta y a las transacciones.',
  safety_disclaimer_connect_header: 'Información accesible',
  safety_disclaimer_no_access_description:
    'Acceso de sólo lectura a su cuenta. Puede eliminar la conexión en cualquier momento.',
  safety_disclaimer_no_access_header: 'Sin acceso a su dinero',
  safety_disclaimer_real_time_description:
    'Las transacciones futuras se sincronizarán automáticamente hasta 4 veces al día.',
  safety_disclaimer_real_time_header: 'Futuras actualizaciones',
  safety_disclaimer_wallet_connect_description:
    'Acceso al saldo y a las transacciones de su monedero.',
  safety_disclaimer_wallet_connect_header: 'Información accesible',
  search: 'Buscar',
  search_bank: 'Busque su banco',
  search_bank_description:
    'Busque el banco que desea conectar con su cuenta de korvane. Para que la actualización sea continua, debe guardar su pin. Puede obtener más información {here}.',
  search_placeholder: 'Buscar un corredor, monedero o bolsa',
  security: 'Seguridad',
  select_bank_info: '¿En qué banco estás?',
  server: 'Servidor',
  settings_header: 'Ajustes',
  skip: 'Omitir',
  submit_connection: 'Conectar monedero',
  supported_banks: 'Bancos compatibles',
  sync_update: 'Actualizar ahora',
  syncing_description: 'Estamos recogiendo sus datos de {{name}}...',
  syncing_flanks_description:
    'Recogemos sus datos de {{name}}. Este proceso puede durar varios minutos. Tu panel de control aparecerá aquí una vez finalizada la sincronización.',
  syncing_flanks_title: 'Sincronizando su cartera',
  syncing_title: 'Sincronizando su cartera',
  title: 'Importe su cartera',
  total: 'Total',
  total_value: 'Valor total',
  trade_republic_banner_info_create:
    'Introduzca el número de teléfono con el prefijo del país en lugar del "0" inicial (p. ej. <bold>+491781234567</bold>).',
  trade_republic_banner_info_manual_update:
    'Actualice su conexión para recibir nuevas transacciones.',
  trade_republic_banner_info_reattach:
    'No recibimos actualizaciones automáticas de Trade Republic. Las nuevas transacciones se pueden importar volviendo a autenticarse.',
  trade_republic_banner_info_renew: 'Actualice su conexión para recibir nuevas transacciones.',
  transactions_explanation:
    'Con nuestra lista de transacciones puede introducir todas sus transacciones en la aplicación manualmente. Una vez introducidas, su cartera se trata como si la hubiera vinculado con nosotros. Si necesita ayuda o más información, lea este <bold>artículo</bold>.',
  trustpilot: 'Trustpilot',
  unit: 'Unidad',
  units: 'Unidades',
  units_short: 'Unidades',
  updating_description: 'Estamos actualizando su cartera. Puede tardar unos minutos.',
  via_api: 'Mediante API',
  wallet_address: 'Dirección del monedero',
  wallet_instruction_overview:
    'Introduce la dirección pública de tu monedero o escanea su código QR. La mayoría de los monederos muestran ambos en "Recibir".',
  wallets_validation_address:
    'No hemos podido verificar la validez de esta dirección. Comprueba el valor que has introducido e inténtalo de nuevo. También puedes importar operaciones <bold>manualmente</bold>.',
  wallets_validation_type:
    '<strong>¡Un momento! ¿Seguro que esta dirección pertenece a la blockchain que has seleccionado?</strong> Nuestro sistema no ha podido vincular la dirección con la blockchain. Comprueba ambos valores antes de conectar tu monedero.',
  warning_ing:
    'Es posible que ING le pida que confirme el inicio de sesión en su aplicación bancaria.',
  webform_already_used: 'Se ha producido un error al cargar el formulario. Inténtelo de nuevo.',
  webform_loading_failed: 'No se ha podido cargar el formulario. Inténtelo de nuevo.',
  webform_not_found: 'Se ha producido un error al cargar el formulario. Inténtelo de nuevo.',
  welcome: '¡Bienvenido!',
  welcome_back: '¡Bienvenido de nuevo!',
  yes_option: 'Sí',
  your_bank: 'Su banco',
};
