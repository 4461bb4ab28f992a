interface Texts {
  title: string;
  greeting: string;
  placeholder: string;
  send: string;
  close: string;
  answer: string;
}

/** The texts of the messenger in each language of the application. */
export const TEXTS: Readonly<Record<string, Texts>> = {
  en: {
    title: 'Support',
    greeting: 'Hello! How can we help you?',
    placeholder: 'Your message',
    send: 'Send',
    close: 'Close',
    answer: 'Thank you for your message. This is the sandbox, so nobody will read it.',
  },
  de: {
    title: 'Support',
    greeting: 'Hallo! Wie können wir dir helfen?',
    placeholder: 'Deine Nachricht',
    send: 'Senden',
    close: 'Schließen',
    answer: 'Danke für deine Nachricht. Das hier ist die Sandbox, deshalb liest sie niemand.',
  },
  fr: {
    title: 'Assistance',
    greeting: 'Bonjour ! Comment pouvons-nous vous aider ?',
    placeholder: 'Votre message',
    send: 'Envoyer',
    close: 'Fermer',
    answer: 'Merci pour votre message. Ceci est la sandbox : personne ne le lira.',
  },
  it: {
    title: 'Assistenza',
    greeting: 'Ciao! Come possiamo aiutarti?',
    placeholder: 'Il tuo messaggio',
    send: 'Invia',
    close: 'Chiudi',
    answer: 'Grazie per il tuo messaggio. Questa è la sandbox, quindi nessuno lo leggerà.',
  },
  es: {
    title: 'Asistencia',
    greeting: '¡Hola! ¿Cómo podemos ayudarte?',
    placeholder: 'Tu mensaje',
    send: 'Enviar',
    close: 'Cerrar',
    answer: 'Gracias por tu mensaje. Esto es la sandbox, así que nadie lo leerá.',
  },
  pt: {
    title: 'Apoio',
    greeting: 'Olá! Como podemos ajudar?',
    placeholder: 'A sua mensagem',
    send: 'Enviar',
    close: 'Fechar',
    answer: 'Obrigado pela sua mensagem. Esta é a sandbox, por isso ninguém a vai ler.',
  },
};
