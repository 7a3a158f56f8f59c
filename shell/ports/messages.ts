import { receive } from "./push";
import { signal } from "./signal";

/** A text message, a mail or a call: it reaches the phone without the app. */
export interface PhoneMessage {
  title: string;
  body: string;
  /** The one-time code in it. */
  code?: string;
  /** What a press opens. */
  link?: string;
}

const received: PhoneMessage[] = [];
const arrivals = signal<PhoneMessage>();

export const messages = (): readonly PhoneMessage[] => received;
export const onMessage = arrivals.on;

/** No message is quicker than the screen that asks for its code. */
const ON_ITS_WAY = 600;

/** Called when the shop's servers say that they have sent something. */
export async function fetchMessages(): Promise<void> {
  const answer = await fetch("/net/www.zarn.example/messages");
  const sent: PhoneMessage[] = answer.ok ? await answer.json() : [];
  setTimeout(() => {
    for (const message of sent) {
      received.push(message);
      arrivals.emit(message);
      receive(message, message.code ? () => fillIn(message.code) : undefined);
    }
  }, ON_ITS_WAY);
}

/** As phones offer above their keyboard: the code goes into the field that waits for one. */
function fillIn(code = ""): void {
  const field = document.querySelector<HTMLInputElement>('input[autocomplete="one-time-code"]');
  if (!field) return;
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(field, code);
  field.dispatchEvent(new Event("input", { bubbles: true }));
}
