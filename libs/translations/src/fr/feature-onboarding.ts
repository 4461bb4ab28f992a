export const featureOnboarding = {
  lets_go: "C'est parti !",
  next: 'Suivant',
  portfolio_description_0:
    'Permettez-nous de vous donner un guide rapide sur la façon de tirer le meilleur parti de votre expérience korvane.',
  portfolio_description_1:
    "Importez tous vos portefeuilles et korvane créera une vue d'ensemble de tous vos investissements.",
  portfolio_description_2:
    'Cliquez sur le bouton bleu pour ajouter un actif à un portefeuille existant ou pour en créer un nouveau.',
  portfolio_description_3:
    'Cliquez sur Afficher plus sur les composants pour obtenir des informations et des analyses avancées.',
  portfolio_description_4:
    'Modifiez ou supprimez une transaction en la glissant vers la gauche ou en tapant dessus dans la liste des transactions.',
  portfolio_title_0: 'Bravo ! Vous avez créé votre premier Portfolio !',
  portfolio_title_1: 'Comptes agrégés',
  portfolio_title_2: 'Ajouter un actif',
  portfolio_title_3: "Points de vue d'experts",
  portfolio_title_4: 'Modifier les transactions',
  post_creation_description_0: 'Partagez votre métier et apprenez avec la communauté.',
  post_creation_description_1:
    "Demandez l'avis d'investisseurs expérimentés ou inspirez les autres avec votre portefeuille.",
  post_creation_description_2:
    "Ajoutez un hashtag ou reliez votre message à un actif spécifique par le biais d'une mention ($).",
  post_creation_title_0: 'Ajoutez un échange à votre message',
  post_creation_title_1: 'Partagez votre portefeuille',
  post_creation_title_2: 'Augmenter la portée de votre message',
  start: 'Démarrage',
};
