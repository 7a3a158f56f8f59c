/*
 * Checks how a server configuration becomes the app's settings: which fallbacks apply, that no
 * value of an earlier configuration lingers, and that nulls in the grocery settings are dropped.
 * The first two tests drive the reducer directly; the last one goes through the service with a
 * fake platform and server.
 */
import { expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakeServer } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { StoreActions } from "../store/StoreActions";
import { SettingsService } from "./SettingsService";
import { SettingsActions, settingsReducer } from "./settings";

/**
 * An undefined state and an unknown action type make the reducer give its initial state.
 */
const initial = settingsReducer(undefined, { type: "" });

test("missing and false-like entries fall back", () => {
  const settings = settingsReducer(
    initial,
    SettingsActions.getSettingsSuccess({
      country: { code: "AE", wallet_topoup_enabled: true },
      version: 0,
      update_required: null,
      ab_tests: null,
    }),
  );
  expect(settings).toMatchObject({
    version: 1,
    updateRequired: false,
    abTests: {},
    dynamicPdpUsps: [],
    appPermissions: { trackingAuthorization: false, notificationSettingsEnabled: false },
    country: { code: "AE", walletTopUpEnabled: true, freeShippingMin: undefined },
  });
  // Only the initial state has empty strings here; a loaded configuration without `cdn` leaves the
  // templates undefined.
  expect(settings.cdn.base).toBeUndefined();
  expect(initial.cdn.base).toBe("");
});

test("a configuration replaces the one before it entirely, and may lack its country", () => {
  const first = settingsReducer(
    initial,
    SettingsActions.getSettingsSuccess({ country: { code: "SA" }, customer_care_number: "800", version: 3 }),
  );
  // An empty configuration after a full one: the country "SA", the number "800" and version 3 must
  // all be gone.
  const second = settingsReducer(first, SettingsActions.getSettingsSuccess({}));
  expect(second.country).toEqual(initial.country);
  expect([second.customerCareNumber, second.version]).toEqual([undefined, 1]);
  expect(settingsReducer(first, StoreActions.reset())).toEqual(initial);
});

test("what the groceries' own settings hold as null leaves the shop's configuration as it is", async () => {
  providePlatform(fakePlatform());
  fakeServer({ "order/config/get": { version: 2, country: null, customer_care_number: null } });
  // A null that came through would overwrite the shop's value once the two are joined, so only
  // `version` may remain.
  expect((await SettingsService.getGrocerySettings()).data).toEqual({ version: 2 });
});
