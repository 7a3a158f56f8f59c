/*
 * Takes the customer from a picked contact to the screen for the amount. A recent contact goes
 * there at once; anybody else is first looked up on the server, whose `customerCode` is then
 * passed on. A failed look-up leaves its text in `message`, which the next pick clears.
 */
import { useRef, useState } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { useWhenBack } from "../../../src/kit/FeedbackView";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { isRecord } from "../../../src/utils/isRecord";
import { type MoneyIntent, MoneyIntents } from "../MoneyConstants";
import type { MoneyRecipientData } from "../MoneyData";
import { MoneyService } from "../MoneyServices";
import { openAmount } from "../openAmount";
import type { ContactEntry } from "./phoneBook";

/** Leads on with whom the customer picks. Somebody from the phone book is looked up first, one at a time. */
export function usePick(navigator: ScreenNavigator, intent: MoneyIntent) {
  // A ref and not state: a second press must see it at once, before anything is drawn again.
  const isLookingUp = useRef(false);
  const [message, setMessage] = useState("");
  // Who has signed in since isn't told to.
  useWhenBack(() => setMessage(""));

  const lookUp = async ({ email = null, phoneNumber = null }: ContactEntry) => {
    isLookingUp.current = true;
    try {
      const isTransferRequest = intent === MoneyIntents.REQUEST;
      const { data } = await MoneyService.getUser({ email, phoneNumber, isTransferRequest });
      return isRecord(data) ? (data as MoneyRecipientData) : undefined;
    } catch (error) {
      const text = getDefaultApiError(error);
      AnalyticsZAT.track("phone_book_contact", { found_user: "false" });
      AnalyticsZAT.track("error_message_channel", {
        error_type: "invalid_phone_number",
        error_message: text,
      });
      setMessage(text);
      return undefined;
    } finally {
      isLookingUp.current = false;
    }
  };

  const pick = async (entry: ContactEntry, isRecent: boolean, onDone: () => void) => {
    // A press during a look-up is dropped, yet its `onDone` runs, so that its caller isn't left
    // waiting.
    if (isLookingUp.current) return onDone();
    setMessage("");
    const { name, email, phoneNumber } = entry;
    if (isRecent) {
      AnalyticsZAT.track("recent_contact", { type: intent });
      onDone();
      return openAmount(navigator, intent, { name, email, phoneNumber, customerCode: entry.customerCode });
    }
    // `lookUp` catches the failure itself and gives undefined, so `onDone` is reached after a
    // refusal, too.
    const found = await lookUp(entry);
    onDone();
    // Who has left meanwhile, or reads the help, isn't pulled on.
    if (!found || !navigator.screenIsCurrentlyVisible()) return;
    openAmount(navigator, intent, { name, email, phoneNumber, customerCode: found.customerCode });
  };
  return { pick, message };
}
