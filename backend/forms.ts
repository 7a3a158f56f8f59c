import { type BackendRequest, badRequest } from "./http";

/** A part of a form: a text, or a file. */
interface Part {
  name: string;
  content: Buffer;
}

/** The parts of a form with files, in their order. */
export function readForm({ body, headers }: BackendRequest): Part[] {
  const boundary = /boundary="?([^";]+)/.exec(headers["content-type"] ?? "")?.[1];
  if (!boundary) throw badRequest();
  const line = `--${boundary}`;
  const parts: Part[] = [];
  let start = body.indexOf(line);
  while (start >= 0) {
    const end = body.indexOf(`\r\n${line}`, start);
    const head = body.indexOf("\r\n\r\n", start);
    if (end < 0 || head < 0 || head > end) break;
    const name = / name="([^"]*)"/.exec(body.subarray(start, head).toString())?.[1];
    if (name === undefined) throw badRequest();
    parts.push({ name, content: body.subarray(head + 4, end) });
    start = end + 2;
  }
  return parts;
}
