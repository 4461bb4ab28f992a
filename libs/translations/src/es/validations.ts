export const validations = {
  activity_not_found:
    'Lamentablemente, no hemos podido cargar esta actividad en este momento. Asegúrese de que busca un código de actividad existente y válido.',
  add_success: 'Añadido correctamente.',
  benchmarking: 'evaluación comparativa',
  camera_in_browser:
    'Permita que esta página use la cámara en los ajustes de su navegador e inténtelo de nuevo.',
  camera_unavailable: 'Cámara no disponible',
  change_country: 'Su ubicación se ha cambiado correctamente',
  change_feed_language: 'El idioma del feed se ha cambiado correctamente.',
  choose_one: 'Elija una opción',
  dashboard_delete_success: 'Cuadro de mandos eliminado correctamente',
  decimal_number: 'No introduzca más de {{count}} dígitos decimales.',
  digits: 'No introduzca más de {{count}} dígitos.',
  email_required: 'El correo electrónico no puede estar vacío',
  etf_info_error:
    'Lamentablemente, por el momento no podemos ofrecer más información sobre esta seguridad.',
  etf_redirect:
    'Con la búsqueda de ETFs puede buscar productos concretos y añadirlos con "+" a su cartera.',
  incorrect_password: 'Contraseña incorrecta',
  invalid_login: 'Correo electrónico o contraseña no válidos',
  invalid_mail: 'Correo electrónico no válido',
  invalid_portfolio:
    'Hemos encontrado una transacción no válida. Por favor, compruebe y ajuste la transacción no válida manualmente',
  invalid_portfolio_plural:
    'Hemos encontrado transacciones no válidas. Compruebe y ajuste las transacciones no válidas manualmente.',
  max_255: 'Máximo 255 caracteres permitidos.',
  max_characters: 'Se ha alcanzado el número máximo de caracteres.',
  name_too_short: 'Este nombre es demasiado corto.',
  only_crypto: 'Sólo se permiten criptomonedas.',
  openbanking_connection_deleted: 'Su conexión bancaria se ha eliminado correctamente.',
  password_digits: 'La contraseña debe constar de al menos 8 letras.',
  password_invalid: 'Contraseña incorrecta',
  password_not_matching: 'Las contraseñas no coinciden',
  password_not_secure: 'Esta contraseña no es segura.',
  password_required: 'La contraseña no puede estar vacía',
  password_same: 'La contraseña debe ser diferente de la actual. ',
  password_too_short: 'La contraseña debe tener 8 caracteres como mínimo.',
  picture_unreadable: 'Este archivo no es una imagen que se pueda mostrar. Elija otro.',
  position_invalid:
    'Esta posición no es válida. Compruebe sus transacciones y asegúrese de que la posición no tiene unidades negativas.',
  positive_number: 'Introduzca un número positivo.',
  profile_not_found:
    'Lamentablemente, no hemos podido cargar este perfil en este momento. Asegúrese de que busca un nombre de usuario existente y válido.',
  public_dashboard:
    'Lamentablemente, no hemos podido cargar este panel de control en este momento. Asegúrese de que busca un panel existente.',
  required: 'Este campo es obligatorio.',
  return_calculation_success: 'El cálculo de la rentabilidad se ha cambiado correctamente',
  risk_option:
    'Para activar esta opción, debe seleccionar una tasa de ahorro de al menos 100 euros.',
  same_email: 'Introduzca otra dirección de correo electrónico',
  select_security: 'Seleccione un valor o un ISIN.',
  set_i18n: 'Configuración de idioma cambiada correctamente',
  standard_error: 'Algo ha ido mal. Por favor, inténtelo de nuevo.',
  too_short: 'Demasiado corto',
  topic_not_found: 'No se ha encontrado la región o el tema',
  unauthenticated: 'Se ha cerrado la sesión. Intente iniciar sesión de nuevo.',
  update_success: 'Actualizado correctamente.',
  username_invalid:
    'Utilice solo letras sin tildes ni eñes, números, puntos, guiones y guiones bajos.',
  username_required: 'Introduzca un nombre de usuario.',
  username_taken: 'Este nombre de usuario está ocupado.',
  username_too_short: 'Este nombre de usuario es demasiado corto.',
  watchlist_auth_required: 'Debe iniciar sesión para editar su lista de vigilancia',
  watchlist_not_found:
    'Lamentablemente, no hemos podido cargar esta lista de vigilancia en este momento. Asegúrese de que busca una lista existente.',
  watchlist_removal_success: 'Eliminado correctamente de su lista de vigilancia.',
  watchlist_success: 'Añadido con éxito a su lista de seguimiento.',
};
