/*
 * Hands a screen the phone's contacts, and the press that asks for them. On mounting, and whenever
 * the app turns active again, access is looked up and the contacts are read if it is there.
 * `share` reads them on the first press, and on later ones shows an alert that leads to the
 * settings; a stored flag tells the two apart.
 */
import { useCallback, useEffect, useState } from "react";
import { Alert, AppState } from "react-native";
import { type Contact, platform } from "../../../platform";
import { getDeviceContacts, hasAllowedContactsAccess } from "../../../src/device/getDeviceContacts";
import { I18n } from "../../../src/i18n/I18n";
import { useIsHere } from "../../../src/utils/useIsHere";

const FLAG = "isFirstTimeSharingContacts";

function pointToSettings(): void {
  Alert.alert(
    I18n.t("money_share_contacts"),
    I18n.t("money_share_contacts_alert_title"),
    [
      { text: I18n.t("common_cancel"), style: "cancel" },
      {
        text: I18n.t("money_contacts_alert_button"),
        onPress: () => void platform.permissions.openSettings().catch(() => undefined),
      },
    ],
    { cancelable: false },
  );
}

/** The phone's address book. The phone itself asks the customer once; later only its settings open it. */
export function usePhoneBook() {
  /** None without the customer's consent. */
  const [contacts, setContacts] = useState<readonly Contact[]>();
  const isHere = useIsHere();

  const read = useCallback(async () => {
    const { data, isAccessEnabled } = await getDeviceContacts();
    if (isAccessEnabled && isHere()) setContacts(data);
  }, [isHere]);

  const share = async () => {
    const wasAsked = await platform.storage.getItem(FLAG).catch(() => null);
    if (wasAsked) return pointToSettings();
    // Stored before the contacts are read, so a first press counts even if the reading fails. A
    // flag that can't be read counts as not set.
    await platform.storage.setItem(FLAG, "true").catch(() => undefined);
    await read().catch(() => undefined);
  };

  // Who agreed before, or does so in the settings, isn't asked again.
  useEffect(() => {
    const look = async () => {
      if (await hasAllowedContactsAccess()) await read();
    };
    const lookSafely = () => void look().catch(() => undefined);
    lookSafely();
    // Whoever allows access in the settings comes back to an active app, so the list fills without
    // another press.
    const subscription = AppState.addEventListener("change", (state) => state === "active" && lookSafely());
    return () => subscription.remove();
  }, [read]);

  return { contacts, share };
}
