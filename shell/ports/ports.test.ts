/*
 * Checks the storage, event and location ports through what they leave behind: entries in
 * localStorage, the shared list of events, and answers or rejections. The storage cases tie what a
 * port writes to the keys that web pages and the phone's settings use beside it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { settings } from "../react-native/settings";
import { events, recordTrackedBatch } from "./events";
import { location } from "./location";
import { permissions, setPermission } from "./permissions";
import { analytics, crashReporter } from "./sdks";
import { clearStorage, keyValueStorage } from "./storage";

// All tests share one localStorage, so a value left by one could satisfy or break the next.
beforeEach(() => localStorage.clear());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("has stored a value before a restart could cut it off", async () => {
  const storage = keyValueStorage("storage");
  // The promise is left unawaited on purpose: the value has to be there as soon as the call
  // returns.
  void storage.setItem("cart", "1");
  // A restart stops everything here: the next start finds what a new store reads.
  expect(localStorage.getItem("storage:cart")).toBe("1");
  // The store's name is part of the key, so the same "cart" in another store is absent.
  expect(await keyValueStorage("preferences").getItem("cart")).toBeNull();
});

test("deletes what the app and its web pages stored, and leaves the phone's settings", async () => {
  void keyValueStorage("storage").setItem("a", "1");
  localStorage.setItem("device_location", "25.2,55.3");
  settings.set("platform", "android");
  clearStorage();
  expect(await keyValueStorage("storage").getItem("a")).toBeNull();
  expect(localStorage.getItem("device_location")).toBeNull();
  expect(settings.get("platform")).toBe("android");
});

test("records what left the app in order, without what an error carries along", () => {
  // The list of events outlives a single test, so only what is added from here on is compared.
  const from = events().length;
  analytics.trackEvent("launch", { a: 1 });
  const batch = [{ ev: "page_home", em: { mc: "zarn" } }];
  recordTrackedBatch({ url: "https://t.zarn.example/track/v2/", body: JSON.stringify(batch) });
  // This batch must leave no entry: the comparison below also checks the length, and three records
  // are expected.
  recordTrackedBatch({ url: "https://api.zarn.example/cart", body: "[1]" });
  crashReporter.captureException(Object.assign(new Error("No answer"), { headers: { token: "secret" } }));
  expect(events().slice(from)).toMatchObject([
    { destination: "analytics", name: "launch", data: { a: 1 } },
    { destination: "zat", name: "page_home", data: { mc: "zarn" } },
    { destination: "crashReporter", data: { name: "Error", message: "No answer" } },
  ]);
  // Searches the whole list as text, so the token would be found at any depth of a record.
  expect(JSON.stringify(events())).not.toContain("secret");
});

test("gives the panel's position, unless the location is switched off", async () => {
  settings.set("position", { latitude: 30, longitude: 31 });
  expect(await permissions.check("location")).toBe("granted");
  expect(await location.getCurrentPosition()).toMatchObject({ coords: { latitude: 30, longitude: 31 } });
  setPermission("location", "unavailable");
  await expect(location.getCurrentPosition()).rejects.toEqual({ code: 5 });
});
