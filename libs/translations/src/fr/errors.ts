export const errors = {
  offline: 'Pas de connexion Internet',
  offline_description: "Vous devez être connecté à Internet pour utiliser l'application korvane",
  online: 'Connexion rétablie',
  social_login: "Une erreur s'est produite lors de la connexion. Veuillez réessayer.",
  storage_failed:
    "Korvane ne peut rien enregistrer sur cet appareil. Sa mémoire est peut-être pleine. Si vous fermez ou rechargez l'application, des brouillons et des réglages peuvent être perdus, et vous devrez peut-être vous reconnecter.",
};
