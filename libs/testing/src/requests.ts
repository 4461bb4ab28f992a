export interface Request {
  operationName: string;
  variables: Record<string, unknown>;
}

export type Answer = { data?: object | null; errors?: object[] };

/**
 * Answers every request of a test with this function, and tells what was asked. Throwing cuts the
 * line.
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

/** Lets the test answer each request when it wants to, in any order. An error cuts the line. */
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

/** A refusal as the API words it: what is wrong, by field of the input. */
export const refusal = (body: object, status = 400) => ({
  errors: [{ message: 'refused', extensions: { response: { status, body } } }],
});
