export const topics = {
  commodities: 'Produtos de base',
  crypto: 'Criptografia',
  dividends: 'Dividendos',
  earnings: 'Ganhos',
  financial_literacy: 'Literacia\nliteracia financeira',
  knowledge: 'Conhecimentos\nintercâmbio',
  net_worth_tracking: 'Património líquido\nrastreio',
  news: 'Notícias',
  nfts: 'NFTs',
  portfolio_analysis: 'Portfólio\nanálise',
  technology: 'Tecnologia',
  value_investing: 'Valor\ninvestimento',
};
