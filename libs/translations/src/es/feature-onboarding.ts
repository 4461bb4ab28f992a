export const featureOnboarding = {
  lets_go: '¡Vamos!',
  next: 'Siguiente',
  portfolio_description_0:
    'Permítanos darle una guía rápida sobre cómo aprovechar al máximo su experiencia en Korvane.',
  portfolio_description_1:
    'Importe todas sus carteras y korvane creará una visión agregada de todas sus inversiones.',
  portfolio_description_2:
    'Pulse el botón azul para añadir un activo a una cartera existente o para crear una nueva.',
  portfolio_description_3:
    'Pulse mostrar más en cada componente para obtener información y análisis avanzados.',
  portfolio_description_4:
    'Edite o elimine transacciones deslizándolas hacia la izquierda o tocándolas en la lista.',
  portfolio_title_0: '¡Viva! ¡Has creado tu primera cartera!',
  portfolio_title_1: 'Cuentas agregadas',
  portfolio_title_2: 'Añadir cualquier activo',
  portfolio_title_3: 'Opiniones de expertos',
  portfolio_title_4: 'Editar transacciones',
  post_creation_description_0: 'Comparte cualquier oficio y aprende junto a la comunidad.',
  post_creation_description_1:
    'Reciba opiniones de inversores con experiencia o inspire a otros con su cartera.',
  post_creation_description_2:
    'Añade un hashtag o enlaza tu post a un activo específico mediante una mención ($).',
  post_creation_title_0: 'Añade una operación a tu mensaje',
  post_creation_title_1: 'Comparta su cartera',
  post_creation_title_2: 'Aumente el alcance de su publicación',
  start: 'Inicio',
};
