export interface Request {
  operationName: string;
  variables: Record<string, unknown>;
}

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
