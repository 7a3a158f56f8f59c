/*
 * Gives the install an id that outlasts a restart: `init` reads it from storage, or else makes and
 * stores a new one, and passes it on to the request headers.
 */
import { platform } from "../../platform";
import { setVisitorId } from "../api/defaultHeaders";
import { Log } from "../utils/Log";
import { uuid } from "../utils/uuid";

const STORAGE_KEY = "@ZarnAppStore:visitorId";

/** The id of this install, sent with every request. Empty when storage failed. */
export class Visitor {
  static ID = "";

  static async init(): Promise<void> {
    Visitor.ID = (await Visitor.getId()) || (await Visitor.setId());
    setVisitorId(Visitor.ID);
  }

  static async getId(): Promise<string> {
    try {
      return (await platform.storage.getItem(STORAGE_KEY)) ?? "";
    } catch (error) {
      Log.debug("Visitor id not read", error);
      return "";
    }
  }

  static async setId(): Promise<string> {
    try {
      const id = uuid();
      // An id that can't be stored is given up, as it would be another one at the next start.
      await platform.storage.setItem(STORAGE_KEY, id);
      return id;
    } catch (error) {
      Log.debug("Visitor id not stored", error);
      return "";
    }
  }
}
