export const explanatory = {
  all_investments_description:
    'Las decisiones financieras inteligentes empiezan con una visión segura de su patrimonio.',
  all_investments_headline: 'Todas sus inversiones en un solo lugar',
  better_together_description:
    'Únase a otros inversores en su camino hacia la libertad financiera.',
  better_together_headline: 'Invertir es mejor en compañía',
  more_insights_description:
    'Conozca su cartera a fondo. De los dividendos a la asignación de activos: todo está cubierto.',
  more_insights_headline: 'Más información',
  push_notifications_description:
    'Mantente al día con la comunidad y haz un seguimiento de tu cartera.',
  push_notifications_headline: 'Permitir notificaciones push',
  stay_ahead_description: 'Controle su cartera y sus dividendos e involúcrese en la comunidad.',
  stay_ahead_headline: 'Adelántese a\nla curva',
};
