import { useRef, useState } from "react";
import { getDefaultApiError } from "../../src/api/getDefaultApiError";
import { showGenericError } from "../../src/api/showGenericError";
import { untilAnswered } from "../../src/api/untilAnswered";
import { withoutNulls } from "../../src/utils/withoutNulls";

interface Answer<Data> {
  data?: { data?: Data | null } | null;
}

/**
 * Sends changes that come to the same when they are sent twice, one at a time. `apply` gets what was answered, also
 * where the customer has gone on meanwhile; a failure is told.
 */
export function useChange() {
  const isBusy = useRef(false);
  const [isChanging, setChanging] = useState(false);

  async function change<Data>(send: () => Promise<Answer<Data>>, apply: (data?: Data) => void) {
    if (isBusy.current) return;
    isBusy.current = true;
    setChanging(true);
    const answer = await untilAnswered(send).catch((failure) => {
      showGenericError(getDefaultApiError(failure));
      return undefined;
    });
    isBusy.current = false;
    setChanging(false);
    if (answer) apply(withoutNulls(answer.data)?.data ?? undefined);
  }
  return { isChanging, change };
}
