import { useRef, useState } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { useWhenBack } from "../../../src/kit/FeedbackView";
import { isRecord } from "../../../src/utils/isRecord";
import { pause } from "../../../src/utils/pause";
import { useNewest } from "../../../src/utils/useNewest";
import type { MoneyRecipient, MoneyRecipientData } from "../MoneyData";
import { MoneyService } from "../MoneyServices";

/** Who still types isn't answered yet. In milliseconds. */
const PAUSE = 400;
/** A quick answer shows no loader. */
const UNTIL_LOADER = 500;

interface Found {
  isLoading?: boolean;
  failure?: string;
  /** Whom the server knows, or who can be invited. */
  match?: MoneyRecipient;
}

/** What is asked, and under which name the match is passed on. */
interface Question {
  asked: { phoneNumber: string; email: null } | { phoneNumber: null; email: string };
  kept: Pick<MoneyRecipient, "phoneNumber" | "email">;
}

/** Finds out who has a phone number or an address. Only the answer for what is typed now counts. */
export function useLookup(isTransferRequest: boolean) {
  const [found, setFound] = useState<Found>({});
  const begin = useNewest();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const last = useRef<Question>(undefined);

  const clear = () => {
    clearTimeout(timer.current);
    setFound({});
    return begin();
  };

  const lookUp = async (question: Question) => {
    const { asked, kept } = question;
    last.current = question;
    const isNewest = clear();
    await pause(PAUSE);
    if (!isNewest()) return;
    timer.current = setTimeout(() => isNewest() && setFound({ isLoading: true }), UNTIL_LOADER);
    let next: Found;
    try {
      const { data } = await MoneyService.getUser({ ...asked, isTransferRequest });
      if (!isRecord(data)) throw new Error("The answer is no record");
      const { maskedName, customerCode } = data as MoneyRecipientData;
      next = { match: { ...kept, name: maskedName ?? "", customerCode: customerCode ?? "" } };
    } catch (error) {
      next = { failure: getDefaultApiError(error) };
    }
    if (!isNewest()) return;
    clearTimeout(timer.current);
    setFound(next);
    if (next.failure === undefined) return;
    AnalyticsZAT.track("error_message_channel", {
      error_type: asked.email === null ? "invalid_phone_number" : "invalid_email_id",
      error_message: next.failure,
    });
  };
  // Who has signed in since hears who it is, and isn't told to sign in.
  useWhenBack(() => {
    if (found.failure !== undefined && last.current) void lookUp(last.current);
  });
  return { found, lookUp, clear };
}
