// @vitest-environment node
import { createServer, type RequestListener, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { buffer } from "node:stream/consumers";
import { afterEach, expect, test, vi } from "vitest";
import { answerNet, ownHeaders } from "./net";

/**
 * Servers that a test has started. The hook below closes their connections after each test.
 */
const open: Server[] = [];
afterEach(() => {
  vi.unstubAllEnvs();
  // splice(0) hands out the servers and empties the list at once, so the next test begins with
  // none. The stubbed BACKEND goes too; otherwise the next test would be forwarded to a back end
  // of this one.
  for (const server of open.splice(0)) server.closeAllConnections();
});

async function listen(answer: RequestListener): Promise<string> {
  const server = createServer(answer);
  open.push(server);
  // Port 0 lets the system choose a free port, so the address can be read only once the server
  // listens.
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}

test("keeps cookies and redirections of the app's hosts at this address", () => {
  const headers = {
    "content-type": "text/html",
    location: "https://www.zarn.example/return?ok=1",
    "set-cookie": [
      "session=a=b; Path=/; Domain=.zarn.example; SameSite=None; Secure; Partitioned",
      "secure=1; HttpOnly; SameSite=Lax",
    ],
  };
  // The first cookie loses its domain, path, SameSite=None, Secure and Partitioned, then gets
  // Path=/net. The second is named "secure" but keeps its name, since an attribute is matched only
  // after a semicolon.
  expect(ownHeaders(headers, "https://pay.zarn.example/")).toEqual({
    "content-type": "text/html",
    location: "/net/www.zarn.example/return?ok=1",
    "set-cookie": ["session=a=b; Path=/net", "secure=1; HttpOnly; SameSite=Lax; Path=/net"],
  });
});

test.each([
  ["/done?ok=1", "/net/pay.zarn.example/done?ok=1"],
  ["done", "/net/pay.zarn.example/a/done"],
  ["https://bank.org/3ds", "https://bank.org/3ds"],
  ["http://[", "http://["],
])("a redirection to %s leads to %s", (location, own) => {
  expect(ownHeaders({ location }, "https://pay.zarn.example/a/b")).toEqual({ location: own });
});

test("hands a request to the back end that BACKEND names as it came, with its host", async () => {
  const asked = vi.fn();
  const backend = await listen(async (request, response) => {
    const { method, url, headers } = request;
    asked({ method, url, headers, body: await buffer(request) });
    response.writeHead(409, { "content-encoding": "own", "x-alert": "1" }).end("taken");
  });
  vi.stubEnv("BACKEND", backend);
  const address = await listen(answerNet);
  // Byte 255 never occurs in UTF-8, so a body that was read as text on the way would arrive
  // changed.
  const body = Buffer.from([0, 255, 10, 13, 37]);
  // "%zz" is no valid escape, and "%2F" would become a slash if decoded. Both reach the back end
  // unchanged only while the path is passed on as raw text.
  const answer = await fetch(`${address}/net/api-app.zarn.example/_svc/a%2Fb/?q=%zz&q=+%20&f[x]=1`, {
    method: "PUT",
    headers: {
      "X-Locale": "ar-ae",
      "content-type": "image/png",
      cookie: "a=1; b=2",
      "x-forwarded-host": "x",
    },
    body,
  });
  expect([answer.status, answer.headers.get("x-alert"), await answer.text()]).toEqual([409, "1", "taken"]);
  // The host header is still the one that fetch sent, while the caller's x-forwarded-host "x"
  // gives way to the host taken from the /net/ path.
  expect(asked).toHaveBeenCalledExactlyOnceWith({
    method: "PUT",
    url: "/_svc/a%2Fb/?q=%zz&q=+%20&f[x]=1",
    headers: expect.objectContaining({
      host: new URL(address).host,
      "x-locale": "ar-ae",
      "content-type": "image/png",
      cookie: "a=1; b=2",
      "x-forwarded-host": "api-app.zarn.example",
    }),
    body,
  });
});

test("says so when a back end doesn't answer, or stops in the middle", async () => {
  const backend = await listen((_request, response) => {
    // Promises 100 bytes and sends 4. Status 200 is already out when the connection breaks, so
    // only reading the body can fail.
    response.writeHead(200, { "content-length": "100" }).write("half");
    setTimeout(() => response.destroy(), 20);
  });
  const address = await listen(answerNet);
  vi.stubEnv("BACKEND", backend);
  const half = await fetch(`${address}/net/a.example/`);
  await expect(half.text()).rejects.toThrow();
  // BACKEND is read at each request, so the running server follows the change. Here the connection
  // fails before any header is sent, which leaves room for a 502.
  vi.stubEnv("BACKEND", "http://127.0.0.1:1");
  expect((await fetch(`${address}/net/a.example/`)).status).toBe(502);
});

test("refuses a body that is too large with the error record, and answers the next request", async () => {
  const address = await listen(answerNet);
  const post = (size: number) =>
    fetch(`${address}/net/photos.zarn.example/photos/1`, { method: "PUT", body: Buffer.alloc(size) });
  const refused = await post(25_000_000);
  expect([refused.status, await refused.json()]).toEqual([413, { error: expect.stringMatching(/\w/) }]);
  // The second request succeeds because the rest of the refused body was read to its end rather
  // than left in the connection.
  expect((await post(10)).status).toBe(200);
});
