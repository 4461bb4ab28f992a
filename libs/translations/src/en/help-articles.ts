import { HELP_CENTRE_URL } from '../addresses';

const article = (id: string) => `${HELP_CENTRE_URL}/articles/${id}`;

/** The addresses of help articles, which are the same in every language. */
export const helpArticles = {
  automatically_generated_transactions: article('1'),
  how_investment_return_calculated: article('2'),
  how_to_add_alternative_assets: article('3'),
  how_to_add_openbanking_to_existing_portfolio: article('4'),
  how_to_import_portfolio_performance: article('5'),
  how_to_import_portfolio_via_binance: article('6'),
  how_to_import_portfolio_via_coinbase: article('7'),
  how_to_import_portfolio_via_csv: article('8'),
  how_to_import_portfolio_via_manual_transaction: article('9'),
  how_to_import_portfolio_via_openbanking: article('10'),
  how_to_import_portfolio_via_pdf: article('11'),
  how_to_import_portfolio_via_wallets: article('12'),
  profile_privacy_settings: article('13-privacy'),
};
