export const validations = {
  activity_not_found:
    'Infelizmente, não foi possível carregar esta atividade de momento. Certifique-se de que está a procurar um código de atividade existente ou válido.',
  add_success: 'Adicionado com sucesso.',
  benchmarking: 'avaliação comparativa',
  camera_in_browser:
    'Permita que esta página utilize a câmara nas definições do seu navegador e tente novamente.',
  camera_unavailable: 'Câmara indisponível',
  change_country: 'A sua localização foi alterada com sucesso',
  change_feed_language: 'A língua do feed foi alterada com sucesso.',
  choose_one: 'Por favor, escolha uma opção',
  dashboard_delete_success: 'Painel de controlo eliminado com êxito',
  decimal_number: 'Por favor, introduza não mais do que {{count}} dígitos decimais.',
  digits: 'Por favor, introduza não mais do que {{count}} dígitos.',
  email_required: 'O e-mail não pode ficar em branco',
  etf_info_error:
    'Infelizmente, de momento não podemos fornecer mais informações sobre este título.',
  etf_redirect:
    'Com a pesquisa de ETFs, pode procurar produtos específicos e adicioná-los com "+" à sua carteira.',
  incorrect_password: 'Palavra-passe incorreta',
  invalid_login: 'E-mail ou palavra-passe inválidos',
  invalid_mail: 'Correio eletrónico inválido',
  invalid_portfolio:
    'Encontrámos uma transação inválida. Verifique e ajuste manualmente a transação inválida',
  invalid_portfolio_plural:
    'Encontrámos transacções inválidas. Verifique e ajuste manualmente as transacções inválidas.',
  max_255: 'Máximo de 255 caracteres permitidos.',
  max_characters: 'Foi atingido o número máximo de caracteres.',
  name_too_short: 'Este nome é demasiado curto.',
  only_crypto: 'Só são permitidas criptomoedas.',
  openbanking_connection_deleted: 'A sua ligação bancária foi removida com sucesso.',
  password_digits: 'A palavra-passe deve ser composta por, pelo menos, 8 letras.',
  password_invalid: 'Palavra-passe errada',
  password_not_matching: 'As palavras-passe não coincidem',
  password_not_secure: 'Esta palavra-passe não é segura.',
  password_required: 'A palavra-passe não pode ficar em branco',
  password_same: 'A palavra-passe tem de ser diferente da atual. ',
  password_too_short: 'A palavra-passe deve ter um mínimo de 8 caracteres.',
  picture_unreadable:
    'Este ficheiro não é uma imagem que possa ser mostrada. Por favor, escolha outro.',
  position_invalid:
    'Esta posição é inválida. Verifique as suas transacções e certifique-se de que esta posição não tem unidades negativas.',
  positive_number: 'Por favor, introduza um número positivo.',
  profile_not_found:
    'Infelizmente, não foi possível carregar este perfil de momento. Certifique-se de que está a procurar um nome de utilizador existente ou válido.',
  public_dashboard:
    'Infelizmente, não foi possível carregar este painel de controlo de momento. Certifique-se de que está a procurar um painel de controlo existente.',
  required: 'Este campo é obrigatório.',
  return_calculation_success: 'O cálculo do retorno foi alterado com sucesso',
  risk_option:
    'Para ativar esta opção, é necessário selecionar uma taxa de poupança de, pelo menos, 100 euros.',
  same_email: 'Por favor, introduza um endereço de e-mail diferente',
  select_security: 'Por favor, seleccione um título ou ISIN.',
  set_i18n: 'As definições de língua foram alteradas com sucesso',
  standard_error: 'Algo correu mal. Por favor, tente novamente!',
  too_short: 'Demasiado curto',
  topic_not_found: 'Região ou tema não encontrado',
  unauthenticated: 'A sua sessão foi terminada. Tente iniciar sessão novamente.',
  update_success: 'Atualizado com sucesso.',
  username_invalid:
    'Por favor, utilize apenas letras sem acentos nem cedilhas, números, pontos, hífenes e sublinhados.',
  username_required: 'Por favor, introduza um nome de utilizador.',
  username_taken: 'Este nome de utilizador está ocupado.',
  username_too_short: 'Este nome de utilizador é demasiado curto.',
  watchlist_auth_required: 'É necessário iniciar sessão para editar a sua lista de observação',
  watchlist_not_found:
    'Infelizmente, não foi possível carregar esta lista de observação de momento. Certifique-se de que está a procurar uma lista de observação existente.',
  watchlist_removal_success: 'Removido com sucesso da sua lista de observação.',
  watchlist_success: 'Adicionado com sucesso à sua lista de observação.',
};
