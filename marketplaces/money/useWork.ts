import { useRef, useState } from "react";
import { getDefaultApiError } from "../../src/api/getDefaultApiError";
import { useWhenBack } from "../../src/kit/FeedbackView";
import { openPayment } from "../../src/marketplace/openPayment";

/** Does one thing at a time that moves credits, with the app held still around it, and keeps what went wrong. */
export function useWork() {
  const [isBusy, setBusy] = useState(false);
  const [error, setError] = useState("");
  // Who has signed in since isn't told to.
  useWhenBack(() => setError(""));
  /** Two fingers are faster than the next drawing. */
  const isAtWork = useRef(false);
  const run = async (work: () => Promise<void>): Promise<void> => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setBusy(true);
    setError("");
    try {
      await openPayment.during(work);
    } catch (cause) {
      setError(getDefaultApiError(cause));
    }
    isAtWork.current = false;
    setBusy(false);
  };
  return { isBusy, error, setError, run };
}
