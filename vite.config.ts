import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import { defineConfig } from "vitest/config";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  root: at("shell"),
  plugins: [react()],
  resolve: {
    alias: [{ find: /^react-native$/, replacement: at("shell/react-native.ts") }],
    mainFields: ["browser", "module", "main"],
    extensions: [".web.js", ".web.ts", ".web.tsx", ".mjs", ".js", ".ts", ".tsx", ".json"],
  },
  define: { __DEV__: "false", "process.env.NODE_ENV": JSON.stringify(process.env.NODE_ENV ?? "production") },
  build: { outDir: at("dist"), emptyOutDir: true, chunkSizeWarningLimit: 1500 },
  test: {
    root: at("."),
    environment: "jsdom",
    include: ["{src,marketplaces,platform,shell,backend,scripts}/**/*.test.{ts,tsx}"],
    setupFiles: [at("shell/testing/setup.ts")],
    server: { deps: { inline: [/react-native/, /flash-list/] } },
  },
});
