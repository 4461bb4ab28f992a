export const topics = {
  commodities: 'Rohstoffe',
  crypto: 'Krypto',
  dividends: 'Dividenden',
  earnings: 'Earnings',
  financial_literacy: 'Finanzmarkt\nwissen',
  knowledge: 'Wissens\naustausch',
  net_worth_tracking: 'Vermögen\ntracken',
  news: 'Nachrichten',
  nfts: 'NFTs',
  portfolio_analysis: 'Portfolio\nanalyse',
  technology: 'Technologie',
  value_investing: 'Value\nInvesting',
};
