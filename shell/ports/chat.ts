/*
 * Builds support chats that run wholly in the page. Each startChat makes a new message list and
 * form, greets the customer, sends the opening message if there is one and then shows the sheet.
 * Nothing written is kept for the next chat.
 */
import type { SupportChat } from "../../platform";
import { element } from "../react-native/phone";
import { say } from "./say";
import { showSheet } from "./sheet";

/** A support chat without agents: it takes what the customer writes, and says so. */
export function supportChat(title: readonly [english: string, arabic: string]): SupportChat {
  return {
    /** There is no account to sign in to. */
    initialize() {},
    startChat({ name, initialMessage }) {
      const messages = element("ol", { class: "phone-chat", "aria-live": "polite" });
      const add = (text: string, own = false) => {
        const line = element("li", { class: own ? "phone-chat-own" : "", dir: "auto" }, text);
        messages.append(line);
        line.scrollIntoView?.({ block: "nearest" });
      };
      // Belongs to one opened chat: the first message gets the reply after 800 ms, later ones are
      // only listed.
      let isAnswered = false;
      const send = (text: string) => {
        add(text, true);
        if (isAnswered) return;
        isAnswered = true;
        setTimeout(
          () => add(say("Thank you. An agent will answer you here.", "شكرًا لك. سيرد عليك أحد موظفينا هنا.")),
          800,
        );
      };
      const label = say("Message", "رسالة");
      const input = element("input", { "aria-label": label, placeholder: label, "data-first": true });
      const form = element(
        "form",
        { class: "phone-chat-form" },
        input,
        element("button", {}, say("Send", "إرسال")),
      );
      form.addEventListener("submit", (event) => {
        event.preventDefault();
        // The field is emptied in any case, but a message of mere spaces is not sent.
        const text = input.value.trim();
        input.value = "";
        if (text) send(text);
      });
      // The space is part of the value, so without a name the greeting reads "Hello, how can we
      // help?" with no gap before the comma.
      const customer = typeof name === "string" && name.trim() ? ` ${name.trim()}` : "";
      add(say(`Hello${customer}, how can we help?`, `مرحبًا${customer}، كيف يمكننا مساعدتك؟`));
      // Goes through send like typed text, so it already uses up the one reply.
      if (typeof initialMessage === "string") send(initialMessage);
      showSheet(say(...title), [messages, form], () => {});
    },
  };
}
