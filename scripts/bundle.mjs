// Proves that the app's sources stand without a browser: bundles them as the phones' shells do.
import { mkdirSync } from "node:fs";
import { join } from "node:path";
import Metro from "metro";
import { root } from "./setup.mjs";

const platform = process.argv[2];
const out = join(root, "dist", "phones", platform);
mkdirSync(out, { recursive: true });
const config = await Metro.loadConfig({ config: join(root, "metro.config.cjs"), cwd: root });
await Metro.runBuild(config, {
  entry: "src/app/index.ts",
  platform,
  dev: false,
  minify: false,
  out: join(out, "app"),
});
process.exit(0);
