/*
 * Starts the app on this machine, either through Vite's development server with --dev or from a
 * finished build. The settings and the port are checked first, then packages are installed, and
 * only then is Vite or the built server imported, since neither need exist before.
 */
import { createServer } from "node:http";
import { join } from "node:path";
import { build, installPackages, root } from "./setup.mjs";

function stop(message) {
  console.error(message);
  process.exit(1);
}

const { PORT = "5173", BACKEND } = process.env;
const isDev = process.argv.includes("--dev");
const command = isDev ? "npm run dev" : "npm start";
const port = Number(PORT);
// PORT=http becomes NaN and PORT=5173.5 is no integer; both stop here, as 0 and 65536 do.
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  stop(`PORT must be a number up to 65535, not "${PORT}". For example: PORT=5174 ${command}`);
}
if (BACKEND) {
  const example = `like http://127.0.0.1:8080, not "${BACKEND}"`;
  // A text that is no URL leaves protocol undefined and gets the first message. So does
  // localhost:4000, which parses with "localhost:" as its protocol.
  const { protocol, pathname, search } = URL.canParse(BACKEND) ? new URL(BACKEND) : {};
  if (protocol !== "http:") stop(`BACKEND must begin with http://, ${example}`);
  if (pathname !== "/" || search) stop(`BACKEND must be an address without a path, ${example}`);
}

// Known at once, and not after minutes of installing and building.
await new Promise((resolve) => {
  const trial = createServer();
  trial.once("error", ({ code, message }) => {
    const reason = { EADDRINUSE: "taken", EACCES: "not yours to use" }[code];
    // If 5173 is taken this suggests 5174; for port 80 it also suggests 5174, not 81.
    const other = Math.max(port + 1, 5174);
    stop(reason ? `Port ${port} is ${reason}. Choose another: PORT=${other} ${command}` : message);
  });
  // The wait ends only once the trial server has closed, so the port is free again for the real
  // one.
  trial.listen(port, "127.0.0.1", () => trial.close(resolve));
});
installPackages();

if (isDev) {
  const vite = await import("vite");
  const server = await vite.createServer({
    configFile: join(root, "vite.config.ts"),
    server: { host: "127.0.0.1", port, strictPort: true },
  });
  await server.listen();
  console.log(`\n  The app, reloading as you edit:  http://127.0.0.1:${port}/`);
  console.log(`  The component gallery:           http://127.0.0.1:${port}/gallery\n`);
} else {
  await build();
  const { serve } = await import(join(root, "dist", "server", "serve.js"));
  await serve({ port, folder: join(root, "dist", "app") });
  console.log(`\n  The app:                http://127.0.0.1:${port}/`);
  console.log(`  The component gallery:  http://127.0.0.1:${port}/gallery\n`);
}
if (BACKEND) console.log(`  Its requests go to  ${BACKEND}\n`);
