/*
 * Checks values kept in the phone's storage: written and read back, left over in another shape,
 * and with a storage that fails.
 */
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { presentTexts } from "./presentTexts";
import { storedValue } from "./storedValue";

let phone: ReturnType<typeof fakePlatform>;
// A new fake phone for each test, so nothing stored by one is seen by the next.
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
});

test("a value comes back as it was written, until it is cleared", async () => {
  const seen = storedValue("seen", presentTexts);
  expect(await seen.read()).toEqual([]);
  await seen.write(["a", "b"]);
  // A second object with the same key reads the value, so it lives in the storage and not in the
  // object.
  expect(await storedValue("seen", presentTexts).read()).toEqual(["a", "b"]);
  await seen.clear();
  expect(await seen.read()).toEqual([]);
});

test("what an earlier version left counts as far as it fits", async () => {
  await phone.storage.setItem("seen", '["a",7,null,{"b":1}]');
  // presentTexts drops whatever is no text, and the rest still counts.
  expect(await storedValue("seen", presentTexts).read()).toEqual(["a"]);
});

test("reading says when the phone can't tell; writing and clearing never stand in the way", async () => {
  const seen = storedValue("seen", presentTexts);
  for (const call of [phone.storage.getItem, phone.storage.setItem, phone.storage.removeItem]) {
    call.mockRejectedValue(new Error("Full"));
  }
  await expect(seen.read()).rejects.toThrow("Full");
  // A rejection of either call would fail the test here, so no expect is needed.
  await seen.write(["a"]);
  await seen.clear();
});
