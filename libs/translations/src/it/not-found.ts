export const notFound = {
  general: 'Ops...\nSpiacente, qualcosa è andato storto.\nSi prega di riprovare.',
  message: 'Questo contenuto potrebbe essere stato rinominato o cancellato.',
  profile: '@{{username}} Il profilo potrebbe essere stato rinominato o cancellato.',
  timeseries: 'Siamo spiacenti, non siamo riusciti a caricare i dati per questo periodo.',
  title: 'Ops...\nQuesto {{type}}\nnon è disponibile',
  watchlist:
    'Purtroppo non siamo riusciti a caricare questa watchlist al momento. Assicuratevi di cercare una Watchlist esistente.',
};
