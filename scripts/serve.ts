import { readdirSync, readFileSync } from "node:fs";
import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import { extname, join, relative, sep } from "node:path";
import { brotliCompressSync, constants } from "node:zlib";
import { answerNet } from "./net";

const types: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".mjs": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".webp": "image/webp",
  ".jpg": "image/jpeg",
  ".woff2": "font/woff2",
  ".mp4": "video/mp4",
};
const compressed = new Set([".html", ".js", ".mjs", ".css", ".json", ".svg"]);

/** Serves the built app and, under /net/, its back end. Listens on the loopback address only. */
export function serve({ port, folder }: { port: number; folder: string }): Promise<Server> {
  const files = new Map<string, string>(
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => {
        const file = join(entry.parentPath, entry.name);
        return [`/${relative(folder, file).split(sep).join("/")}`, file];
      }),
  );
  const packed = new Map<string, Buffer>();

  const answerFile = (incoming: IncomingMessage, outgoing: ServerResponse) => {
    const path = (incoming.url ?? "/").split("?")[0] ?? "/";
    // Every path that names no file is the link that the app is opened with.
    const name = [path, `${path}.html`].find((name) => files.has(name)) ?? "/index.html";
    const file = files.get(name);
    if (!file || (name === "/index.html" && path.startsWith("/assets/"))) {
      outgoing.writeHead(404).end();
      return;
    }
    const extension = extname(name);
    const headers: Record<string, string> = {
      "content-type": types[extension] ?? "application/octet-stream",
      "cache-control": name.startsWith("/assets/") ? "public, max-age=31536000, immutable" : "no-cache",
    };
    if (compressed.has(extension) && /\bbr\b/.test(String(incoming.headers["accept-encoding"]))) {
      let body = packed.get(name);
      if (!body) {
        body = brotliCompressSync(readFileSync(file), { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });
        packed.set(name, body);
      }
      outgoing.writeHead(200, { ...headers, "content-encoding": "br", vary: "accept-encoding" }).end(body);
    } else {
      outgoing.writeHead(200, headers).end(readFileSync(file));
    }
  };

  const server = createServer((incoming, outgoing) => {
    if (!incoming.url?.startsWith("/net/")) {
      answerFile(incoming, outgoing);
      return;
    }
    answerNet(incoming, outgoing).catch((error: unknown) => {
      console.error(error);
      if (outgoing.headersSent) outgoing.destroy();
      else outgoing.writeHead(500).end();
    });
  });
  return new Promise((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, "127.0.0.1", () => resolve(server));
  });
}
