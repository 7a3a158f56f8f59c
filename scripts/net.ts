import { randomUUID } from "node:crypto";
import { type IncomingMessage, request, type ServerResponse } from "node:http";
import { pipeline } from "node:stream";
import { promisify } from "node:util";
import { gzip } from "node:zlib";
import { handle, largestBody } from "../backend";
import { netUrl } from "../shell/network";

const compress = promisify<string | Buffer, Buffer>(gzip);

/**
 * Answers /net/HOST/PATH: what the app, as on a phone, asks of https://HOST/PATH. The sample back end
 * answers, or the one that BACKEND names, which learns the host from "x-forwarded-host".
 */
export async function answerNet(incoming: IncomingMessage, outgoing: ServerResponse): Promise<void> {
  if (incoming.method === "DELETE" && incoming.url === "/net/") {
    forgetCookies(incoming, outgoing);
    return;
  }
  const target = /^\/net\/([a-z0-9.-]+)(\/.*)?$/i.exec(incoming.url ?? "");
  const host = target?.[1];
  if (!host) {
    outgoing.writeHead(404).end();
    return;
  }
  const path = target[2] ?? "/";
  if (process.env.BACKEND) forward(incoming, outgoing, process.env.BACKEND, host, path);
  else await answerHere(incoming, outgoing, host, path);
}

function forward(
  incoming: IncomingMessage,
  outgoing: ServerResponse,
  backend: string,
  host: string,
  path: string,
): void {
  const headers = { ...incoming.headers, "x-forwarded-host": host };
  const onward = request(backend, { path, method: incoming.method, headers }, (answer) => {
    outgoing.writeHead(answer.statusCode ?? 502, ownHeaders(answer.headers, `https://${host}${path}`));
    pipeline(answer, outgoing, () => undefined);
  });
  onward.on("error", () => {
    if (outgoing.headersSent) outgoing.destroy();
    else outgoing.writeHead(502, { "content-type": "text/plain" }).end(`No answer from ${backend}`);
  });
  outgoing.on("close", () => onward.destroy());
  incoming.pipe(onward);
}

async function answerHere(
  incoming: IncomingMessage,
  outgoing: ServerResponse,
  host: string,
  path: string,
): Promise<void> {
  const body = await readBody(incoming);
  // Whoever asked is gone.
  if (!body) return;
  const known = /(?:^|;\s*)visitor=([\w-]{36})/.exec(incoming.headers.cookie ?? "")?.[1];
  const visitor = known ?? randomUUID();
  const question = path.indexOf("?");
  const answer = await handle({
    host,
    method: incoming.method ?? "GET",
    path: question < 0 ? path : path.slice(0, question),
    query: new URLSearchParams(question < 0 ? "" : path.slice(question + 1)),
    headers: Object.fromEntries(
      Object.entries(incoming.headers).map(([name, value]) => [name, String(value ?? "")]),
    ),
    body,
    visitor,
  });
  // About as long as a server in the next street would take; pictures come from closer by.
  if (path.startsWith("/_svc/")) await new Promise((resolve) => setTimeout(resolve, 15));
  const headers: Record<string, string | string[]> = ownHeaders(answer.headers, `https://${host}${path}`);
  if (!known) {
    const cookie = `visitor=${visitor}; Path=/net; HttpOnly; SameSite=Lax`;
    headers["set-cookie"] = [headers["set-cookie"] ?? [], cookie].flat();
  }
  const isText = /json|svg|html/.test(answer.headers["content-type"] ?? "") && answer.body.length > 1000;
  if (isText && /\bgzip\b/.test(String(incoming.headers["accept-encoding"]))) {
    Object.assign(headers, { "content-encoding": "gzip", vary: "accept-encoding" });
    delete headers["content-length"];
    outgoing.writeHead(answer.status, headers).end(await compress(answer.body));
  } else outgoing.writeHead(answer.status, headers).end(answer.body);
}

/** Of a body that is too large the rest is read and dropped: the connection serves the next request too. */
async function readBody(incoming: IncomingMessage): Promise<Buffer | undefined> {
  const parts: Buffer[] = [];
  let size = 0;
  try {
    for await (const part of incoming) {
      if (size <= largestBody) parts.push(part);
      size += part.length;
    }
    return Buffer.concat(parts);
  } catch {
    return undefined;
  }
}

/**
 * The headers of an answer from `url` as this address needs them: cookies live under /net, whatever domain,
 * path and protocol they were made for, and a redirection within the app's hosts stays here.
 */
export function ownHeaders(
  headers: Record<string, string | string[] | undefined>,
  url: string,
): Record<string, string | string[]> {
  const kept: Record<string, string | string[]> = {};
  for (const [name, value] of Object.entries(headers)) {
    if (value === undefined) continue;
    if (name.toLowerCase() === "set-cookie") kept[name] = [value].flat().map(ownCookie);
    else if (name.toLowerCase() === "location") kept[name] = ownAddress(String(value), url);
    else kept[name] = value;
  }
  return kept;
}

const ownAddress = (address: string, base: string) =>
  URL.canParse(address, base) ? netUrl(new URL(address, base).href) : address;

/** Browsers refuse "SameSite=None" and "Partitioned" without "Secure". */
const foreign = /;\s*(?:(?:domain|path)=[^;]*|samesite=none|(?:secure|partitioned)(?=\s*(?:;|$)))/gi;

const ownCookie = (cookie: string) => `${cookie.replace(foreign, "")}; Path=/net`;

/** The app was deleted from the phone: nothing here remembers it. */
function forgetCookies(incoming: IncomingMessage, outgoing: ServerResponse): void {
  const names = (incoming.headers.cookie ?? "").split(";").map((cookie) => cookie.split("=")[0]?.trim());
  const expired = names.filter(Boolean).map((name) => `${name}=; Path=/net; Max-Age=0`);
  outgoing.writeHead(204, { "set-cookie": expired }).end();
}
