import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";
import { moneyHttpClient } from "../../marketplaces/money/moneyHttpClient";
import { ApiClient } from "../../src/api/ApiClient";

/** A body, or what gives it; `Refused` and `silence` are failures. */
export type Reply = unknown | (() => unknown);

export class Refused {
  constructor(
    readonly error: string,
    readonly status = 400,
    /** What else the answer says. */
    readonly more: object = {},
  ) {}
}
export const silence = Symbol("no answer");

/**
 * Answers the app's requests by how their paths end, and everything else with an empty record. `asked` lists
 * what came, "post /customer-v1/auth/signin", with `params` and `bodies` in the same order.
 */
export function fakeServer(replies: Record<string, Reply>) {
  const server = { replies, asked: [] as string[], params: [] as unknown[], bodies: [] as unknown[] };
  const answerTo = async (request: InternalAxiosRequestConfig) => {
    const path = `${request.url}`.replace(/^.*\/_svc/, "").replace(/^_svc|\?.*$/g, "");
    server.asked.push(`${request.method} ${path}`);
    server.params.push(request.params);
    server.bodies.push(typeof request.data === "string" ? JSON.parse(request.data) : request.data);
    const reply = Object.entries(server.replies).find(([end]) => path.endsWith(end))?.[1] ?? {};
    const data = await (typeof reply === "function" ? reply() : reply);
    const answer = { data, status: 200, headers: {}, config: request } as AxiosResponse;
    if (data === silence) throw new AxiosError("Network Error", "ECONNABORTED", request, {});
    if (!(data instanceof Refused)) return answer;
    const { error, status, more } = data;
    const message = `Request failed with status code ${status}`;
    throw new AxiosError(message, "", request, {}, { ...answer, status, data: { error, ...more } });
  };
  for (const client of [ApiClient, moneyHttpClient]) client.defaults.adapter = answerTo;
  return server;
}

/** An answer that comes when the test says so. */
export function later() {
  let answer: (value: unknown) => void = () => undefined;
  const promise = new Promise((resolve) => {
    answer = resolve;
  });
  return { reply: () => promise, answer: (value: unknown) => answer(value) };
}
