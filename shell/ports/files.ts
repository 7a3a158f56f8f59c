/*
 * Gives the app a file system on top of the browser's Cache storage. A download is stored under a
 * key made from its path, and readFile, exists and remove find it by the same key. Uploads go the
 * other way: a body that names a file is read first and sent as its content.
 */
import type { FileAnswer, FileTransfer } from "../../platform";

const bare = (path: string) => path.replace(/^file:\/\//, "");
const folder = () => caches.open("files");
const key = (path: string) => `/files/${encodeURIComponent(bare(path))}`;

/** What lies under a path of the phone, or behind a picked photo's address. */
export async function readFile(path: string): Promise<Blob> {
  // These addresses carry or point to their content themselves and are never looked up in the
  // cache.
  if (/^(?:blob|data):/.test(path)) return (await fetch(path)).blob();
  const file = await (await folder()).match(key(path));
  if (!file) throw new Error(`No file at ${path}`);
  return file.blob();
}

async function toBase64(content: Blob): Promise<string> {
  const reader = new FileReader();
  await new Promise((resolve, reject) => {
    reader.onload = resolve;
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
  // Drops the prefix of the data URL: "data:text/plain;base64,SGk=" becomes "SGk=".
  return String(reader.result).replace(/^[^,]*,/, "");
}

export const clearFiles = () => caches.delete("files");

export const files: FileTransfer = {
  async fetch({ method, url, headers, body, timeout }, { path } = {}): Promise<FileAnswer> {
    const answer = await fetch(url, {
      method,
      headers,
      body: typeof body === "object" ? await readFile(body.filePath) : body,
      signal: timeout ? AbortSignal.timeout(timeout) : undefined,
    });
    // A response body can be read only once, so the blob is kept to serve the cache, text() and
    // base64().
    const content = await answer.blob();
    if (path) await (await folder()).put(key(path), new Response(content));
    return {
      path: () => path ?? "",
      info: () => ({ status: answer.status, headers: Object.fromEntries(answer.headers) }),
      text: () => content.text(),
      base64: () => toBase64(content),
    };
  },
  dirs: { DocumentDir: "/documents", PictureDir: "/pictures" },
  exists: async (path) => (await (await folder()).match(key(path))) !== undefined,
  async remove(path) {
    await (await folder()).delete(key(path));
  },
};
