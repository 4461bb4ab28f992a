/*
 * Supplies the French-language posts of the seed data as one literal array, with no logic of its
 * own. Each entry carries its post text and, where there is any, the whole conversation under it:
 * comments nest inside the post, and replies nest inside the comment they answer. The index module
 * spreads this array after the English and German ones and before the Italian one, so array order
 * here becomes order in the combined list. That spread copies references, not posts, so changing
 * an entry through either array shows in both. The type import is erased at compile time and adds
 * no runtime dependency.
 */
import type { WrittenPost } from './text.ts';

/**
 * Texts depend on each other, so edit them together. A comment quotes the three-year post word for
 * word, and the 899 years in a reply is the post's 900 minus one. Figures must still add up: 380 €
 * lost with 290 € in fees leaves 90 € for the trades themselves, and the portfolio shares are 60 +
 * 25 + 15 = 100. Poll entries are bare ISINs, while running text wraps them in braces; comments
 * under the poll name two of its three options, so removing either would leave a comment about a
 * choice that isn't offered.
 */
export const fr: WrittenPost[] = [
  {
    kind: 'OPINION',
    language: 'fr',
    text: "Premier dividende de ma vie : 4,12 €. J'ai regardé la notification pendant dix bonnes minutes. À ce rythme, la retraite, c'est dans 900 ans, mais quelle journée ! #dividends",
    translations: {
      en: "First dividend of my life: €4.12. I looked at the notification for a good ten minutes. At this rate I'll retire in 900 years, but what a day! #dividends",
      de: 'Die erste Dividende meines Lebens: 4,12 €. Ich habe die Nachricht gut zehn Minuten lang angeschaut. In dem Tempo gehe ich in 900 Jahren in Rente, aber was für ein Tag! #dividends',
    },
    pictures: ['coins'],
    comments: [
      { language: 'fr', text: "Encadre-la. La mienne était de 1,80 € et je m'en souviens encore." },
      {
        language: 'de',
        text: 'Glückwunsch! Der erste Kaffee, den du nicht selbst verdient hast.',
        translations: { fr: "Bravo ! Le premier café que tu n'as pas gagné toi-même." },
      },
      {
        language: 'fr',
        text: 'Réinvestis, et on en reparle dans 899 ans.',
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'fr',
    text: "PEA ouvert il y a quatre ans et demi, et ma cuisine rend l'âme maintenant. Vous attendriez six mois en mangeant des salades, ou vous prendriez un petit crédit ? #pea",
    translations: {
      en: "My tax-sheltered account has to stay untouched for five years. I'm at four and a half, and the kitchen is giving up now. Would you eat salad for six months, or take out a small loan? #pea",
    },
    comments: [
      {
        language: 'fr',
        text: "Un retrait avant cinq ans, en principe, c'est la clôture. Je ferais chauffer les salades.",
      },
      {
        language: 'fr',
        text: 'On a tenu huit mois avec une plaque de camping et un évier dans le garage. Excellent souvenir, ne le faites jamais.',
        replies: [
          { language: 'fr', text: "L'abnégation fiscale à la française. Respect pour la plaque." },
        ],
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: "Ma banque a téléphoné pour me proposer un placement « sans risque et très dynamique ». J'ai demandé lequel des deux. On doit me rappeler. #fees",
    translations: {
      de: 'Meine Bank hat angerufen und mir eine Anlage angeboten, „ohne Risiko und sehr dynamisch“. Ich habe gefragt, welches von beidem. Man will mich zurückrufen. #fees',
      en: "My bank called to offer me an investment that's “risk-free and very dynamic”. I asked which of the two. They're going to call me back. #fees",
      it: 'Mi ha chiamato la banca per propormi un investimento «senza rischi e molto dinamico». Ho chiesto quale dei due. Mi richiameranno. #fees',
    },
    comments: [
      {
        language: 'fr',
        text: "Le mien ne rappelle plus depuis que j'ai prononcé le mot « frais ».",
      },
      { language: 'it', text: 'Dinamico è il conto di chi lo vende.' },
    ],
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'fr',
    text: "Luxe français : si vous ne deviez en garder qu'une pour quinze ans ? J'ai les moyens d'acheter l'action, pas le sac. #bourse",
    poll: ['FR0000121014', 'FR0000052292', 'FR0000120321'],
    pictures: ['city'],
    comments: [
      {
        language: 'fr',
        text: '{FR0000120321}. Les gens renoncent au sac avant de renoncer au shampoing.',
      },
      {
        language: 'fr',
        text: "{FR0000052292}, mais j'attends depuis des années un prix qui me plaise. J'attends toujours.",
        replies: [{ language: 'fr', text: "Comme pour le sac, en somme : liste d'attente." }],
      },
      {
        language: 'en',
        text: 'If even the share has a waiting list in your head, that tells you something about the brand.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: `**Ce que m'ont appris trois ans de bourse**

J'ai commencé avec 2 000 €, un forum et beaucoup de certitudes. J'achetais le lundi, je revendais le jeudi, et le vendredi j'expliquais à mes collègues comment marche l'économie mondiale.

Au bout d'un an, j'avais passé 140 ordres et perdu 380 €, dont 290 de frais. Autrement dit, mes idées n'étaient pas si mauvaises. C'est d'en avoir autant qui coûtait cher.

Depuis, je fais un virement par mois et j'ai repris la guitare. Le portefeuille va mieux. La guitare, ça dépend à qui vous demandez. #mistakes #fees`,
    translations: {
      en: `**What three years of investing have taught me**

I started with €2,000, a forum and a great many certainties. I bought on Mondays, sold on Thursdays, and on Fridays I explained to my colleagues how the world economy works.

After a year I had placed 140 orders and lost €380, of which 290 were fees. In other words, my ideas weren't that bad. Having so many of them was what cost me.

Since then I've been making one transfer a month, and I've taken up the guitar again. The portfolio is doing better. As for the guitar, it depends on whom you ask. #mistakes #fees`,
    },
    pictures: ['desk', 'candles'],
    comments: [
      {
        language: 'fr',
        text: "« C'est d'en avoir autant qui coûtait cher » : je le note sur un post-it.",
      },
      {
        language: 'fr',
        text: "140 ordres ! J'en suis à 6 cette année et j'ai déjà l'impression d'être à Wall Street.",
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'fr',
    text: 'Vous faites comment pour ne pas regarder les cours au travail ? Je demande pour une amie, qui est en réunion en ce moment même.',
    comments: [
      {
        language: 'fr',
        text: "J'ai désactivé toutes les alertes sauf une : « versement effectué ». C'est la seule bonne nouvelle garantie.",
      },
      {
        language: 'de',
        text: 'Liebe Grüße an die Freundin. Der DAX macht nichts, sie kann zuhören.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: "Diversifier, c'est accepter d'avoir toujours quelque chose à regretter. #etf",
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: "Mon livret rapporte moins que l'inflation, mon portefeuille fait le yoyo, et mes tomates ont donné 14 kilos. Cette année, c'est clair, je surpondère le jardin.",
    pictures: ['landscape'],
    translations: {
      it: "Il libretto rende meno dell'inflazione, il portafoglio fa su e giù, e i pomodori hanno dato 14 chili. Quest'anno è deciso: sovrappeso sull'orto.",
    },
    comments: [
      {
        language: 'fr',
        text: 'Attention à la concentration : un coup de mildiou et tout le portefeuille y passe.',
      },
      { language: 'it', text: 'E le zucchine? Quelle sono a leva, raddoppiano ogni notte.' },
    ],
  },
  {
    kind: 'PORTFOLIO_FEEDBACK',
    language: 'fr',
    text: `29 ans, en location, 250 € par mois. Voilà ce que j'ai après deux ans :

- 60 % {IE00BK5BQT80}
- 25 % {LU0322250985}
- 15 % {FR0000120271}, un cadeau de mon grand-père

Je sais que ça fait beaucoup de France. Mais vendre le cadeau de papy, je ne peux pas. Vous feriez quoi ? #bourse`,
    comments: [
      {
        language: 'fr',
        text: 'Garde le cadeau et laisse-le fondre : si tout le reste va sur le fonds monde, dans cinq ans il pèsera deux fois moins sans que tu aies rien vendu.',
      },
      {
        language: 'fr',
        text: "Note quand même que l'action de papy est aussi dans ton fonds CAC 40. Il est partout, papy.",
        replies: [{ language: 'fr', text: "C'est le propre des papys." }],
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: "J'ai vendu au plus bas, racheté au plus haut, et payé des frais les deux fois. Si quelqu'un cherche un indicateur fiable, je suis disponible. #mistakes",
    translations: {
      en: "I sold at the bottom, bought back at the top, and paid fees both times. If anybody is looking for a reliable indicator, I'm available. #mistakes",
      de: 'Ich habe ganz unten verkauft, ganz oben zurückgekauft und beide Male Gebühren bezahlt. Falls jemand einen verlässlichen Indikator sucht: Ich hätte Zeit. #mistakes',
    },
    comments: [{ language: 'fr', text: "Tu peux prévenir la veille ? Je paie l'abonnement." }],
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: 'Une vidéo toute simple sur les intérêts composés, avec des grains de riz. Mes enfants ont compris. Moi aussi, enfin. https://www.youtube.com/watch?v=korvane0002 #longterm',
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'fr',
    text: "Un peu de crypto dans un portefeuille de père ou de mère de famille : 0 %, 2 %, 5 % ? Et surtout, comment l'avez-vous annoncé à la maison ? #crypto",
    comments: [
      {
        language: 'fr',
        text: "2 %, annoncés entre le fromage et le dessert. On m'a demandé si c'était légal, puis on est passé à la tarte.",
      },
      {
        language: 'fr',
        text: "0 %. J'ai déjà des adolescents, la volatilité, je connais.",
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: "Rééquilibrage annuel fait. Douze minutes, deux ordres, zéro émotion. Bon, une petite émotion quand j'ai vendu une partie de {US67066G1040}. #rebalancing",
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: "Merci à @sofia.marino pour le conseil de lecture ! J'en suis au chapitre sur les frais, et je viens de relire mon contrat d'assurance vie. J'ai dû m'asseoir. #books #fees",
  },
  {
    kind: 'OPINION',
    language: 'fr',
    text: "La patience est gratuite, et c'est sans doute pour ça que personne ne nous en vend. #patience",
    translations: {
      en: 'Patience is free, which is probably why nobody tries to sell us any. #patience',
    },
  },
];
