export { type Answer, answerRequests, delayAnswers, type Request, refusal } from './requests';
export { startServer } from './server';
