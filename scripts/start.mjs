import { join } from "node:path";
import { build, installPackages, root } from "./setup.mjs";

function stop(message) {
  console.error(message);
  process.exit(1);
}

const { PORT = "5173", BACKEND } = process.env;
const port = Number(PORT);
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  stop(`PORT must be a number up to 65535, not "${PORT}". For example: PORT=5174 npm start`);
}
if (BACKEND && !(URL.canParse(BACKEND) && new URL(BACKEND).protocol === "http:")) {
  stop(`BACKEND must be an address like http://127.0.0.1:8080, not "${BACKEND}"`);
}
installPackages();

function explain(error) {
  if (error.code === "EADDRINUSE" || /already in use/.test(error.message)) {
    stop(`Port ${port} is taken. Stop what uses it, or choose another: PORT=${port + 1} npm start`);
  }
  if (error.code === "EACCES") stop(`Port ${port} is not yours to use. Choose another: PORT=5174 npm start`);
  stop(error);
}

if (process.argv.includes("--dev")) {
  const vite = await import("vite");
  const server = await vite.createServer({
    configFile: join(root, "vite.config.ts"),
    server: { host: "127.0.0.1", port, strictPort: true },
  });
  await server.listen().catch(explain);
  console.log(`\n  The app, reloading as you edit:  http://127.0.0.1:${port}/`);
  console.log(`  The component gallery:           http://127.0.0.1:${port}/gallery\n`);
} else {
  await build();
  const { serve } = await import(join(root, "dist", "server", "serve.js"));
  await serve({ port, folder: join(root, "dist", "app") }).catch(explain);
  console.log(`\n  The app:                http://127.0.0.1:${port}/`);
  console.log(`  The component gallery:  http://127.0.0.1:${port}/gallery\n`);
}
if (BACKEND) console.log(`  Its requests go to  ${BACKEND}\n`);
