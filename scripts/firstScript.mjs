// Prints the KiB of script, as they are served, that the page asks for by itself: the first home waits for them.
import { join } from "node:path";
import { brotliCompressSync, constants } from "node:zlib";
import { build } from "vite";
import { root } from "./setup.mjs";

const configFile = join(root, "vite.config.ts");
const { output } = await build({ configFile, logLevel: "error", build: { write: false } });
const page = output.find(({ fileName }) => fileName.endsWith("index.html"));
const params = { [constants.BROTLI_PARAM_QUALITY]: 6 };
const sizes = output
  .filter(({ type, fileName }) => type === "chunk" && page.source.includes(fileName))
  .map(({ code }) => brotliCompressSync(code, { params }).length);
console.log(Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1024));
