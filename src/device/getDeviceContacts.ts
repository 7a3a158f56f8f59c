import { type Contact, platform } from "../../platform";

export interface DeviceContacts {
  data: readonly Contact[];
  isAccessEnabled: boolean;
}

/** Asks the customer when the phone wants that. */
export async function getDeviceContacts(): Promise<DeviceContacts> {
  if ((await platform.permissions.request("contacts")) !== "granted") {
    return { data: [], isAccessEnabled: false };
  }
  return { data: await platform.contacts.getAll(), isAccessEnabled: true };
}

/** Never asks the customer. */
export const hasAllowedContactsAccess = async (): Promise<boolean> =>
  (await platform.permissions.check("contacts")) === "granted";
