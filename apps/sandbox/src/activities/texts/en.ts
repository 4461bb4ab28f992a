/*
 * Supplies the English-language posts of the sandbox as plain data: one exported array of post
 * objects, with no functions and nothing computed. Each post carries its kind, its language and
 * its text, and may add translations, pictures, a poll and a thread of comments, whose entries may
 * hold replies one level deep. The posts are all written in English, but comments and replies also
 * come in German, French and Italian, so the language is stated on each entry instead of being
 * inherited. The import is type-only and vanishes at compile time, so loading this module pulls in
 * no other.
 */
import type { WrittenPost } from './text.ts';

/**
 * Translations are keyed by target language, omit the source language and may be partial, so a
 * reader needs the original text as fallback. Hashtags and braced identifiers such as {BTC} stay
 * identical in every translation; poll entries use the same identifiers without braces, and here
 * exactly the INVESTMENT_DECISION posts have a poll. Backtick texts keep their line breaks, so
 * indenting their continuation lines would change the post, and a dollar sign before a brace would
 * start an interpolation. Comments lean on figures in their post: 200 a month for thirty years
 * gives the 72,000 paid in, and 201,000 minus 166,000 the 35,000 lost.
 */
export const en: WrittenPost[] = [
  {
    kind: 'OPINION',
    language: 'en',
    text: "Today my portfolio passed its first 1,000 euros. It took twenty months at 50 a month, one cancelled gym membership and no talent whatsoever. I'm absurdly happy. #savingsplan",
    translations: {
      de: 'Heute hat mein Depot die ersten 1.000 Euro geknackt. Gebraucht hat es zwanzig Monate mit je 50 Euro, ein gekündigtes Fitnessstudio und keinerlei Talent. Ich freue mich wie verrückt. #savingsplan',
      fr: "Aujourd'hui, mon portefeuille a passé le cap des 1 000 euros. Il aura fallu vingt mois à 50 euros, un abonnement de salle de sport résilié et absolument aucun talent. Je suis aux anges. #savingsplan",
      it: 'Oggi il mio portafoglio ha superato i primi 1.000 euro. Ci sono voluti venti mesi da 50 euro, un abbonamento in palestra disdetto e nessun talento. Sono al settimo cielo. #savingsplan',
    },
    pictures: ['coins'],
    comments: [
      {
        language: 'en',
        text: 'The first thousand is the hardest one. After that the habit does the work.',
        replies: [
          {
            language: 'en',
            text: 'True, although my second thousand was also surprisingly hard. A washing machine was involved.',
          },
        ],
      },
      {
        language: 'de',
        text: 'Glückwunsch! Bei mir war es damals genauso, ich habe einen Screenshot gemacht und ihn meiner Mutter geschickt.',
        translations: {
          en: 'Congratulations! It was the same for me back then: I took a screenshot and sent it to my mother.',
        },
      },
      { language: 'it', text: 'Complimenti! La palestra ringrazia comunque 😄' },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: `**What was your most expensive mistake?**

I'll start. I sold everything after a drop of about 30%, because I wanted to “wait until things calm down”. They calmed down. I noticed five months later, at a higher price than the one I had sold at.

I don't know exactly what it cost me, because I have never dared to work it out. I keep the order confirmation in a drawer, and I read it whenever the news makes my finger itch. #mistakes #psychology`,
    pictures: ['candles'],
    comments: [
      {
        language: 'en',
        text: 'Bought a coin because its mascot was a very good dog. The dog was innocent.',
        replies: [
          { language: 'en', text: 'They always are.' },
          { language: 'de', text: 'Der Hund hält vermutlich bis heute.' },
        ],
      },
      {
        language: 'en',
        text: 'Typed the price into the field for the number of shares. The order went through before I had understood why it looked odd. Since then I read everything twice, aloud.',
      },
      {
        language: 'en',
        text: 'Not starting. Eight years in a savings account at 0.01% because I wanted to read one more book first.',
        replies: [
          {
            language: 'en',
            text: "This is the one that never shows up in any statement, and it's probably the biggest of them all.",
          },
        ],
      },
      {
        language: 'de',
        text: 'Hebelprodukt auf den DAX, „nur für ein paar Tage“. Es waren dann auch nur ein paar Tage.',
        translations: {
          en: 'A leveraged product on the DAX, “just for a few days”. And a few days was indeed all it lasted.',
        },
      },
      {
        language: 'en',
        text: "My employer's shares. Salary, bonus and savings all in one company. When it had a bad year, I had three bad years at once.",
      },
      {
        language: 'fr',
        text: "Un produit « garanti » conseillé par ma banque. Ce qui était garanti, c'étaient les frais.",
        translations: {
          en: 'A “guaranteed” product that my bank recommended. What was guaranteed were the fees.',
          de: 'Ein „garantiertes“ Produkt, das mir meine Bank empfohlen hat. Garantiert waren die Gebühren.',
        },
      },
      {
        language: 'en',
        text: 'Selling a winner after +40% because “nobody ever went broke taking profits”. Nobody ever mentions the price afterwards either.',
      },
      {
        language: 'it',
        text: "Ho comprato un titolo perché lo consigliava il cugino di un amico. Non avevo nemmeno capito cosa facesse l'azienda.",
      },
      {
        language: 'en',
        text: 'Checking my account during a wedding. Mine.',
        replies: [
          { language: 'en', text: 'We need to know whether the marriage outperformed.' },
          { language: 'en', text: 'Long-term holding, illiquid, pays in kind.' },
        ],
      },
      {
        language: 'en',
        text: 'Averaging down. I had a plan for buying more when it fell, and none for the case that it was falling for a reason.',
      },
      {
        language: 'en',
        text: 'I like the drawer. Mine is a note on the fridge: “You were wrong in March.”',
      },
      {
        language: 'en',
        text: 'Thanks to everybody here. This thread is worth more than the last three finance books I bought.',
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "Accumulating or distributing? I know the arithmetic, but I love the little notification when a dividend arrives. Is there anybody who switched from one to the other and didn't regret it? #etf #dividends",
    translations: {
      de: 'Thesaurierend oder ausschüttend? Ich kenne die Rechnung, aber ich liebe die kleine Nachricht, wenn eine Dividende kommt. Hat jemand von euch gewechselt und es nicht bereut? #etf #dividends',
    },
    comments: [
      {
        language: 'en',
        text: "Distributing, and the money goes straight back in. Costs me two minutes a quarter and keeps me interested. For me that's worth more than being optimal.",
      },
      {
        language: 'de',
        text: 'Ausschüttend, bis der Freibetrag voll ist, danach thesaurierend. Unromantisch, aber passt.',
        translations: {
          en: 'Distributing until the tax allowance is used up, accumulating after that. Unromantic, but it works for me.',
        },
        replies: [
          {
            language: 'en',
            text: 'Depends a lot on where you live, of course. Here it makes no difference.',
          },
        ],
      },
      {
        language: 'en',
        text: 'I switched to accumulating and I do miss the notification. I now get my excitement from the weather app.',
      },
    ],
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'en',
    text: "One fund for the next twenty years, and I'm not allowed to touch it. Developed countries only, or emerging markets as well? Tell me which one you would pick, and above all why. #etf #longterm",
    translations: {
      de: 'Ein Fonds für die nächsten zwanzig Jahre, und ich darf ihn nicht anfassen. Nur Industrieländer oder auch Schwellenländer? Sag mir, welchen du nehmen würdest, und vor allem, warum. #etf #longterm',
      fr: "Un seul fonds pour les vingt prochaines années, sans avoir le droit d'y toucher. Pays développés uniquement, ou émergents aussi ? Dites-moi lequel vous prendriez, et surtout pourquoi. #etf #longterm",
    },
    poll: ['IE00B4L5Y983', 'IE00BK5BQT80', 'IE00B6R52259'],
    comments: [
      {
        language: 'en',
        text: 'All countries. Not because I believe in any of them, but because then I never have to decide whether I do.',
      },
      {
        language: 'en',
        text: "Developed. I'd rather add the rest separately and choose its weight myself.",
        replies: [
          {
            language: 'en',
            text: "That's what I said six years ago. The separate fund is still on my list of things to buy.",
          },
        ],
      },
      {
        language: 'fr',
        text: "Celui que tu n'auras pas envie de vendre. Les différences sont minuscules.",
      },
      {
        language: 'en',
        text: 'The one your broker offers in a free savings plan. I wish I had a nobler reason.',
      },
      {
        language: 'de',
        text: '{IE00B6R52259}, seit neun Jahren. Ich musste gerade nachsehen, wie er heißt, und das ist das größte Lob, das ich vergeben kann.',
        translations: {
          en: "{IE00B6R52259}, for nine years. I had to look up its name just now, and that's the highest praise I can give.",
        },
      },
      {
        language: 'en',
        text: '@lea.fischer had a good comparison of these the other day. In the end they differed by less than my monthly coffee.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "My broker doesn't charge for buying shares. It charges for everything else, including, I suspect, breathing near the app. #fees",
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: `I finally worked out what my “cheap” broker costs me. I bought for 60 euros every other week and paid 4.90 each time. That's more than **8%** gone before the money was even invested.

What I changed:
- one purchase a month instead of two
- a savings plan, which costs nothing
- single shares only when I have at least 1,000 together

I had spent whole evenings comparing funds that differ by 0.02%. #fees #mistakes`,
    pictures: ['notebook'],
    translations: {
      de: `Ich habe endlich ausgerechnet, was mich mein „günstiger“ Broker kostet. Ich habe alle zwei Wochen für 60 Euro gekauft und jedes Mal 4,90 bezahlt. Das sind über **8 %**, die weg waren, bevor das Geld überhaupt angelegt war.

Was ich geändert habe:
- ein Kauf im Monat statt zwei
- ein Sparplan, der nichts kostet
- Einzelaktien erst, wenn mindestens 1.000 Euro zusammen sind

Ich hatte ganze Abende damit verbracht, Fonds zu vergleichen, die sich um 0,02 % unterscheiden. #fees #mistakes`,
    },
    comments: [
      {
        language: 'en',
        text: 'Comparing 0.02% all evening while losing 8% on every order is the most investor thing I have read this week.',
      },
      {
        language: 'en',
        text: 'Look at the spread too. Early in the morning and late in the evening it can cost more than the fee.',
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "How do you explain to a partner who keeps everything in a savings account why you own shares, without sounding like a salesman? My last attempt ended with “so it's gambling, but slower”.",
    comments: [
      {
        language: 'en',
        text: 'I showed mine the list of companies in the fund and let her find the ones in our kitchen. That took ten minutes and no chart.',
        replies: [
          { language: 'en', text: "I'm stealing this. Our fridge is basically an index." },
          { language: 'it', text: 'Idea bellissima, la provo stasera con mio marito.' },
        ],
      },
      {
        language: 'en',
        text: "Don't convince anybody. We have both: the savings account lets my partner sleep, and it's what lets me stay invested.",
      },
      {
        language: 'en',
        text: '“Gambling, but slower” is an excellent description of what I did in my first two years, to be fair.',
      },
      {
        language: 'de',
        text: 'Gar nicht. Ich habe gefragt, was passieren müsste, damit es sich gut anfühlt. Die Antwort war: „Dass du nicht dauernd aufs Handy schaust.“',
      },
      {
        language: 'en',
        text: 'Ask for a veto instead of approval. Mine has used it once, and she was right.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'A company I own reported a quarter that was bad in every line. I spent the evening reading why. What surprised me: the reasons I bought it for were all still there. So I did nothing, and it felt like a lot of work. #longterm',
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'en',
    text: 'I want one consumer company for the boring corner of my portfolio, something I can forget about. Which would you least mind holding through a bad decade? #dividends',
    poll: ['US1912161007', 'US7134481081', 'US7427181091', 'CH0038863350'],
    comments: [
      {
        language: 'en',
        text: '{US7427181091} for me. Nobody gives up washing their hair because of a recession.',
      },
      { language: 'de', text: 'Mein Mann und sein Bart sehen das anders.' },
      {
        language: 'en',
        text: 'All four together are still boring, only with less homework.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "Unpopular opinion: a portfolio with 45 positions isn't diversified, it's a collection. I know because I have 47. #mistakes",
    translations: {
      de: 'Unbeliebte Meinung: Ein Depot mit 45 Positionen ist nicht gestreut, es ist eine Sammlung. Ich weiß das, ich habe 47. #mistakes',
      fr: "Opinion impopulaire : un portefeuille de 45 lignes n'est pas diversifié, c'est une collection. Je le sais, j'en ai 47. #mistakes",
      it: 'Opinione impopolare: un portafoglio con 45 titoli non è diversificato, è una collezione. Lo so perché io ne ho 47. #mistakes',
    },
    comments: [
      { language: 'en', text: "Do you trade duplicates? I'm missing two utilities." },
      {
        language: 'de',
        text: 'Bei mir sind es 31, und von sechs weiß ich nicht mehr, was sie herstellen.',
        translations: { en: "I'm at 31, and of six I no longer remember what they make." },
      },
    ],
  },
  {
    kind: 'PORTFOLIO_FEEDBACK',
    language: 'en',
    text: `I'm 34, I invest 400 a month, and I don't need the money for fifteen years. Please be honest, I can take it.

- 70% {IE00BK5BQT80}
- 10% {US5949181045}
- 10% {US0378331005}
- 10% {BTC}

I have a feeling that I own the same two companies twice. Do I? #etf #crypto`,
    pictures: ['bars'],
    comments: [
      {
        language: 'en',
        text: "You do. Both are among the largest positions of the fund already. It's fine if it's on purpose, it's less fine if it's a surprise.",
      },
      {
        language: 'en',
        text: "The question I'd ask is what you do when the 10% in bitcoin have become 25%. Or 3%. Write it down now, while you don't care.",
        replies: [
          {
            language: 'en',
            text: 'Writing it down before is the whole trick. Afterwards everybody finds a reason why this time it should stay.',
          },
        ],
      },
      { language: 'en', text: "Solid. I'd have given a lot to be this boring at 34." },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'I keep a diary of my purchases: one line on why I bought, one on what would make me sell. Reading it after three years is humbling. The most frequent reason was “it has gone up a lot”. #psychology',
    pictures: ['notebook', 'desk'],
    comments: [
      {
        language: 'en',
        text: 'Mine says “everybody is talking about it” nine times. I counted. Seven of those were losses.',
      },
      {
        language: 'fr',
        text: 'Très bonne idée. Je commence ce soir, avec un vrai cahier pour ne pas pouvoir effacer.',
        translations: {
          en: "Great idea. I'm starting tonight, with a real notebook, so that I can't delete anything.",
        },
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "Is there a sensible way to find out what I've already paid in foreign withholding tax over the years, other than opening sixty PDF files one by one? Asking on behalf of my weekend. #taxes",
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "Rebalancing day. I sold a little of what went well and bought what everybody laughs at. Every year it feels wrong, and every year I'm glad to have a rule that doesn't ask how I feel. #rebalancing",
    translations: {
      it: "Giorno di ribilanciamento. Ho venduto un po' di quello che è andato bene e ho comprato quello di cui ridono tutti. Ogni anno mi sembra sbagliato, e ogni anno mi consola avere una regola che non chiede come mi sento. #rebalancing",
    },
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "My grandfather's investment strategy was to buy shares of the company that made his tractor, and then to complain about the tractor. He did rather well on both counts.",
    pictures: ['landscape'],
    comments: [
      { language: 'en', text: 'Customer research and shareholder activism in one person.' },
      { language: 'de', text: 'Opa-Strategie schlägt Chartanalyse. Immer.' },
    ],
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'en',
    text: 'I have room for one chip company and three opinions on it, all of them mine. Which one would you hold for ten years, not ten days? #tech',
    poll: ['US67066G1040', 'NL0010273215', 'US8740391003', 'US0079031078', 'US11135F1012'],
    pictures: ['candles'],
    comments: [
      {
        language: 'en',
        text: "{NL0010273215}, because the others need its machines. That's my whole analysis, I admit.",
        replies: [
          {
            language: 'en',
            text: "It's a good story, but everybody knows it. The question is how much of it is in the price.",
          },
        ],
      },
      {
        language: 'en',
        text: "I couldn't choose either and took the Nasdaq fund. More than half of it is technology anyway.",
      },
      {
        language: 'it',
        text: 'Io ho {US8740391003} e la parte difficile non è comprarla, è non guardarla ogni giorno.',
        translations: {
          en: "I own {US8740391003}, and the hard part isn't buying it, it's not looking at it every day.",
        },
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'Down 50% needs up 100% to be even again. I knew that formula in school. I understood it in my second year of investing.',
    translations: {
      de: 'Nach minus 50 % braucht es plus 100 %, um wieder bei null zu sein. Die Formel kannte ich aus der Schule. Verstanden habe ich sie in meinem zweiten Jahr an der Börse.',
    },
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: `A small sum that changed how I look at fees. 200 a month for thirty years:

- at 6% a year: about 201,000
- at 5% a year: about 166,000

One little percent, and the difference is almost half of everything I paid in. No fund I ever compared was better by that much. #fees #longterm`,
    pictures: ['bars', 'coins'],
    comments: [
      {
        language: 'en',
        text: '72,000 paid in, 35,000 lost to a number that looks like a rounding error. Saving this.',
      },
      {
        language: 'de',
        text: 'Genau deshalb habe ich meinen alten Fonds gekündigt. Der Berater war traurig, ich nicht.',
        translations: {
          en: "That's exactly why I got rid of my old fund. The adviser was sad, I wasn't.",
          it: 'È proprio per questo che ho chiuso il mio vecchio fondo. Il consulente era triste, io no.',
        },
      },
      {
        language: 'en',
        text: 'Fair, but six percent every year for thirty years is also a very friendly assumption.',
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "Lump sum or in pieces? I've inherited 24,000, and I know what the studies say. I also know myself. How did you do it, and would you do the same again?",
    pictures: ['coins'],
    comments: [
      {
        language: 'en',
        text: 'In twelve pieces, fixed date, no looking. Probably cost me something. I slept, so I consider it an insurance premium.',
      },
      {
        language: 'en',
        text: "All at once. Two weeks later it was down 9%. Four years later I don't remember the exact date anymore.",
        replies: [
          {
            language: 'en',
            text: "You remember the 9%, though. That's the part the studies leave out.",
          },
        ],
      },
      {
        language: 'en',
        text: "Half now, half over a year. You're half wrong in every case, which I find strangely relaxing.",
      },
      {
        language: 'it',
        text: 'Prima di tutto: mi dispiace per la perdita. I soldi possono aspettare un mese.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "Reminder to myself: the price I paid is of no interest to the market. It's only of interest to me, and it shouldn't be.",
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "I've held {BTC} for six years. People ask whether I believe in it. I don't know. I believe in owning an amount that I can be wrong about. #bitcoin #crypto",
    translations: {
      de: 'Ich habe seit sechs Jahren {BTC}. Oft werde ich gefragt, ob ich daran glaube. Weiß ich nicht. Ich glaube daran, nur so viel zu haben, dass ich mich damit irren darf. #bitcoin #crypto',
      fr: "J'ai du {BTC} depuis six ans. On me demande si j'y crois. Je n'en sais rien. Je crois au fait d'en avoir assez peu pour pouvoir me tromper. #bitcoin #crypto",
    },
    comments: [
      {
        language: 'en',
        text: "Best position size rule I've seen. Mine was “until my wife asks”, and that turned out to be quite a lot.",
      },
      {
        language: 'fr',
        text: 'Pareil ici. 3 %, et je ne regarde que le dimanche.',
      },
      {
        language: 'en',
        text: "Six years, so you've seen it lose more than half at least once. Most opinions about it end exactly there.",
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'Finished a book on the history of bubbles. Summary: clever people, new technology, borrowed money, “this time is different”, silence. The technology usually survived. #books',
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "Does anybody here have bonds in their thirties? Everybody tells me it's too early. But I'd like to have something in my portfolio that doesn't have opinions. #bonds",
    comments: [
      {
        language: 'en',
        text: "15%, half of it in {IE00BDBRDM35}. Not for the return. It's what I sell when shares are cheap.",
      },
      {
        language: 'en',
        text: 'Bonds do have opinions, mostly about interest rates. Long ones can fall as hard as shares. I found out with a thirty-year one.',
        replies: [{ language: 'de', text: 'Willkommen im Club. Wir treffen uns im Jahr 2053.' }],
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "Every time I think “it can't go any lower”, the market takes it as a personal challenge.",
    translations: {
      fr: 'Chaque fois que je me dis « ça ne peut pas descendre plus bas », le marché le prend comme un défi personnel.',
      it: 'Ogni volta che penso «più giù di così non può andare», il mercato la prende come una sfida personale.',
    },
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: `One year of dividends, added up: 412.60 before tax. That's about 34 a month, or my phone, my music and one very good pizza.

I know that it isn't free money, the share is worth less by the same amount on that day. I still like the idea that a few thousand people I'll never meet went to work and sent me a pizza. #dividends`,
    pictures: ['bars'],
    translations: {
      de: `Ein Jahr Dividenden, zusammengezählt: 412,60 vor Steuern. Das sind etwa 34 im Monat, also mein Handy, meine Musik und eine sehr gute Pizza.

Ich weiß, dass das kein geschenktes Geld ist, die Aktie ist an dem Tag um denselben Betrag weniger wert. Trotzdem mag ich die Vorstellung, dass ein paar Tausend Menschen, die ich nie treffen werde, zur Arbeit gegangen sind und mir eine Pizza geschickt haben. #dividends`,
      it: `Un anno di dividendi, sommati: 412,60 prima delle tasse. Sono circa 34 al mese, cioè il telefono, la musica e una pizza molto buona.

Lo so che non sono soldi regalati, quel giorno l'azione vale di meno della stessa cifra. Però mi piace l'idea che qualche migliaio di persone che non incontrerò mai sia andato a lavorare e mi abbia mandato una pizza. #dividends`,
    },
    comments: [
      {
        language: 'it',
        text: 'Trentaquattro euro con telefono, musica e pizza? Dimmi dove abiti.',
        translations: {
          en: 'Thirty-four euros for phone, music and a pizza? Tell me where you live.',
        },
      },
      {
        language: 'en',
        text: 'I name mine. March pays for the car insurance, and December for the presents.',
      },
      { language: 'en', text: 'Reinvest the pizza!' },
      {
        language: 'de',
        text: 'Bei mir sind es nach sechs Jahren 19 Euro im Monat. Ich nenne es trotzdem Rente.',
        translations: {
          en: "After six years I'm at 19 euros a month. I call it my pension all the same.",
        },
      },
      {
        language: 'en',
        text: 'Nicely put, with the part about the share price. Most posts on dividends forget it.',
        replies: [{ language: 'en', text: 'And most replies forget the pizza.' }],
      },
    ],
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'en',
    text: "I'd like a little gold, 5% at most, mainly for my nerves. In the form of an exchange-traded note, or rather more shares of something useful? #gold",
    poll: ['DE000A0S9GB0', 'IE00B4L5Y983'],
    comments: [
      {
        language: 'en',
        text: "Gold pays nothing and does nothing, and that's precisely why I have some. In a bad year it's the only line I enjoy reading.",
      },
      {
        language: 'en',
        text: "5% of gold doesn't save anybody. But if it keeps you from selling the other 95%, it has done its job.",
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "I deleted the price app from my phone's first page. It's now in a folder called “Taxes”. Visits are down 90%. #psychology",
    comments: [
      { language: 'en', text: "Genius. I'd never open that folder." },
      { language: 'de', text: 'Bei mir heißt der Ordner „Schwiegereltern“.' },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'Interesting talk on why most of us earn less than the funds we own: we buy after good years and sell after bad ones. Nothing new, and I still recognised myself in every minute. https://www.youtube.com/watch?v=korvane0001 #psychology #etf',
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "What do you do with an inherited position that you would never have bought yourself? My aunt left me shares of {GB0002374006}. I don't drink, but it somehow feels wrong to sell Aunt Vera's whisky.",
    translations: {
      de: 'Was macht ihr mit einer geerbten Position, die ihr selbst nie gekauft hättet? Meine Tante hat mir Aktien von {GB0002374006} hinterlassen. Ich trinke nicht, aber es fühlt sich irgendwie falsch an, Tante Veras Whisky zu verkaufen.',
      fr: "Que faites-vous d'une ligne héritée que vous n'auriez jamais achetée vous-mêmes ? Ma tante m'a laissé des actions {GB0002374006}. Je ne bois pas, mais ça me fait tout drôle de vendre le whisky de tante Vera.",
      it: 'Che cosa fate con un titolo ereditato che da soli non avreste mai comprato? Mia zia mi ha lasciato delle azioni {GB0002374006}. Io non bevo, ma mi sembra brutto vendere il whisky di zia Vera.',
    },
    comments: [
      {
        language: 'en',
        text: "Keep one share for the memory, and decide on the rest as if it were cash. That's how I did it with my father's.",
        replies: [
          {
            language: 'en',
            text: "One share for the memory. That's lovely, and it needs no spreadsheet.",
          },
        ],
      },
      {
        language: 'en',
        text: 'Ask what Aunt Vera would have done. Mine would have sold and gone to Lisbon.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'Being early and being wrong feel identical for about three years.',
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: `Things I no longer do, in the order of how much they cost me:

- reading forecasts for the coming year
- buying on the day of the results
- keeping a loser so that I needn't admit it
- talking about shares at dinner

The last one cost no money, only friends. #mistakes`,
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: '@clara.brandt your post about writing down a reason to sell saved me from a very stupid Tuesday. Thank you! #psychology',
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'en',
    text: "Payment networks: I use both every day and can't tell them apart, not even as a shareholder. Does anybody here have a real reason to prefer one?",
    poll: ['US92826C8394', 'US57636Q1040'],
    comments: [
      { language: 'en', text: "I own both. My reason is that I couldn't find a reason." },
      {
        language: 'de',
        text: 'Ich zahle bar und halte beide. Einer muss ja gegen mich verdienen.',
        translations: { en: 'I pay in cash and own both. Somebody has to earn money against me.' },
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "When did you stop counting your emergency fund as “money that isn't working”? Mine covers five months, and every time the market rises I feel stupid about it.",
    comments: [
      {
        language: 'en',
        text: "The day the boiler broke, in the same month as the car. It worked harder that week than any share I've ever owned.",
      },
      {
        language: 'en',
        text: "It's working. Its job is to keep you from selling at the worst moment.",
      },
      {
        language: 'fr',
        text: "Le jour où mon entreprise a fermé. Six mois de tranquillité, ça n'a pas de rendement, ça a un prix.",
        translations: {
          en: 'The day my company closed down. Six months of peace have no yield, they have a price.',
          de: 'An dem Tag, an dem meine Firma zugemacht hat. Sechs Monate Ruhe haben keine Rendite, sie haben einen Preis.',
        },
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "My daughter (9) asked why I own “a bit of Nintendo” but not the good bit with the games. I've no answer. {JP3756600007}",
    translations: {
      de: 'Meine Tochter (9) hat gefragt, warum mir „ein bisschen Nintendo“ gehört, aber nicht das gute Stück mit den Spielen. Darauf habe ich keine Antwort. {JP3756600007}',
      it: 'Mia figlia (9 anni) mi ha chiesto perché possiedo «un pezzetto di Nintendo» ma non quello bello con i giochi. Non ho saputo rispondere. {JP3756600007}',
    },
    comments: [
      { language: 'en', text: "She'll be a demanding shareholder. Good." },
      { language: 'it', text: 'Ha capito la differenza tra valore e utilità prima di me.' },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "City trip with an index investor: “Look, we own a bit of that. And of that. And of the bank over there.” It's like walking with a very modest emperor.",
    pictures: ['city'],
    translations: {
      fr: "Un week-end en ville avec quelqu'un qui investit dans les indices : « Regarde, ça, c'est un peu à nous. Et ça. Et la banque là-bas aussi. » On se promène avec un empereur très modeste.",
    },
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: `**Three years of stock picking, an honest balance**

I started with 12,000 and added 250 a month. In the same time I kept a second, imaginary account in a spreadsheet that put every payment into {IE00B4L5Y983}.

The imaginary me is ahead by 3,100, having read no annual reports, missed no dinners and held no opinion on interest rates.

I'm not giving up picking altogether. It's a hobby, and hobbies may cost something. But from now on it gets 10% of the money instead of 100%, and the imaginary me gets the rest. Well earned. #etf #mistakes #longterm`,
    pictures: ['notebook', 'bars'],
    comments: [
      {
        language: 'en',
        text: 'The spreadsheet twin is the best idea in this post. Most people compare themselves with nothing at all.',
        replies: [
          {
            language: 'en',
            text: "Or with the best share they didn't buy, which is worse.",
          },
        ],
      },
      {
        language: 'en',
        text: "Three years isn't long. Could have been luck on either side. But 10% for fun sounds right to me.",
      },
      {
        language: 'de',
        text: 'Respekt für die Ehrlichkeit. Hier posten sonst alle nur die Gewinner.',
        translations: {
          en: 'Respect for being honest. Usually everybody here only posts their winners.',
        },
      },
      { language: 'en', text: 'Does the imaginary you give interviews?' },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: 'Stupid question, probably: my fund is quoted in euros but its name says USD. Do I have a currency risk, two of them, or none?',
    comments: [
      {
        language: 'en',
        text: 'Not stupid at all. What matters is where the companies inside earn their money. The currency in the name is only what the fund does its accounts in.',
      },
      {
        language: 'en',
        text: 'It took me two years to understand this, and I had to draw it. With arrows.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "I don't have a crystal ball, but I do have a savings plan, and it has been right more often. #savingsplan #etf",
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'en',
    text: "For the clean energy part of my portfolio I'm torn between a fund and a single utility. The fund has taught me patience already, the hard way. What would you do with 2,000?",
    poll: ['IE00B1XNHC34', 'ES0144580Y14', 'US65339F1012'],
    pictures: ['landscape'],
    comments: [
      {
        language: 'en',
        text: 'A good cause and a good investment are two different questions. I mixed them up for years.',
      },
      {
        language: 'it',
        text: 'Io ho scelto una utility: cresce piano, ma almeno capisco da dove arrivano i soldi.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'The most valuable thing in my portfolio is the password that I keep forgetting.',
  },
  {
    kind: 'PORTFOLIO_FEEDBACK',
    language: 'en',
    text: `Retiring in six years, and slowly getting nervous. At the moment:

- 60% {IE00B3RBWM25}
- 20% {IE00BDBRDM35}
- 10% {DE000A0S9GB0}
- 10% cash

My plan is to move two percentage points a year from shares to bonds. Too careful, too bold, or just too complicated? #bonds #rebalancing`,
    comments: [
      {
        language: 'en',
        text: "Looks calm to me. I'd think in years of expenses rather than in percent: how long could you live without selling a share?",
        replies: [
          {
            language: 'en',
            text: "Seconded. “Four years” tells me something. “30%” doesn't.",
          },
        ],
      },
      {
        language: 'en',
        text: "Two points a year for six years makes twelve. Ask yourself whether that changes anything that you'd notice.",
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "I compared five years of my own buy and sell decisions. The sells were much worse than the buys. Apparently I'm good at hello and bad at goodbye. #psychology",
    translations: {
      de: 'Ich habe fünf Jahre eigener Käufe und Verkäufe verglichen. Die Verkäufe waren viel schlechter als die Käufe. Offenbar kann ich Hallo sagen, aber nicht Auf Wiedersehen. #psychology',
    },
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'Monthly routine, twelve minutes: check that the savings plan ran, write down the total, close everything, make tea. The tea is the part with the highest return. #savingsplan #patience',
    pictures: ['desk', 'notebook'],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "I own {US5801351017} and I'm on a diet. This is what they mean by hedging.",
    translations: {
      de: 'Ich habe {US5801351017} im Depot und bin auf Diät. Das nennt man wohl Absicherung.',
      fr: "J'ai des actions {US5801351017} et je suis au régime. C'est ça, une couverture.",
      it: 'Ho azioni {US5801351017} e sono a dieta. Questa sì che è copertura del rischio.',
    },
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "How much time did you give yourselves before judging a strategy? After eighteen months I'm behind the index by 4% and can't tell whether that's bad luck or an answer. #longterm",
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'A friend asked for a tip. I said: spend less than you earn. He said he meant a real tip.',
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: `Why I still hold {US0846707026}, although I could have had the index for less work: I like reading a business report that doesn't treat me like a target group.

That's a bad reason for a large position and a perfectly good one for a small one. Mine is 4%.`,
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: "Which page do you use to look up when companies pay their dividends? I've started my own list at https://example.com/dividend-calendar and I'm already tired of it. #dividends",
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "First real loss closed today: minus 640. I bought it because of a headline and sold it because of my stomach. Next time I'd like to involve the head. #mistakes",
    comments: [
      {
        language: 'en',
        text: '640 is a cheap course. Mine had an extra zero, and I repeated the year.',
      },
      {
        language: 'it',
        text: 'Coraggio. Chi dice di non aver mai chiuso in perdita o mente o ha cominciato ieri.',
        translations: {
          en: "Chin up. Whoever says they've never closed at a loss is lying, or started yesterday.",
          fr: "Courage. Ceux qui disent n'avoir jamais vendu à perte mentent, ou ont commencé hier.",
        },
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "Staking, yield, liquidity pool … I read for two hours, and I still couldn't say who pays the interest and why. My rule for that case is simple, and it has made me miss many things, good and bad. #crypto",
    comments: [
      { language: 'en', text: "If you can't find who pays, it's usually you." },
      {
        language: 'en',
        text: "For {ETH} it can be explained in a few sentences, for much of the rest it can't. That's quite a useful filter.",
      },
    ],
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'en',
    text: "Which of these would you give to a newborn, as a present to be opened at eighteen? It's for a christening, and the parents have asked for “nothing made of plastic”. #longterm",
    translations: {
      it: "Quale di questi regalereste a un neonato, da aprire a diciott'anni? È per un battesimo, e i genitori hanno chiesto «niente di plastica». #longterm",
    },
    poll: ['IE00BK5BQT80', 'US0846707026', 'US2546871060', 'BTC'],
    comments: [
      {
        language: 'en',
        text: 'The world fund, and a letter that explains why. The letter will be worth more.',
      },
      { language: 'fr', text: "Le fonds monde. Et un vélo, parce que dix-huit ans, c'est long." },
      {
        language: 'en',
        text: "{US2546871060}, so that there's at least one thing on the list that a child has heard of.",
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'People who say “just hold” have usually never explained a 35% loss to someone they share a kitchen with.',
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: `Ten years of investing. What I'd tell the person who opened that account:

Start with less, but start now. You'll learn nothing from a model portfolio, because it doesn't hurt.

Nobody knows. The calm ones don't know either, they have merely stopped pretending. Read them anyway.

Write down what you spend in a year. It's the only number in finance that you control, and you'll look at it less often than at any share price.

And call your mother. This has nothing to do with investing. #longterm #patience`,
    translations: {
      de: `Zehn Jahre an der Börse. Was ich der Person sagen würde, die damals das Konto eröffnet hat:

Fang mit weniger an, aber fang jetzt an. Aus einem Musterdepot lernst du nichts, weil es nicht wehtut.

Niemand weiß es. Die Gelassenen wissen es auch nicht, sie tun nur nicht mehr so. Lies sie trotzdem.

Schreib auf, was du im Jahr ausgibst. Es ist die einzige Zahl, die du in der Hand hast, und du wirst sie seltener ansehen als jeden Kurs.

Und ruf deine Mutter an. Das hat nichts mit Geldanlage zu tun. #longterm #patience`,
      fr: `Dix ans de bourse. Ce que je dirais à la personne qui a ouvert ce compte :

Commence avec moins, mais commence maintenant. Un portefeuille fictif ne t'apprendra rien, parce qu'il ne fait pas mal.

Personne ne sait. Les gens calmes ne savent pas non plus, ils ont juste arrêté de faire semblant. Lis-les quand même.

Note ce que tu dépenses en un an. C'est le seul chiffre que tu maîtrises, et tu le regarderas moins souvent que n'importe quel cours.

Et appelle ta mère. Ça n'a rien à voir avec l'investissement. #longterm #patience`,
    },
    pictures: ['landscape', 'notebook', 'city', 'desk'],
    comments: [
      { language: 'en', text: 'Called her. She asked whether I still have “that internet money”.' },
      {
        language: 'de',
        text: 'Der Satz mit dem Musterdepot stimmt so sehr. Mit Spielgeld war ich ein Genie.',
        translations: {
          en: 'That line about the model portfolio is so true. With play money I was a genius.',
        },
      },
      { language: 'en', text: 'Printed. It hangs next to the screen.' },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "@jonas.keller you were right about keeping the tax documents in one folder. I was right that I wouldn't do it. See you in April. #taxes",
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "Emerging markets: I've been told that they're about to emerge since I was a student. I now have grey hair and a 12% position in {IE00BKM4GZ66}. #patience",
    comments: [
      {
        language: 'en',
        text: "The countries did emerge. It's the shareholders who are still waiting.",
      },
      {
        language: 'en',
        text: "That's what diversification feels like: there's always one part you want to apologise for.",
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'en',
    text: 'Rebalancing: by the calendar, or when something is off by more than five percentage points? And does anybody really stick to it? #rebalancing',
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: "Small win: I asked my old bank to waive the custody fee, and they did, in under two minutes. I'd paid it for eleven years. #fees",
    translations: {
      fr: "Petite victoire : j'ai demandé à mon ancienne banque de supprimer les droits de garde, et elle l'a fait en moins de deux minutes. Je les ai payés pendant onze ans. #fees",
    },
  },
  {
    kind: 'PORTFOLIO_FEEDBACK',
    language: 'en',
    text: 'Everything I own is in technology, and I work in technology. Is that conviction or a lack of imagination? {US5949181045}, {US02079K3059} and {IE00B53SZB19} are 85% of it. #tech',
    comments: [
      {
        language: 'en',
        text: 'If your industry has a bad year, your job and your savings have it together. That would bother me more than the 85%.',
      },
      {
        language: 'en',
        text: "Same job, same problem. I didn't sell anything, I only send new money somewhere else. Looks much better after three years.",
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'en',
    text: 'Sunday thought: the market is closed, nothing moves, and my portfolio is exactly as good as it was on Friday. I wish I could believe that on weekdays too. #patience',
    pictures: ['landscape'],
  },
];
