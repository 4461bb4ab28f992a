export const featureOnboarding = {
  lets_go: 'Vamos lá!',
  next: 'Seguinte',
  portfolio_description_0:
    'Deixe-nos dar-lhe um guia rápido sobre como tirar o máximo partido da sua experiência korvane.',
  portfolio_description_1:
    'Importe todas as suas carteiras e o korvane criará uma visão geral agregada de todos os seus investimentos.',
  portfolio_description_2:
    'Clique no botão azul para adicionar um ativo a uma carteira existente ou para criar uma nova.',
  portfolio_description_3:
    'Prima "Mostrar mais" nos componentes para obter informações e análises avançadas.',
  portfolio_description_4:
    'Edite ou elimine transacções deslizando para a esquerda ou tocando nelas na lista de transacções.',
  portfolio_title_0: 'Viva! Criou o seu primeiro Portfolio!',
  portfolio_title_1: 'Contas agregadas',
  portfolio_title_2: 'Adicionar qualquer ativo',
  portfolio_title_3: 'Percepções de especialistas',
  portfolio_title_4: 'Editar transacções',
  post_creation_description_0: 'Partilhe qualquer troca e aprenda em conjunto com a comunidade.',
  post_creation_description_1:
    'Obtenha a opinião de investidores experientes ou inspire outras pessoas com a sua carteira.',
  post_creation_description_2:
    'Adicione uma hashtag ou ligue a sua publicação a um ativo específico através de uma menção ($).',
  post_creation_title_0: 'Adicionar uma troca ao seu anúncio',
  post_creation_title_1: 'Partilhar a sua carteira',
  post_creation_title_2: 'Aumentar o alcance da sua publicação',
  start: 'Início',
};
