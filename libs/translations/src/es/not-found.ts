export const notFound = {
  general: 'Ups...\nLo siento, algo ha ido mal.\nPor favor, inténtelo de nuevo.',
  message: 'Este contenido puede haber sido renombrado o borrado.',
  profile: '@{{username}} El perfil puede haber sido renombrado o borrado.',
  timeseries: 'Lo sentimos, no hemos podido cargar datos para este periodo.',
  title: 'Ups...\nEste {{type}}\nno está disponible',
  watchlist:
    'Lamentablemente, no hemos podido cargar esta lista de vigilancia en este momento. Asegúrese de que está buscando una lista de vigilancia existente.',
};
