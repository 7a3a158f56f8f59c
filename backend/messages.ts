import { type Call, json, type Routes } from "./http";
import { perVisitor } from "./visits";

/** What reaches the customer's phone from outside the app: a text message, a mail, a call. */
export interface PhoneMessage {
  title: string;
  body: string;
  /** The one-time code in it, which phones offer to fill in. */
  code?: string;
  /** What a press opens. */
  link?: string;
}

const outbox = perVisitor((): PhoneMessage[] => []);

export function sendToPhone(call: Call, message: PhoneMessage): void {
  outbox(call).push(message);
}

/** Tells the phone with its next answer, whatever that is about, that something waits at "/messages". */
export const messagesWait = (call: Call): boolean => outbox(call).length > 0;

export const routes: Routes = {
  "GET /messages": (call) => json(outbox(call).splice(0)),
};
