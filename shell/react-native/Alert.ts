/*
 * Shows alerts as dialogs in the page, one after another. `Alert.alert` puts each question into a
 * queue, `showNext` takes the oldest, and `show` builds its dialog. Every way out goes through
 * `end`, which closes the dialog and moves the queue on, so `showing` is true exactly while a
 * question is open.
 */
import type { AlertButton, AlertOptions } from "react-native";
import { I18nManager } from "./I18nManager";
import { Platform } from "./Platform";
import { element, showDialog } from "./phone";

interface Question {
  title?: string;
  message?: string;
  buttons: readonly AlertButton[];
  options: AlertOptions;
}

/** The phone's own word for a button without one. */
const okay = () => (I18nManager.isRTL ? "حسنًا" : "OK");

const waiting: Question[] = [];
let showing = false;

function showNext(): void {
  const question = waiting.shift();
  showing = question !== undefined;
  if (question) show(question);
}

function show({ title, message, buttons, options }: Question): void {
  // The queue moves on before the answer runs. An alert raised by the answer therefore finds
  // `showing` up to date, and an answer that throws can't hold up the next question.
  const end = (answer?: () => void) => {
    dialog.close();
    showNext();
    answer?.();
  };
  // Without a preferred button the last one is marked: "Yes" out of "No" and "Yes".
  const preferred = buttons.find((button) => button.isPreferred) ?? buttons.at(-1);
  const row = element(
    "div",
    { class: `phone-alert-buttons${buttons.length > 2 ? " phone-alert-column" : ""}` },
    ...buttons.map((button) =>
      element(
        "button",
        {
          type: "button",
          class: `phone-alert-${button.style ?? "default"}`,
          "data-first": button === preferred,
          click: () => end(() => button.onPress?.()),
        },
        button.text ?? okay(),
      ),
    ),
  );
  const box = element(
    "div",
    {
      class: `phone-alert phone-${Platform.OS}`,
      role: "alertdialog",
      "aria-modal": "true",
      "aria-label": title || message || "",
      dir: I18nManager.isRTL ? "rtl" : "ltr",
      tabindex: "-1",
    },
    title ? element("h2", {}, title) : undefined,
    message ? element("p", {}, message) : undefined,
    row,
  );
  const dialog = showDialog(box, {
    // An iPhone's alert is only ever left through its buttons.
    back: () => {
      // Otherwise the press does nothing, and the question stays open.
      if (Platform.OS === "android" && options.cancelable) end(options.onDismiss);
    },
  });
}

/** The system's own dialogs, one at a time in the order in which they were asked for. */
export const Alert = {
  alert(
    title?: string | null,
    message?: string | null,
    buttons?: AlertButton[],
    options?: AlertOptions,
  ): void {
    // At most three buttons are kept, and a missing or empty list becomes a single one that only
    // closes the alert.
    waiting.push({
      title: title ?? "",
      message: message ?? "",
      buttons: buttons?.length ? buttons.slice(0, 3) : [{ text: okay() }],
      options: options ?? {},
    });
    if (!showing) showNext();
  },
};
