import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    root: fileURLToPath(new URL(".", import.meta.url)),
    include: ["*.e2e.ts"],
    globalSetup: "./server.ts",
    testTimeout: 180_000,
    hookTimeout: 60_000,
    // What a busy machine takes its time for still comes.
    expect: { poll: { timeout: 30_000 } },
    maxWorkers: 4,
  },
});
