/*
 * Serves a fixed set of MP4 files from the media folder, whole or in part. A file is read from
 * disk on its first request and kept in memory, and later answers are cut from that buffer.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { type BackendAnswer, type Call, notFound } from "../http";
import { mediaFolder } from "./assets";

const names = new Set([
  "showreel.mp4",
  "intro-zarn-en.mp4",
  "intro-zarn-ar.mp4",
  "intro-zarn-uae.mp4",
  "intro-daily.mp4",
  "intro-food.mp4",
  "market.mp4",
  "match-highlights.mp4",
  "match-goal.mp4",
  "match-save.mp4",
]);
const videos = new Map<string, Buffer>();

/** Players ask for a part at a time. */
export function video({ rest, headers }: Call): BackendAnswer {
  // Checked before the path is joined, so only listed names reach the disk.
  if (!names.has(rest)) throw notFound();
  const whole = videos.get(rest) ?? readFileSync(join(mediaFolder(), rest));
  videos.set(rest, whole);
  const common = {
    "content-type": "video/mp4",
    "accept-ranges": "bytes",
    "cache-control": "public, max-age=3600",
  };
  // Other forms, such as "bytes=-500" or several ranges, get the whole file with status 200.
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? "") ?? [];
  if (first === undefined) return { status: 200, headers: common, body: whole };
  const start = Number(first);
  // The end is inclusive and held to the file: of 1000 bytes, "bytes=900-2000" yields 900 to 999.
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
