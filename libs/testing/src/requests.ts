export interface Request {
  operationName: string;
  variables: Record<string, unknown>;
}

export type Answer = { data?: object | null; errors?: object[] };

/**
 * Answers all requests of a test with a function, and returns a list of them. If it throws, they
 * fail.
 */
export const answerRequests = <Asked = Request>(
  answer: (request: Asked) => object | Promise<object>,
): Asked[] => {
  const requests: Asked[] = [];
  globalThis.fetch = jest.fn(async (_, init) => {
    const request: Asked = JSON.parse(String(init?.body));
    requests.push(request);
    const text = JSON.stringify(await answer(request));
    const headers = { get: () => 'application/json' };
    return { status: 200, headers, text: async () => text } as never;
  });
  return requests;
};

/**
 * Lets a test answer each request later, in any order. If the answer is an error, the request
 * fails.
 */
export const delayAnswers = () => {
  const waiting: { request: Request; answer(answer: Answer | Error): void }[] = [];
  const answer = (request: Request) =>
    new Promise<Answer>((resolve, reject) => {
      const settle = (given: Answer | Error) =>
        given instanceof Error ? reject(given) : resolve(given);
      waiting.push({ request, answer: settle });
    });
  return { answer, waiting };
};

/** An answer in which the API refuses a request. `body` has the messages by input field. */
export const refusal = (body: object, status = 400) => ({
  errors: [{ message: 'refused', extensions: { response: { status, body, message: 'refused' } } }],
});
