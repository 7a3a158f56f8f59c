/*
 * Checks that system, build and availability check must all agree before a phone counts as Huawei,
 * and that a check which is missing or fails leaves the flag false.
 */
import { Platform } from "react-native";
import { afterEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { FlavorManager, FlavorPackagesProvider } from "./FlavorManager";

const { OS } = Platform;
// init returns early or catches without touching the flag, so the true of the first row would
// otherwise still stand in the second, whose check rejects.
afterEach(() => {
  Object.assign(Platform, { OS });
  Object.assign(FlavorPackagesProvider, { HMSAvailability: undefined });
  FlavorManager.isHuawei = false;
});

test.each([
  ["android", true, async () => true, true],
  ["android", true, async () => Promise.reject(new Error("old services")), false],
  ["android", true, undefined, false],
  ["android", false, async () => true, false],
  ["ios", true, async () => true, false],
])("on %s, built for Huawei: %s", async (system, isFlavour, HMSAvailability, isHuawei) => {
  const phone = fakePlatform();
  phone.application.isHuaweiFlavour.mockResolvedValue(isFlavour);
  providePlatform(phone);
  Object.assign(Platform, { OS: system });
  Object.assign(FlavorPackagesProvider, { HMSAvailability });
  await FlavorManager.init();
  expect(FlavorManager.isHuawei).toBe(isHuawei);
});
