export const errors = {
  offline: 'Pas de connexion Internet',
  offline_description: "Vous devez être connecté à Internet pour utiliser l'application korvane",
  online: 'Connexion rétablie',
  social_login: "Une erreur s'est produite lors de la connexion. Veuillez réessayer.",
};
