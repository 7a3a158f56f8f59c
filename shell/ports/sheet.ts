/*
 * Builds a sheet with a titled header and the caller's content, and the buttons that serve as its
 * rows. The header's button, the dialog's back action and the returned handle share one close
 * function, so each way out also tells the caller.
 */
import { I18nManager } from "../react-native/I18nManager";
import { element, showDialog } from "../react-native/phone";
import { say } from "./say";

/** A sheet of the phone's system that rises from the bottom. `onClose` runs once, however it is left. */
export function showSheet(title: string, content: readonly Node[], onClose: () => void) {
  const close = () => {
    // The dialog goes first, so onClose runs after it was told to close.
    dialog.close();
    onClose();
  };
  const box = element(
    "section",
    {
      class: "phone-sheet",
      role: "dialog",
      "aria-modal": "true",
      "aria-label": title,
      dir: I18nManager.isRTL ? "rtl" : "ltr",
      tabindex: "-1",
    },
    element(
      "header",
      {},
      element("h2", {}, title),
      element("button", { type: "button", click: close }, say("Close", "إغلاق")),
    ),
    ...content,
  );
  const dialog = showDialog(box, { back: close });
  return { close };
}

export const sheetButton = (text: string, press: () => void): HTMLElement =>
  element("button", { type: "button", class: "phone-sheet-row", click: press }, text);
