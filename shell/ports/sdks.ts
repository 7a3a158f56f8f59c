/*
 * Answers the app's SDK calls inside the browser. Reports to crash, analytics, attribution and
 * messaging services become entries made by the shared recorder, while questions to the
 * attribution service get fixed answers. The document store is different: it keeps its data in
 * local storage, so documents and the anonymous user can be read again after a restart.
 */
import type { Sdks } from "../../platform";
import { recorder } from "./events";
import { keyValueStorage } from "./storage";

/**
 * Holds both the user's id under "uid" and the documents under "collection/id"; the slash keeps a
 * document from taking the key of the id.
 */
const documents = keyValueStorage("documents");

/** The name and text of an error; the rest may hold headers and bodies of requests. */
const describe = (error: unknown) =>
  error instanceof Error ? { name: error.name, message: error.message } : String(error);

export const crashReporter: Sdks["crashReporter"] = {
  start: recorder("crashReporter", "start"),
  setUser: recorder("crashReporter", "setUser"),
  setTag: recorder("crashReporter", "setTag"),
  addBreadcrumb: recorder("crashReporter", "addBreadcrumb"),
  // The error is reduced before the recorder sees it, so fields attached to it, such as headers,
  // stay out of the list.
  captureException: (error) => recorder("crashReporter", "captureException")(describe(error)),
};

export const analytics: Sdks["analytics"] = {
  setUserId: recorder("analytics", "setUserId"),
  setUserProperties: recorder("analytics", "setUserProperties"),
  // The recorder is made anew for each call because the event's own name becomes the name of the
  // record.
  trackEvent: (name, parameters) => recorder("analytics", name)(parameters),
};

export const attribution: Sdks["attribution"] = {
  start: recorder("attribution", "start"),
  trackEvent: (event) => recorder("attribution", event.code)(event),
  setPushToken: recorder("attribution", "setPushToken"),
  addSessionCallbackParameter: recorder("attribution", "addSessionCallbackParameter"),
  removeSessionCallbackParameter: recorder("attribution", "removeSessionCallbackParameter"),
  addSessionPartnerParameter: recorder("attribution", "addSessionPartnerParameter"),
  removeSessionPartnerParameter: recorder("attribution", "removeSessionPartnerParameter"),
  appWillOpenUrl: recorder("attribution", "appWillOpenUrl"),
  // Nobody reaches a browser's page through an advertised installation: no campaign, no later link.
  getAttribution: async () => [{ trackerName: "Organic", network: "Organic" }],
  getDeferredDeeplink: async () => "",
  addListener: () => ({ remove() {} }),
};

export const messaging: Sdks["messaging"] = {
  start: recorder("messaging", "start"),
  changeUser: recorder("messaging", "changeUser"),
  addAlias: recorder("messaging", "addAlias"),
  setAttributes: recorder("messaging", "setAttributes"),
  logEvent: (name, properties) => recorder("messaging", name)(properties),
  registerPushToken: recorder("messaging", "registerPushToken"),
};

/**
 * A document that was never stored reads as the text "null" and so comes back as null.
 */
async function getDocument(collection: string, id: string): Promise<Record<string, unknown> | null> {
  return JSON.parse((await documents.getItem(`${collection}/${id}`)) ?? "null");
}

export const documentStore: Sdks["documentStore"] = {
  async signInAnonymously() {
    // The first sign-in makes the id and later ones find it again, until the storage is cleared.
    const uid = (await documents.getItem("uid")) ?? crypto.randomUUID();
    await documents.setItem("uid", uid);
    return { uid };
  },
  async set(collection, id, fields) {
    // Only the top level is merged: { a: 1, b: { c: 1 } } set with { b: { d: 2 } } becomes { a: 1,
    // b: { d: 2 } }. A missing document adds nothing.
    const merged = { ...(await getDocument(collection, id)), ...fields };
    await documents.setItem(`${collection}/${id}`, JSON.stringify(merged));
  },
  get: getDocument,
};
