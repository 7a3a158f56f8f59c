import { badRequest, isRecord, json, type Routes, readJson } from "./http";

const done = { status: 204, headers: { "cache-control": "no-store" }, body: "" };

/** Takes the app's events and keeps none: the device panel shows what was sent. */
export const routes: Routes = {
  "GET /init": () => json({}),
  "POST /track/v2/*": (call) => {
    const batch = readJson(call);
    const isEvent = (event: unknown) =>
      isRecord(event) && typeof event.ev === "string" && typeof event.ts === "number" && isRecord(event.em);
    if (!Array.isArray(batch) || !batch.every(isEvent)) throw badRequest("Those events can't be read.");
    return done;
  },
};
