/*
 * Starts the built server once on a free port, hands its address to the tests through Vitest's
 * `provide`, and returns the function that stops it afterwards.
 */
import type { Server } from "node:http";
import type { AddressInfo } from "node:net";
import { fileURLToPath } from "node:url";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    address: string;
  }
}

const built = (path: string) => fileURLToPath(new URL(`../dist/${path}`, import.meta.url));

/** The production build, served as `npm start` does, for all end-to-end tests. */
export default async function setup(project: TestProject) {
  const { serve } = (await import(built("server/serve.js"))) as typeof import("../scripts/serve");
  const server: Server = await serve({ port: 0, folder: built("app") });
  project.provide("address", `http://127.0.0.1:${(server.address() as AddressInfo).port}`);
  // close() alone refuses new connections but lets active ones run on, which could hold up the end
  // of the run.
  return () => {
    server.closeAllConnections();
    server.close();
  };
}
