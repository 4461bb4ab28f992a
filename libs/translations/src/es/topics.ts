export const topics = {
  commodities: 'Materias primas',
  crypto: 'Cripto',
  dividends: 'Dividendos',
  earnings: 'Beneficios',
  financial_literacy: 'Finanzas\nEducación financiera',
  knowledge: 'Conocimientos\nintercambio',
  net_worth_tracking: 'Patrimonio neto\nseguimiento de',
  news: 'Noticias',
  nfts: 'NFTs',
  portfolio_analysis: 'Cartera\nanálisis',
  technology: 'Tecnología',
  value_investing: 'Valor\ninversión',
};
