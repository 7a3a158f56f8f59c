/*
 * Fetches the saved review when the form mounts and sends the edited one, through functions that
 * the caller gives. Loading and sending both draw from the same `begin`, so whichever started last
 * decides what is shown and a late answer of the other is dropped. A failed load ends in `ERROR`
 * with a message, while a failed submit is reported on its own.
 */
import { useEffect, useRef, useState } from "react";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { showGenericError } from "../api/showGenericError";
import { useAppSelector } from "../store/AppHooks";
import { ScreenState } from "../store/states";
import { isRecord } from "../utils/isRecord";
import { useLatest } from "../utils/useLatest";
import { useNewest } from "../utils/useNewest";
import { withoutNulls } from "../utils/withoutNulls";
import type { FirstReview } from "./ReviewRecords";
import { ReviewUtil } from "./ReviewUtil";

interface Calls {
  get: () => Promise<{ data: FirstReview | null }>;
  create: (review: FirstReview) => Promise<unknown>;
  /** The shop has it. */
  onSave: (review: FirstReview) => void;
}

/** A review of the first generation: what was said before, and how what is said now is sent. */
export function useFirstReview(calls: Calls) {
  // Read at the moment of each call, so the caller may pass new functions with every render.
  const latest = useLatest(calls);
  const defaultName = useAppSelector(({ customer }) =>
    ReviewUtil.displayName(customer.firstName, customer.lastName),
  );
  const begin = useNewest();
  const [shown, setShown] = useState<{ screenState: ScreenState; message: string; review: FirstReview }>({
    screenState: ScreenState.DEFAULT,
    message: "",
    review: {},
  });
  // A ref, because a second tap before the next render would still see the old value of a state.
  const isSending = useRef(false);

  const load = async () => {
    const isNewest = begin();
    setShown((now) => ({ ...now, screenState: ScreenState.LOADING }));
    try {
      const { data } = await latest.current.get();
      if (!isNewest()) return;
      // Null, or anything else that isn't a record, counts as no review yet. Below, `||` replaces
      // an empty name too, while `??` keeps a saved `false`.
      const saved = isRecord(data) ? withoutNulls<FirstReview>(data) : {};
      const review = {
        ...saved,
        displayName: saved.displayName || defaultName,
        isAnonymous: saved.isAnonymous ?? false,
      };
      setShown({ screenState: ScreenState.SUCCESS, message: "", review });
    } catch (failure) {
      if (!isNewest()) return;
      setShown((now) => ({ ...now, screenState: ScreenState.ERROR, message: getDefaultApiError(failure) }));
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for as long as the form is there
  useEffect(() => void load(), []);

  const submit = async (values: FirstReview) => {
    if (isSending.current) return;
    isSending.current = true;
    const isStillHere = begin();
    const change = (screenState: ScreenState) => {
      if (isStillHere()) setShown((now) => ({ ...now, screenState }));
    };
    change(ScreenState.RELOADING);
    // Only the request loses the name of an anonymous review; `onSave` still gets the values as
    // they were entered.
    const { isAnonymous, displayName = null, isNicknamed } = values;
    const name = isAnonymous ? { displayName: null, isNicknamed: false } : { displayName, isNicknamed };
    try {
      await latest.current.create({ ...values, ...name });
      if (isStillHere()) latest.current.onSave(values);
    } catch (failure) {
      if (isStillHere()) showGenericError(getDefaultApiError(failure));
    }
    isSending.current = false;
    // Set after a failure as well, so the form comes back with its review and can be sent again.
    change(ScreenState.SUCCESS);
  };
  return { ...shown, load, submit };
}
