/*
 * Gathers the single ports into the one object that the app receives as its platform. Most are
 * ready-made modules passed on as they are; a few are built here, such as the two stores and the
 * two chats, which share an implementation and differ in name or title. Calling createPorts also
 * installs the network, so it does more than return a value.
 */
import type { Platform } from "../../platform";
import { installNetwork } from "../network";
import { vibrate } from "../react-native/Vibration";
import { applePay } from "./applePay";
import { application } from "./application";
import { arViewer } from "./arViewer";
import { supportChat } from "./chat";
import { clipboard } from "./clipboard";
import { connection } from "./connection";
import { contacts } from "./contacts";
import { deviceInfo } from "./deviceInfo";
import { recordTrackedBatch } from "./events";
import { files } from "./files";
import { images } from "./images";
import { location } from "./location";
import { fetchMessages } from "./messages";
import { permissions } from "./permissions";
import { photos } from "./photos";
import { cloudMessaging, notifications } from "./push";
import { analytics, attribution, crashReporter, documentStore, messaging } from "./sdks";
import { sharing } from "./sharing";
import { keyValueStorage } from "./storage";
import { views } from "./views";

/** Every port of the phone but the navigation host. From now on the page's requests reach the back end. */
export function createPorts(): Omit<Platform, "navigation"> {
  // The first callback gets requests to look through for tracking batches. The second starts
  // fetching the shop's messages and drops the promise, so the network layer doesn't wait for
  // them.
  installNetwork(recordTrackedBatch, () => void fetchMessages());
  return {
    storage: keyValueStorage("storage"),
    preferences: keyValueStorage("preferences"),
    application,
    deviceInfo,
    permissions,
    location,
    contacts,
    sharing,
    clipboard,
    haptics: { trigger: () => vibrate(10) },
    photos,
    files,
    images,
    connection,
    arViewer,
    random: { bytes: (count) => crypto.getRandomValues(new Uint8Array(count)) },
    crashReporter,
    analytics,
    attribution,
    messaging,
    notifications,
    cloudMessaging,
    documentStore,
    zendeskChat: supportChat(["Chat with us", "تحدث معنا"]),
    freshdeskChat: supportChat(["Help centre", "مركز المساعدة"]),
    applePay,
    views,
  };
}
