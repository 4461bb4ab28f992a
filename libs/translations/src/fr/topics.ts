export const topics = {
  commodities: 'Matières premières',
  crypto: 'Crypto',
  dividends: 'Dividendes',
  earnings: 'Earnings',
  financial_literacy: 'Education\nfinancière',
  knowledge: 'Échange de connaissances\n',
  net_worth_tracking: 'Suivi de patrimoine\n',
  news: 'Actualités',
  nfts: 'NFT',
  portfolio_analysis: 'Analyse du portefeuille\nanalyse',
  technology: 'Technologie',
  value_investing: 'Value investing',
};
