import { Alert, Platform } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type PermissionState, providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { getDeviceContacts } from "./getDeviceContacts";
import { PermissionsProvider } from "./PermissionsProvider";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
let phone: FakePlatform;

beforeEach(() => {
  alert.mockClear();
  phone = fakePlatform();
  providePlatform(phone);
});
afterEach(() => void Object.assign(Platform, { OS: "ios" }));

type Answer = PermissionState | "no answer";

test.each<[found: Answer, answered: Answer, ios: string, android: string]>([
  ["granted", "denied", "camera", "camera"],
  ["denied", "granted", "camera", "camera"],
  ["denied", "denied", "nothing", "settings"],
  ["denied", "no answer", "failure", "failure"],
  ["blocked", "granted", "settings", "settings"],
  ["limited", "granted", "settings", "settings"],
  ["unavailable", "granted", "failure", "failure"],
  ["no answer", "granted", "failure", "failure"],
])("a camera that is %s, then %s: %s on iOS, %s on Android", async (found, answered, ios, android) => {
  const say = async (answer: Answer) => {
    if (answer === "no answer") throw new Error(answer);
    return answer;
  };
  phone.permissions.check.mockImplementation(() => say(found));
  phone.permissions.request.mockImplementation(() => say(answered));
  for (const [OS, expected] of [
    ["ios", ios],
    ["android", android],
  ]) {
    Object.assign(Platform, { OS });
    alert.mockClear();
    let outcome = "nothing";
    await PermissionsProvider.requestCamera(() => {
      outcome = "camera";
    });
    const buttons = alert.mock.lastCall?.[2];
    if (alert.mock.lastCall) outcome = buttons ? "settings" : "failure";
    expect([OS, outcome]).toEqual([OS, expected]);
  }
});

test("contacts are read only with the customer's consent", async () => {
  phone.permissions.request.mockResolvedValueOnce("denied");
  expect(await getDeviceContacts()).toEqual({ data: [], isAccessEnabled: false });
  expect(phone.contacts.getAll).not.toHaveBeenCalled();
  expect(await getDeviceContacts()).toEqual({ data: [], isAccessEnabled: true });
});
