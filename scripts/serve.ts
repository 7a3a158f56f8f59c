/*
 * Serves a folder of built files from memory on one local port, next to the back end's answers.
 * The folder is read once at the start; after that a request is either passed to answerNet, if it
 * begins with /net/, or looked up by its path among the files held. Brotli versions are made when
 * first asked for and kept with their file for later requests. The promise of a server resolves
 * once it listens and rejects if it can't.
 */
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
/**
 * Text formats only: the pictures, fonts and videos in the table above are compressed already.
 */
const compressed = new Set([".html", ".js", ".mjs", ".css", ".json", ".svg"]);

interface File {
  body: Buffer;
  headers: Record<string, string>;
  /**
   * Missing until the first client that accepts Brotli asks for the file.
   */
  packed?: Buffer;
}

/** Held in memory: a build while the server runs takes nothing from the pages that are open. */
function readFiles(folder: string): Map<string, File> {
  const entries = readdirSync(folder, { recursive: true, withFileTypes: true });
  return new Map(
    entries
      .filter((entry) => entry.isFile())
      .map((entry) => {
        const path = join(entry.parentPath, entry.name);
        // Keys are written as in a URL, with forward slashes on every system: assets/a.js in the
        // folder becomes "/assets/a.js".
        const name = `/${relative(folder, path).split(sep).join("/")}`;
        // Browsers keep what lies under /assets/ for a year (31536000 seconds) without asking
        // again, so a changed file there needs a new name. Everything else is checked with the
        // server before each use.
        const isLasting = name.startsWith("/assets/");
        const headers = {
          "content-type": types[extname(name)] ?? "application/octet-stream",
          "cache-control": isLasting ? "public, max-age=31536000, immutable" : "no-cache",
        };
        return [name, { body: readFileSync(path), headers }];
      }),
  );
}

const pack = (body: Buffer) => brotliCompressSync(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });

/** Serves the built app and, under /net/, its back end. Listens on the loopback address only. */
export function serve({ port, folder }: { port: number; folder: string }): Promise<Server> {
  const files = readFiles(folder);

  const answerFile = (incoming: IncomingMessage, outgoing: ServerResponse) => {
    // The query plays no part in the lookup: "/about?x=1" tries "/about", then "/about.html", then
    // falls back to the index page.
    const path = (incoming.url ?? "/").split("?")[0] ?? "/";
    // Every path that names no file is the link that the app is opened with.
    const name = [path, `${path}.html`].find((one) => files.has(one)) ?? "/index.html";
    const file = files.get(name);
    // A missing asset gets a 404 instead of the index page, as HTML would be useless where a
    // script or style was asked for.
    if (!file || (name === "/index.html" && path.startsWith("/assets/"))) {
      outgoing.writeHead(404).end();
    } else if (compressed.has(extname(name)) && /\bbr\b/.test(String(incoming.headers["accept-encoding"]))) {
      // Compression blocks the server while it runs, so its result is stored and each file pays
      // for it once.
      file.packed ??= pack(file.body);
      const headers = { ...file.headers, "content-encoding": "br", vary: "accept-encoding" };
      outgoing.writeHead(200, headers).end(file.packed);
    } else {
      outgoing.writeHead(200, file.headers).end(file.body);
    }
  };

  const server = createServer((incoming, outgoing) => {
    if (!incoming.url?.startsWith("/net/")) {
      answerFile(incoming, outgoing);
      return;
    }
    answerNet(incoming, outgoing).catch((error: unknown) => {
      console.error(error);
      // Once headers are out the status can't change; cutting the connection is the only way left
      // to show the failure.
      if (outgoing.headersSent) outgoing.destroy();
      else outgoing.writeHead(500).end();
    });
  });
  return new Promise((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, "127.0.0.1", () => resolve(server));
  });
}
