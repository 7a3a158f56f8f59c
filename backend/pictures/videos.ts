import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { type BackendAnswer, type Call, notFound } from "../http";

/** The code may run from here or from the built server; the videos stay where they are. */
function mediaFolder(): string {
  let folder = dirname(fileURLToPath(import.meta.url));
  while (!existsSync(join(folder, "backend/media")) && folder !== dirname(folder)) folder = dirname(folder);
  return join(folder, "backend/media");
}

const names = new Set([
  "showreel.mp4",
  "intro-zarn-en.mp4",
  "intro-zarn-ar.mp4",
  "intro-zarn-uae.mp4",
  "intro-daily.mp4",
  "intro-food.mp4",
]);
const videos = new Map<string, Buffer>();

/** Players ask for a part at a time. */
export function video({ rest, headers }: Call): BackendAnswer {
  if (!names.has(rest)) throw notFound();
  const whole = videos.get(rest) ?? readFileSync(join(mediaFolder(), rest));
  videos.set(rest, whole);
  const common = {
    "content-type": "video/mp4",
    "accept-ranges": "bytes",
    "cache-control": "public, max-age=3600",
  };
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? "") ?? [];
  if (first === undefined) return { status: 200, headers: common, body: whole };
  const start = Number(first);
  const end = Math.min(last ? Number(last) : whole.length - 1, whole.length - 1);
  if (start > end) {
    return { status: 416, headers: { ...common, "content-range": `bytes */${whole.length}` }, body: "" };
  }
  return {
    status: 206,
    headers: { ...common, "content-range": `bytes ${start}-${end}/${whole.length}` },
    body: whole.subarray(start, end + 1),
  };
}
