export const explanatory = {
  all_investments_description:
    'As decisões financeiras inteligentes começam com uma visão geral segura dos seus activos.',
  all_investments_headline: 'Todos os seus investimentos num único local',
  better_together_description:
    'Junte-se a outros investidores no caminho para a liberdade financeira.',
  better_together_headline: 'Investir é melhor em conjunto',
  more_insights_description:
    'Obtenha informações aprofundadas sobre a sua carteira. Desde os dividendos à afetação de activos - tudo está coberto.',
  more_insights_headline: 'Mais informações',
  push_notifications_description:
    'Mantenha-se atualizado com a comunidade e acompanhe a sua carteira.',
  push_notifications_headline: 'Permitir notificações push',
  stay_ahead_description:
    'Acompanhe a sua carteira e os seus dividendos e envolva-se na comunidade.',
  stay_ahead_headline: 'Mantenha-se à frente da\na curva',
};
