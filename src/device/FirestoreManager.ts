/*
 * Writes a record of the anonymous user to the remote document store, under the uid of the
 * sign-in. `push` signs in, reads the document that is there and writes the new one. Failures of
 * either method stay inside it.
 */
import { platform } from "../../platform";
import { Visitor } from "./Visitor";

export const FirebaseAuthManager = {
  signInAnonymously: async (): Promise<string> => (await platform.documentStore.signInAnonymously()).uid,
};

/** Keeps one document per anonymous user in the remote document store. */
export const FirestoreManager = {
  async push(collection: string, data: Record<string, unknown>): Promise<void> {
    try {
      const id = await FirebaseAuthManager.signInAnonymously();
      if (!id) return;
      const visitorId = await Visitor.getId();
      // Read first to carry over `created_at`; without a document both dates are `now`.
      const existing = await FirestoreManager.get(collection, id);
      const now = new Date().toISOString();
      // The fields after the spread win over the same keys in `data`.
      await platform.documentStore.set(collection, id, {
        ...data,
        visitor_id: visitorId,
        created_at: existing?.created_at || now,
        last_seen_at: now,
      });
    } catch {
      // Nothing in the app waits for the document.
    }
  },

  async get(collection: string, id: string): Promise<Record<string, unknown> | null> {
    try {
      return id ? await platform.documentStore.get(collection, id) : null;
    } catch {
      return null;
    }
  },
};
