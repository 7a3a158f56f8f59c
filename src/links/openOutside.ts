import { Linking } from "react-native";

/** Mailboxes and phone numbers, which no page of the app can show. */
export const isForPhone = (address: string): boolean => /^(?:mailto|tel):/i.test(address);

/** Servers name pages, maps and chats; anything else is not for the phone to open. */
export function openOutside(address = ""): void {
  if (/^(https?|geo|maps|comgooglemaps|whatsapp|tel|mailto|zarn):/i.test(address)) {
    Linking.openURL(address).catch(() => undefined);
  }
}
