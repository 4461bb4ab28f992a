import { BINANCE_HOST, HELP_CENTRE_URL } from '../addresses';

export const portfolioImport = {
  '2fa_confirmation': 'Confirmação de dois fatores',
  '2fa_verification': 'Verificação de dois fatores',
  BROKERS: 'Corretores',
  CSV_import_screen_description:
    'Para utilizar a opção de importação em massa, descarregue e preencha o nosso modelo CSV, que pode ser encontrado <bold>aqui</bold>.\n \nQuando terminar de preencher o CSV, basta carregá-lo aqui para importar várias transacções ao mesmo tempo.',
  CSV_import_screen_title: 'Importação em massa',
  CUSTOM: 'Activos alternativos',
  EXCHANGES: 'Trocas',
  PDF_import_screen_description:
    'O seu corretor fornece um PDF de liquidação de títulos para cada uma das suas transacções. Depois de descarregar os PDFs, pode carregá-los no passo seguinte. Saiba que tipos de PDF suportamos <bold>aqui</bold>.',
  PDF_import_screen_title: 'Importar as suas liquidações de títulos',
  POPULAR: 'Popular',
  WALLETS: 'Carteiras',
  WL: 'P/L',
  account_selection: 'Escolha as contas que pretende importar.',
  account_selection_warning:
    'As contas não seleccionadas são importadas para o korvane como carteiras separadas',
  accurate: 'Mais exato',
  add_account: 'Adicionar conta',
  add_new_portfolio: 'Adicionar novo portefólio',
  add_new_portfolio_disclaimer:
    'Isto criará um novo separador, selecionável de forma independente, no seu painel de controlo. Pretende antes adicionar um ativo a uma carteira existente? Vá ao painel de controlo correspondente e seleccione "adicionar transação".',
  add_ob_connection: 'Adicionar ligação bancária',
  add_portfolio: 'Adicionar portefólio',
  alternative_import_options: 'Outras formas de importar',
  alternative_import_options_descriptions: 'Escolha outra forma de importar a sua carteira.',
  api_key: 'Chave API',
  api_key_instruction: 'Como criar uma chave API',
  api_key_placeholder: 'Introduzir chave API',
  api_keys_invalid: 'A sua API-Key ou API-Secret é inválida.',
  api_secret: 'API-Secreto',
  api_secret_placeholder: 'Introduzir API-Secreto',
  app_store: 'App Store',
  article: 'artigo.',
  at: 'em',
  auto_transactions: 'Transacções automáticas',
  auto_transactions_article: 'Para obter mais informações, leia o seguinte',
  auto_transactions_explanation:
    'A korvane compara o seu saldo atual com o saldo do painel de controlo selecionado. Se houver diferenças, o korvane cria automaticamente transacções para as acertar.',
  back_to_bank_selection: 'Voltar à seleção do banco',
  bank_connection_fail:
    'Não foi possível ligar o seu banco. Tente novamente mais tarde e certifique-se de que os seus dados de início de sessão estão certos.',
  bank_connection_success: 'O seu banco está ligado.',
  bank_connections: 'Ligações bancárias',
  bank_connections_web: 'As suas ligações bancárias',
  binance_article: '$t(help_articles:how_to_import_portfolio_via_binance)',
  binance_instruction_1: `Visitar <bold>${BINANCE_HOST}</bold>, clicar no ícone do utilizador no canto superior direito e depois em \`API-Management\``,
  binance_instruction_2: 'Clique em `Criar API`',
  binance_instruction_3: 'Criar uma etiqueta',
  binance_instruction_4: 'Introduzir a 2FA para criar a chave',
  binance_instruction_5: 'Ativar a leitura',
  binance_instruction_6:
    'Guardar a API-Key e a API-Secret e introduzi-las no korvane ou ler o código QR',
  binance_instruction_head: 'Ligar a Binance',
  binance_instruction_overview:
    'Precisamos de uma chave API com permissão de leitura. Certifique-se de que ativa esta definição. Não sabe como? Clique <bold>aqui</bold> para obter instruções.',
  binance_instruction_subhead: 'Siga estes passos para criar uma chave API',
  bitpanda_connection_subtitle:
    '<strong>Apenas as criptomoedas são importadas</strong>; os instrumentos personalizados (por exemplo, acções, produtos de base, índices) ainda não são suportados.<br>Precisamos de uma chave API com permissões para <strong>transacções e saldos</strong>. Certifique-se de que ativa esta definição. Não sabe como? Clique <a>aqui</a> para obter instruções.',
  bitpanda_connection_subtitle_help_link: `${HELP_CENTRE_URL}/articles/14`,
  bitpanda_connection_title: 'Ligar a Bitpanda',
  blockchain: 'Cadeia de blocos',
  can_close: 'Já pode fechar esta janela.',
  cancel: 'Cancelar',
  choose_bic: 'Escolha o BIC correspondente',
  choose_broker: 'Selecionar corretor',
  close: 'Fechar',
  coinbase_article: '$t(help_articles:how_to_import_portfolio_via_coinbase)',
  coinbase_instruction_1: 'Toque no botão Autenticar abaixo e faça login na sua conta Coinbase.',
  coinbase_instruction_2: 'Verifique a sua conta com um código gerado pelo seu telemóvel.',
  coinbase_instruction_3:
    'Depois de tocar em Authorize (Autorizar), será autenticado na aplicação korvane.',
  coming_soon_connection: 'Esta ligação estará disponível em breve.',
  connect: 'Ligar',
  connect_account: 'Ligar conta',
  connect_depot: 'Ligar conta de títulos',
  connect_flow: 'Selecionar ligação',
  connect_new_account: 'Ligar nova conta',
  connect_your_portfolio: 'Ligar a sua carteira',
  connection: 'Ligação',
  connection_manual_update_success: 'A sua carteira foi atualizada com sucesso.',
  connection_reattach_success: 'Fantástico! Ligou a sua carteira com sucesso.',
  connection_update_success: 'Ligação atualizada com sucesso.',
  connections: 'Ligações',
  create_new_dashboard: 'Criar nova carteira',
  create_portfolio: 'Criar carteira',
  csv_import: 'Importação de CSV',
  csv_import_explanation:
    'Preencha o nosso modelo CSV para importar muitas transacções de uma só vez.',
  custom: 'Activos alternativos',
  custom_portfolio: 'Carteira personalizada',
  dashboard_cta_button_title: 'Adicionar portefólio',
  dashboard_cta_description:
    'Ligue as suas contas ou adicione os seus activos manualmente para ver como estão os seus investimentos.',
  dashboard_cta_header: 'Todos os seus activos num\n único local',
  dashboard_cta_image_alt: 'Funcionalidades do painel de instrumentos',
  data_security: 'Segurança dos dados',
  disconnect: 'Desligar',
  edu_option: 'Gostaria de saber mais primeiro',
  encrypted_data: 'Os seus dados estão encriptados',
  enter_manually: 'Adicionar novo portfólio manualmente',
  entry_qoute: 'Preço de compra',
  error_ob_transactions: 'Podem faltar algumas transacções. Verifique novamente a sua carteira.',
  fastest: 'Mais rápido',
  finapi_error_BANK_SERVER_REJECTION:
    'O seu banco está com problemas técnicos. Tente novamente dentro de alguns minutos.',
  finapi_error_ENTITY_EXISTS: 'Esta ligação já existe.',
  finapi_error_LOCKED: 'A sua carteira está a ser atualizada. Volte dentro de alguns minutos.',
  finapi_error_UNEXPECTED_ERROR:
    'O fornecedor de dados está com problemas técnicos, tente novamente dentro de alguns minutos. Se o erro persistir, pode utilizar uma das nossas opções de carregamento manual.',
  finapi_error_wrong_credentials: 'Credenciais erradas, verifique e tente novamente.',
  follow_these_steps: 'Siga estes passos',
  here: 'aqui',
  import_anyways: 'Importar na mesma',
  import_option_disabled:
    'Infelizmente, esta opção não está disponível de momento devido a problemas do nosso fornecedor.',
  import_options: 'Opções de importação',
  import_options_description:
    'Escolha um dos métodos disponíveis no seu corretor para ligar a sua carteira à korvane.',
  import_portfolio: 'Importar carteira',
  import_via: 'Importar através de {{ feature }}',
  import_via_api: 'Ligação automática',
  import_via_api_auth_email_pass_error:
    'O endereço de e-mail ou a palavra-passe que introduziu está incorreto.',
  import_via_api_auth_error: 'O PIN ou o número de telefone que introduziu está incorreto.',
  import_via_api_auth_too_many_requests:
    'Houve demasiadas tentativas de início de sessão, tente novamente mais tarde. ',
  import_via_api_cancel: 'Cancelar',
  import_via_api_confirmation_code: 'Introduzir o código de confirmação ',
  import_via_api_confirmation_code_info: 'O seu corretor enviou-lhe um código de quatro dígitos.',
  import_via_api_email_error:
    'Por favor, verifique a sua entrada. O endereço de e-mail que introduziu é inválido. ',
  import_via_api_email_field: 'Correio eletrónico',
  import_via_api_email_placeholder: 'name@example.com',
  import_via_api_import: 'Importar',
  import_via_api_info: 'Inicie sessão com os dados da sua conta no corretor.',
  import_via_api_key_error:
    'A API-Key que introduziu não tem direitos de acesso a transacções ou saldos. Gere uma nova API-Key na sua conta BitPanda.',
  import_via_api_key_field: 'Chave API',
  import_via_api_key_placeholder: 'Chave API...',
  import_via_api_key_scope_error:
    'A API-Key que introduziu não tem direitos de acesso a transacções ou saldos. Gere uma nova API-Key na sua conta BitPanda.',
  import_via_api_next: 'Seguinte',
  import_via_api_password_error:
    'Por favor, verifique a sua entrada. A palavra-passe que introduziu é inválida.',
  import_via_api_password_field: 'Palavra-passe',
  import_via_api_password_placeholder: '****',
  import_via_api_phone_error:
    'Por favor, verifique a sua entrada. O número de telefone deve ter o seguinte formato: +49151...',
  import_via_api_phone_field: 'Número de telefone',
  import_via_api_pin_error:
    'Por favor, verifique a sua entrada. O seu PIN é composto por 4 números: 1234',
  import_via_api_pin_field: 'PIN',
  import_via_api_pin_placeholder: '****',
  import_via_api_resend_code: 'Enviar código como SMS',
  import_via_api_resend_code_waiting: 'Enviar código como SMS <bold>em {{ count }}</bold> segundos',
  import_via_api_retrieve_data: 'Estamos a recolher os seus dados',
  import_via_api_scalable_2fa_deny_error:
    'A tentativa de início de sessão não foi confirmada a tempo. Por favor, tente novamente.',
  import_via_api_scalable_2fa_timeout_error:
    'A tentativa de início de sessão não foi confirmada a tempo. Inicie sessão novamente.',
  import_via_api_scalable_info: 'Confirme o início de sessão na sua aplicação Scalable Capital.',
  import_via_api_store_password: 'Guardar palavra-passe',
  import_via_api_store_password_info:
    'Guarde a sua palavra-passe para não ter de a introduzir novamente em futuras actualizações. Pode eliminar a ligação em qualquer altura.',
  import_via_api_store_pin: 'Guardar PIN',
  import_via_api_store_pin_info:
    'Guarde o seu PIN para não ter de o introduzir novamente em futuras actualizações. Pode eliminar a ligação em qualquer altura.',
  import_via_api_submit: 'Enviar',
  import_via_api_subtitle:
    'Sincronize automaticamente o saldo e/ou as transacções (consoante a disponibilidade do corretor).',
  import_via_api_tan_error:
    'Por favor, verifique a sua entrada. O seu TAN é composto por 4 números: 1234',
  import_via_api_tan_field: 'TAN',
  import_via_csv: 'Importação em massa',
  import_via_csv_subtitle: 'Carregue várias transacções com o nosso modelo CSV.',
  import_via_flanks_bottom_sheet_title: 'Ligação automática',
  import_via_flanks_error_72h_security_check:
    'O nosso fornecedor terceiro efectua várias verificações de segurança antes de a korvane poder aceder aos dados. Normalmente, demora menos de 72 horas. Por favor, tente novamente mais tarde.',
  import_via_flanks_internal_error: 'Ocorreu um erro. Por favor, tente novamente mais tarde.',
  import_via_flanks_subtitle:
    'Sincronize automaticamente o saldo e/ou as transacções (consoante a disponibilidade do corretor).',
  import_via_flanks_title: 'Ligação automática',
  import_via_pdf_subtitle:
    'Importe a sua transação através dos ficheiros de liquidação de títulos do seu corretor.',
  import_via_plaid_create_error:
    'Ocorreu um erro ao carregar o formulário. Certifique-se de que ainda não tem uma ligação a esta instituição. Por favor, tente novamente.',
  import_via_plaid_subtitle:
    'Sincronize automaticamente o saldo e/ou as transacções (consoante a disponibilidade do corretor).',
  import_via_plaid_title: 'Ligação automática',
  imported: 'Importado',
  importing_portfolio: 'A importar a sua carteira',
  importing_portfolio_description: 'Isto pode demorar alguns minutos.',
  importing_portfolio_description_success: 'Fantástico! A sua carteira foi importada.',
  in: 'em',
  isin: 'ISIN',
  language: 'Língua',
  language_type: 'Língua da aplicação',
  loading: 'A carregar...',
  manual_portfolio: 'Carteira manual',
  manual_transaction: 'Importação manual',
  manual_transaction_subtitle: 'Importe a sua transação à mão com o nosso formulário rápido.',
  manual_transaction_web: 'Adicionar transacções manualmente',
  manually_transactions: 'Transacções manuais',
  manually_transactions_bank: 'Adicionar transacções manualmente',
  manually_transactions_explanation: 'Introduza as suas transacções uma a uma.',
  most_searched_banks: 'Bancos mais procurados',
  multi_accounts_approve: 'Entendido',
  multi_accounts_description_mobile:
    'Se gosta da nossa aplicação, ficaríamos muito contentes se nos avaliasse {preposition} {trustpilot} {app_store} e {share} a aplicação com os seus amigos.',
  multi_accounts_title: 'As suas contas estão ligadas',
  name: 'Nome',
  new_connection: 'Nova ligação',
  no_connections: 'Ainda não tem ligações',
  no_option: 'Não',
  no_portfolio: 'Ainda não tem uma carteira',
  no_portfolio_cta: 'Adicionar a sua primeira carteira',
  not_supported_country: 'Esta opção ainda não está disponível no seu país.',
  note_api_restrictions: 'Antes de ligar',
  note_api_restrictions_explanation_binance:
    'A korvane importa da Binance o histórico completo das suas transacções de compra, venda, envio, receção e staking. Os cofres não são importados. Ao importar as suas criptomoedas, a korvane não inclui o dinheiro em conta. Para mais informações, recomendamos a leitura do nosso artigo de ajuda <bold>aqui</bold>. O korvane pretende dar-lhe uma imagem completa da sua carteira, mas, devido às limitações acima referidas, é possível que esta não corresponda exatamente ao seu estado na Binance.',
  note_api_restrictions_explanation_coinbase:
    'A korvane importa da Coinbase o histórico completo das suas transacções de compra, venda, envio, receção e staking. Os cofres não são importados. Ao importar as suas criptomoedas, a korvane não inclui o dinheiro em conta. Para mais informações, recomendamos a leitura do nosso artigo de ajuda <bold>aqui</bold>. O korvane pretende dar-lhe uma imagem completa da sua carteira, mas, devido às limitações acima referidas, é possível que esta não corresponda exatamente ao seu estado na Coinbase.',
  openbanking: 'Banco aberto',
  openbanking_connection_bank: 'Ligar o seu banco',
  openbanking_connection_disabled:
    '{{ bank }} atualmente não oferece uma interface para ligar a conta de depósito.',
  openbanking_connection_explanation:
    'Ligue a sua conta bancária para manter a sua carteira automaticamente atualizada.',
  openbanking_explanation:
    'Com a nossa tecnologia de open banking, pode ligar a sua carteira à nossa aplicação em poucos instantes. Para mais informações, por exemplo, sobre a proteção de dados, consulte este <bold>artigo</bold>.',
  openbanking_select_date: 'Selecionar data',
  openbanking_select_transaction_date: 'Selecionar data da transação',
  openbanking_selected_date: 'Data selecionada',
  option_question1: 'Já tem uma carteira?',
  option_question2: 'Gostaria de a ligar agora?',
  other_bank: 'Outro banco',
  other_options: 'Outras opções',
  pdf_explanation:
    'Com a importação de PDF, pode importar a sua carteira diretamente para a nossa aplicação. Também suportamos ficheiros CSV do Portfolio Performance. Para mais informações, por exemplo, sobre os corretores suportados e como exportar do seu corretor os ficheiros necessários, consulte este <bold>artigo</bold>.',
  pdf_import: 'Importação de PDF',
  pdf_import_bank: 'Importar do seu banco através de PDF',
  pdf_import_disabled: '{{bank}} ainda não pode ser integrado através da importação de PDF',
  pdf_import_explanation: 'Carregue os PDFs do seu corretor para importar as suas transacções.',
  pdf_via_import: 'Importar através de PDF',
  pin_info:
    'Guarde o seu PIN para sincronizar automaticamente as transacções futuras. Pode eliminar a ligação em qualquer altura.',
  pin_warning: 'Se não guardar o seu pin, não podemos atualizar a sua carteira automaticamente.',
  play_store: 'Play Store',
  please: 'Por favor',
  portfolio_loading: 'A carregar a sua carteira',
  portfolio_owner: 'Titular da carteira',
  portfolio_performance: 'Desempenho da carteira',
  portfolio_performance_import_explanation:
    'Carregue o ficheiro CSV que exportou do Portfolio Performance.',
  position: 'Posição',
  processing_description:
    'Estamos a processar os seus dados. A sua carteira aparecerá aqui em breve.',
  public_address: 'Endereço público',
  public_address_subtitle:
    'Precisará do endereço público (chave pública) da carteira que pretende sincronizar.',
  recommended: 'Recomendado',
  redirect_here: 'clique aqui.',
  redirect_text: 'Se não for redirecionado automaticamente,',
  relative_return: 'Retorno relativo',
  relative_return_small: 'Rel. Retorno',
  remove_connection: 'Eliminar ligação',
  remove_connection_and_portfolio: 'Eliminar ligação e carteira',
  remove_connection_header: 'Eliminar a ligação a {{broker}}?',
  remove_connection_prompt: 'Pretende eliminar também a carteira?',
  safety_disclaimer_ALL_updates_period: 'As transacções futuras serão sincronizadas a pedido.',
  safety_disclaimer_DAY_updates_period:
    'As transacções futuras serão sincronizadas automaticamente até {{count}} vezes por dia.',
  safety_disclaimer_MONTH_updates_period:
    'As transacções futuras serão sincronizadas automaticamente até {{count}} vezes por mês.',
  safety_disclaimer_NO_DATA_updates_period:
    'As futuras actualizações podem ser iniciadas manualmente assim que a ligação estiver estabelecida.',
  safety_disclaimer_OB_connect_description:
    'Acesso ao saldo da conta. As transacções anteriores <bold>não</bold> são importadas; pode ajustar manualmente o histórico de transacções após a importação.',
  safety_disclaimer_OB_connect_header: 'Informações acessíveis',
  safety_disclaimer_WITHOUT_balance_access_and_ALL_transactions_history:
    'Sem acesso ao saldo da conta corrente, mas com acesso ao histórico completo de transacções.',
  safety_disclaimer_WITHOUT_balance_access_and_DAY_transactions_history:
    'Sem acesso ao saldo da conta corrente, mas com acesso ao histórico de transacções dos últimos {{count}} dias.',
  safety_disclaimer_WITHOUT_balance_access_and_MONTH_transactions_history:
    'Sem acesso ao saldo da conta corrente, mas com acesso ao histórico de transacções dos últimos {{count}} meses.',
  safety_disclaimer_WITHOUT_balance_access_and_NO_DATA_transactions_history:
    'Sem acesso ao saldo da conta corrente. As transacções anteriores não são importadas. Pode ajustar manualmente o seu histórico de transacções após a importação.',
  safety_disclaimer_WITHOUT_balance_access_and_ONE_DAY_transactions_history:
    'Sem acesso ao saldo da conta corrente, mas com acesso ao histórico de transacções do último dia.',
  safety_disclaimer_WITHOUT_balance_access_and_ONE_MONTH_transactions_history:
    'Sem acesso ao saldo da conta corrente, mas com acesso ao histórico de transacções do último mês.',
  safety_disclaimer_WITH_balance_access_and_ALL_transactions_history:
    'Acesso ao saldo da conta corrente e ao histórico completo de transacções.',
  safety_disclaimer_WITH_balance_access_and_DAY_transactions_history:
    'Acesso ao saldo da conta corrente e ao histórico de transacções dos últimos {{count}} dias.',
  safety_disclaimer_WITH_balance_access_and_MONTH_transactions_history:
    'Acesso ao saldo da conta corrente e ao histórico de transacções dos últimos {{count}} meses.',
  safety_disclaimer_WITH_balance_access_and_NO_DATA_transactions_history:
    'Acesso ao saldo da conta corrente. As transacções anteriores não são importadas. Pode ajustar manualmente o seu histórico de transacções após a importação.',
  safety_disclaimer_WITH_balance_access_and_ONE_DAY_transactions_history:
    'Acesso ao saldo da conta corrente e ao histórico de transacções do último dia.',
  safety_disclaimer_WITH_balance_access_and_ONE_MONTH_transactions_history:
    'Acesso ao saldo da conta corrente e ao histórico de transacções do último mês.',
  safety_disclaimer_connect_description: 'Acesso ao saldo da conta e às transacções.',
  safety_disclaimer_connect_header: 'Informações acessíveis',
  safety_disclaimer_no_access_description:
    'Acesso só de leitura à sua conta. Pode remover a ligação em qualquer altura.',
  safety_disclaimer_no_access_header: 'Sem acesso ao seu dinheiro',
  safety_disclaimer_real_time_description:
    'As transacções futuras serão sincronizadas automaticamente até 4 vezes por dia.',
  safety_disclaimer_real_time_header: 'Futuras actualizações',
  safety_disclaimer_wallet_connect_description: 'Acesso ao saldo e às transacções da sua carteira.',
  safety_disclaimer_wallet_connect_header: 'Informações acessíveis',
  search: 'Pesquisar',
  search_bank: 'Procurar o seu banco',
  search_bank_description:
    'Procure o banco que pretende associar à sua conta korvane. Para permitir a atualização contínua, tem de guardar o seu PIN. Pode saber mais {here}.',
  search_placeholder: 'Procurar um corretor, uma carteira ou uma bolsa',
  security: 'Título',
  select_bank_info: 'Qual é o seu banco?',
  server: 'Servidor',
  settings_header: 'Definições',
  skip: 'Ignorar',
  submit_connection: 'Ligar carteira',
  supported_banks: 'Bancos suportados',
  sync_update: 'Atualizar agora',
  syncing_description: 'Estamos a recolher os seus dados a partir de {{name}}...',
  syncing_flanks_description:
    'Estamos a recolher os seus dados a partir de {{name}}. Este processo pode demorar alguns minutos. O seu painel de controlo aparecerá aqui quando a sincronização estiver concluída.',
  syncing_flanks_title: 'A sincronizar a sua carteira',
  syncing_title: 'A sincronizar a sua carteira',
  title: 'Importar a sua carteira',
  total: 'Total',
  total_value: 'Valor total',
  trade_republic_banner_info_create:
    'Certifique-se de que introduz o número de telefone com o indicativo do país em vez do "0" inicial (por exemplo, <bold>+491781234567</bold>).',
  trade_republic_banner_info_manual_update:
    'Atualize a sua ligação para receber novas transacções.',
  trade_republic_banner_info_reattach:
    'Não recebemos actualizações automáticas da Trade Republic. Pode importar novas transacções autenticando-se novamente.',
  trade_republic_banner_info_renew: 'Atualize a sua ligação para receber novas transacções.',
  transactions_explanation:
    'Com a nossa lista de transacções, pode introduzir manualmente todas as suas transacções na aplicação. Depois de introduzidas, a sua carteira é tratada como se a tivesse ligado. Se precisar de ajuda ou de mais informações, leia este <bold>artigo</bold>.',
  trustpilot: 'Trustpilot',
  unit: 'Unidade',
  units: 'Unidades',
  units_short: 'Unidades',
  updating_description: 'Estamos a atualizar a sua carteira. Isto pode demorar alguns minutos.',
  via_api: 'Via API',
  wallet_address: 'Endereço da carteira',
  wallet_instruction_overview:
    'Introduza o endereço público da sua carteira ou leia o respetivo código QR. A maioria das carteiras mostra ambos em "Receber".',
  wallets_validation_address:
    'Não conseguimos verificar a validade deste endereço. Verifique o valor que introduziu e tente novamente. Também pode importar transacções <bold>manualmente</bold>.',
  wallets_validation_type:
    '<strong>Espera aí! Tem a certeza de que este endereço pertence à blockchain que selecionou?</strong> O nosso sistema não conseguiu associar o endereço à blockchain. Verifique ambos os valores antes de ligar a sua carteira.',
  warning_ing: 'O ING pode pedir-lhe que confirme o início de sessão na aplicação do banco.',
  webform_already_used: 'Ocorreu um erro ao carregar o formulário. Por favor, tente novamente.',
  webform_loading_failed: 'Não foi possível carregar o formulário. Por favor, tente novamente.',
  webform_not_found: 'Ocorreu um erro ao carregar o formulário. Por favor, tente novamente.',
  welcome: 'Bem-vindo!',
  welcome_back: 'Bem-vindo de volta!',
  yes_option: 'Sim',
  your_bank: 'O seu banco',
};
