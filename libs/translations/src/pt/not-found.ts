export const notFound = {
  general: 'Ops...\nDesculpe, algo correu mal.\nPor favor, tente novamente.',
  message: 'Este conteúdo pode ter sido renomeado ou eliminado.',
  profile: '@{{username}} O perfil pode ter sido renomeado ou eliminado.',
  timeseries: 'Lamentamos, mas não foi possível carregar os dados relativos a este período.',
  title: 'Ops...\nIsto {{type}}\nnão está disponível',
  watchlist:
    'Infelizmente, não foi possível carregar esta lista de observação de momento. Certifique-se de que está a procurar uma lista de observação existente.',
};
