import { join } from "node:path";
import { build, installPackages, root } from "./setup.mjs";

installPackages();
const port = Number(process.env.PORT ?? 5173);

function explain(error) {
  if (error.code === "EADDRINUSE" || /already in use/.test(error.message)) {
    console.error(`Port ${port} is taken. Stop what uses it, or choose another: PORT=${port + 1} npm start`);
  } else {
    console.error(error);
  }
  process.exit(1);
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
  if (process.env.BACKEND) console.log(`  Its requests go to  ${process.env.BACKEND}\n`);
}
