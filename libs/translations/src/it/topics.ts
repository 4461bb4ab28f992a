export const topics = {
  commodities: 'Materie prime',
  crypto: 'Crypto',
  dividends: 'Dividendi',
  earnings: 'Utili',
  financial_literacy: 'Cultura\nfinanziaria',
  knowledge: 'Scambio di\nsonoscenza',
  net_worth_tracking: 'Monitoraggio del\npatrimonio',
  news: 'Notizie',
  nfts: 'NFT',
  portfolio_analysis: 'Portafoglio\nanalisi',
  technology: 'Tecnologia',
  value_investing: 'Value\ninvesting',
};
