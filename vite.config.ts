import { relative } from "node:path";
import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** A package's own version for browsers comes first. */
const extensions = [".web.js", ".web.ts", ".web.tsx", ".mjs", ".js", ".ts", ".tsx", ".json"];

/** Under `npm run dev` the same code answers /net/ as in the built server, and reloads with it. */
const net: Plugin = {
  name: "net",
  configureServer(server) {
    server.middlewares.use(async (incoming, outgoing, next) => {
      if (!incoming.url?.startsWith("/net/")) return next();
      try {
        const { answerNet } = await server.ssrLoadModule(at("scripts/net.ts"));
        await answerNet(incoming, outgoing);
      } catch (error) {
        next(error);
      }
    });
  },
};

/**
 * Components are replaced in place. Anything else holds state that the running app was started with (texts,
 * the store, the ports): a second copy of such a module would know none of it, so the page starts again.
 */
const restart: Plugin = {
  name: "restart",
  handleHotUpdate({ file, server }) {
    if (/\.(tsx|css)$/.test(file)) return undefined;
    server.ws.send({ type: "full-reload" });
    return [];
  },
};

/** The icons of the first home, which would otherwise be asked for just when its pictures are. */
const firstIcons = ["arrows", "controls", "delivery", "money", "shopping", "tabs/seal-percent"];

/** What runs until the first home shows. */
const firstModules = [
  "shell/main.tsx",
  "src/app/index.ts",
  "src/app/modules.ts",
  "src/app/splash/SplashScreen/index.ts",
  "src/home/HomeScreen/index.ts",
  ...firstIcons.map((name) => `src/theme/glyphs/${name}.json`),
].map(at);
/** With all that they import. */
const needed = new Set<string>();
/** What comes right after that home, and all that it imports. */
const features = new Set<string>();

const start: Plugin = {
  name: "start",
  buildEnd() {
    const addTo = (found: Set<string>) => (id: string) => {
      if (found.has(id)) return;
      found.add(id);
      this.getModuleInfo(id)?.importedIds.forEach(addTo(found));
    };
    firstModules.forEach(addTo(needed));
    addTo(features)(at("src/app/features.ts"));
  },
  transformIndexHtml: {
    order: "post",
    /** The app and its first home load while the shell starts, not one after the other. */
    handler(html, { bundle = {}, filename }) {
      if (!filename.endsWith("shell/index.html")) return [];
      const wanted = new Set<string>();
      const add = (name: string) => {
        const chunk = bundle[name];
        if (chunk?.type !== "chunk" || wanted.has(name)) return;
        wanted.add(name);
        chunk.imports.forEach(add);
      };
      for (const [name, chunk] of Object.entries(bundle)) {
        if (chunk.type === "chunk" && firstModules.includes(chunk.facadeModuleId ?? "")) add(name);
      }
      const missing = [...wanted].filter((name) => !html.includes(name));
      return missing.map((name) => ({
        tag: "link",
        attrs: { rel: "modulepreload", crossorigin: true, href: `/${name}` },
        injectTo: "head" as const,
      }));
    },
  },
};

const floors =
  /[\\/](node_modules|platform|src[\\/](analytics|api|cms|device|i18n|kit|links|marketplace|navigation|store|theme|utils))[\\/]/;

/** "food" for a file of `marketplaces/food/`. The project itself may lie below another `src/`. */
const featureOf = (id: string) =>
  /^(?:marketplaces|src)[\\/](\w+)[\\/]/.exec(relative(at("."), id))?.[1] ?? null;

/**
 * What many screens stand on comes in three files, not in dozens. The first has only what the home needs, so that it
 * does not grow with the features. What only the screens of one feature share comes in one file for each feature.
 */
const groups = [
  { name: "first", test: (id: string) => needed.has(id), minShareCount: 2 },
  { name: "features", test: (id: string) => features.has(id) && !needed.has(id) },
  { name: "shared", test: (id: string) => floors.test(id) && !needed.has(id), minShareCount: 4 },
  {
    name: featureOf,
    debugName: "a file for each feature",
    test: (id: string) => !needed.has(id) && !features.has(id),
    minShareCount: 2,
  },
];

export default defineConfig(({ mode }) => {
  if (mode === "server") {
    return {
      root: at("."),
      build: {
        ssr: at("scripts/serve.ts"),
        outDir: at("dist/server"),
        rollupOptions: { output: { entryFileNames: "serve.js" } },
      },
    };
  }
  const isGallery = mode === "gallery";
  return {
    root: at("shell"),
    plugins: [react(), net, restart, start],
    resolve: {
      alias: [
        { find: /^react-native$/, replacement: at("shell/react-native.ts") },
        // Node's build can't load where test files share a worker.
        ...(mode === "test"
          ? [{ find: /^axios$/, replacement: at("node_modules/axios/dist/esm/axios.js") }]
          : []),
      ],
      mainFields: ["browser", "module", "main"],
      extensions,
    },
    optimizeDeps: { rolldownOptions: { resolve: { extensions } } },
    server: { fs: { allow: [at(".")] } },
    define: { __DEV__: "false", global: "globalThis" },
    build: {
      outDir: at("dist/app"),
      // The gallery joins the built app, whose own files are the same without it.
      emptyOutDir: !isGallery,
      assetsDir: isGallery ? "assets/gallery" : "assets",
      chunkSizeWarningLimit: 1500,
      rolldownOptions: {
        input: at(isGallery ? "shell/gallery.html" : "shell/index.html"),
        output: { codeSplitting: { groups } },
      },
    },
    test: {
      root: at("."),
      environment: "jsdom",
      testTimeout: 30_000,
      expect: { poll: { timeout: 10_000 } },
      // A worker keeps what its files have loaded. It starts afresh before several runs fill the machine.
      vmMemoryLimit: "800MB",
      include: ["{src,marketplaces,platform,shell,backend,scripts}/**/*.test.{ts,tsx}"],
      setupFiles: [at("shell/testing/setup.ts")],
      server: { deps: { inline: [/react-native/] } },
    },
  };
});
