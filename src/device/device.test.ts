import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { FirestoreManager } from "./FirestoreManager";
import { ImageCache } from "./ImageCache";
import { ImageUtil } from "./ImageUtil";
import { Visitor } from "./Visitor";

let phone: FakePlatform;
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
});

test("an install keeps its visitor id, and does without one when storage fails", async () => {
  await Visitor.init();
  const { ID } = Visitor;
  expect(ID).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  await Visitor.init();
  expect(Visitor.ID).toBe(ID);
  phone.storage.getItem.mockRejectedValueOnce(new Error("Full"));
  phone.storage.setItem.mockRejectedValueOnce(new Error("Full"));
  await Visitor.init();
  expect(Visitor.ID).toBe("");
});

test("a user's document keeps the time of its first write", async () => {
  vi.useFakeTimers({ now: 0 });
  await FirestoreManager.push("tokens", { a: 1 });
  vi.setSystemTime(1000);
  await FirestoreManager.push("tokens", { a: 2 });
  vi.useRealTimers();
  expect(await FirestoreManager.get("tokens", "anonymous-1")).toMatchObject({
    a: 2,
    created_at: "1970-01-01T00:00:00.000Z",
    last_seen_at: "1970-01-01T00:00:01.000Z",
  });
});

test("the best picture format is found out once", async () => {
  phone.images.canDecode.mockImplementation(async (picture) => picture.startsWith("data:image/webp"));
  await ImageUtil.init();
  await ImageUtil.init();
  expect(phone.images.canDecode).toHaveBeenCalledTimes(2);
  expect(ImageUtil.getImageUrlWithFormatInQuery("https://cdn.zarn.example/a.png?w=1&format=jpg#x")).toBe(
    "https://cdn.zarn.example/a.png?format=webp#x",
  );
});

test("pictures are loaded ahead once, and again when that failed", async () => {
  phone.images.preload.mockRejectedValueOnce(new Error("Offline"));
  for (const urls of [["a"], ["a", "b"], ["b", "c"]]) await ImageCache.preloadNotCached(urls);
  expect(phone.images.preload.mock.calls).toEqual([[["a"]], [["a", "b"]], [["c"]]]);
  expect(phone.storage.items.get("CACHED_IMAGES")).toBe('["a","b","c"]');
});
