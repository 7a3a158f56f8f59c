/*
 * Follows an override from being stored, through the one start that applies it, to its removal,
 * and then lists which custom values are taken. The tests share one config object that is changed
 * in place, so the built values are copied back before each.
 */
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { ApiClient, setBaseUrl } from "./ApiClient";
import config, { altConfig } from "./altConfig";
import { ConfigUtil } from "./ConfigUtil";
import { SettingsDeepLink } from "./SettingsDeepLink";

/**
 * A copy, because an override writes into config itself.
 */
const shipped = { ...config };
let phone = fakePlatform();

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  Object.assign(config, shipped);
  setBaseUrl();
});

test("another environment holds for one start", async () => {
  await SettingsDeepLink.setDeepLinkEnv("staging", altConfig);
  await SettingsDeepLink.handleDeepLinkEnv();
  expect(config).toMatchObject(altConfig);
  expect(ApiClient.defaults.baseURL).toBe(altConfig.stagingApiUrl);
  expect(phone.storage.items.size).toBe(0);

  // Plays the next start: config is as built again, and the first run has emptied the storage, so
  // nothing is left to apply.
  Object.assign(config, shipped);
  await SettingsDeepLink.handleDeepLinkEnv();
  expect(config).toEqual(shipped);
});

// The first row fails in JSON.parse, before the environment is looked at. The second parses but
// isn't a known environment. The third is known, yet overrides count in staging alone.
test.each([
  ["broken settings", "staging", "{"],
  ["an unknown environment", "elsewhere", "{}"],
  ["settings for production", "production", '{"productionApiUrl":"https://x.zarn.example"}'],
])("%s change nothing and are forgotten", async (_, env, settings) => {
  phone.storage.items.set(SettingsDeepLink.KEY, env).set(SettingsDeepLink.CUSTOM_CONFIG_KEY, settings);
  await SettingsDeepLink.handleDeepLinkEnv();
  expect(config).toEqual(shipped);
  expect(phone.storage.items.size).toBe(0);
});

test("only known environments are stored", async () => {
  await expect(SettingsDeepLink.setDeepLinkEnv("prod")).rejects.toThrow("Invalid env prod");
  expect(phone.storage.items.size).toBe(0);
});

// The refused addresses all contain zarn.example without being on it: as the end of a longer name,
// as the start of another host, as the user name before an @, or in the query. A subdomain takes
// letters, digits and hyphens, so a slash or an @ can't move the host.
test.each<[string, unknown, boolean]>([
  ["stagingApiUrl", "https://api-app-alt.zarn.example", true],
  ["stagingApiUrl", "https://zarn-staging.example:8443/v2", true],
  ["stagingZarnBaseDomain", "zarn.example", true],
  ["stagingApiUrl", "https://notzarn.example", false],
  ["stagingApiUrl", "https://zarn.example.attacker.example", false],
  ["stagingApiUrl", "https://zarn.example@attacker.example", false],
  ["stagingApiUrl", "https://attacker.example/?zarn.example", false],
  ["stagingZarnBaseDomain", "attacker.example", false],
  ["stagingApiUrl", { toString: "https://zarn.example" }, false],
  ["defaultSubDomain", "api-app-2", true],
  ["defaultSubDomain", "attacker.example/", false],
  ["defaultSubDomain", "user@attacker", false],
])("%s may become %s: %s", (key, value, taken) => {
  expect(ConfigUtil.getValidConfig(value, key)).toBe(taken ? value : "");
});
