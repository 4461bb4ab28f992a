export const notFound = {
  general: 'Oups...\nDésolé, un problème est survenu.\nVeuillez réessayer.',
  message: 'Ce contenu peut avoir été renommé ou supprimé.',
  profile: '@{{username}} peut avoir été renommé ou supprimé.',
  timeseries: "Désolé, nous n'avons pas pu charger les données pour cette période.",
  title: "Oups...\nCeci {{type}}\nn'est pas disponible",
  watchlist:
    "Malheureusement, nous n'avons pas été en mesure de charger cette liste de surveillance pour le moment. Veuillez vous assurer que vous recherchez une liste de surveillance existante.",
};
