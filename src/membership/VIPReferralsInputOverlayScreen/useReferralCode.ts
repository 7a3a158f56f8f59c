/*
 * Holds a referral code, has the server judge it and puts accepted codes in the store. A prefilled
 * code is checked during the page load, a typed one when it is applied. Typing makes a check still
 * under way outdated, so its answer can't land on a different code.
 */
import { useEffect, useRef, useState } from "react";
import { CustomerActions } from "../../account/CustomerActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { useAppDispatch } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { useNewest } from "../../utils/useNewest";
import { loadPage, useContents } from "../usePage";
import { VIPService } from "../VIPService";

interface Verdict {
  /** Absent where the server doesn't say. */
  isValid?: boolean;
  message?: string;
}

/**
 * Turns null into undefined, because the field stays open only for a verdict that is exactly
 * undefined.
 */
const verify = async (code: string): Promise<Verdict> => {
  const { data } = await VIPService.verifyReferralCode(code);
  return { isValid: data?.isValid ?? undefined, message: data?.message ?? undefined };
};

const statusOf = ({ isValid }: Verdict) => (isValid === true ? "successful" : "invalid");

/** A friend's code, as typed or as it came, and what the server makes of it. */
export function useReferralCode(prefilled = "") {
  const dispatch = useAppDispatch();
  const begin = useNewest();
  const [code, setCode] = useState(prefilled);
  const [verdict, setVerdict] = useState<Verdict>({});
  const store = (accepted: string) => void dispatch(CustomerActions.setOneReferralCode(accepted));
  const { contents, screenState, errorView, changeScreenState } = useContents(async () => {
    const [given, page] = await Promise.all([
      prefilled ? verify(prefilled) : undefined,
      loadPage("referralsOverlay"),
    ]);
    return { given, page };
  });

  // Remembers which contents were handled, so a rerun of the effect for another reason doesn't
  // track the page twice or bring back an old verdict.
  const seen = useRef<object>(undefined);
  useEffect(() => {
    if (!contents || seen.current === contents) return;
    seen.current = contents;
    const { given } = contents;
    const more = given && { code: prefilled, status: statusOf(given) };
    AnalyticsZAT.track("zarnone_referral_page", { ...more, version: "v2" });
    if (!given) return;
    setVerdict(given);
    if (given.isValid) dispatch(CustomerActions.setOneReferralCode(prefilled));
  }, [contents, prefilled, dispatch]);

  const apply = async () => {
    const isNewest = begin();
    changeScreenState(ScreenState.RELOADING);
    let answer: Verdict;
    let status = "error";
    try {
      answer = await verify(code);
      status = statusOf(answer);
    } catch (failure) {
      // A failed request is shown like a rejected code, with the error as its message, but is
      // tracked as "error".
      answer = { isValid: false, message: getDefaultApiError(failure) };
    }
    // An outdated answer is dropped whole: no verdict, no store, no tracking.
    if (!isNewest()) return;
    setVerdict(answer);
    changeScreenState(ScreenState.SUCCESS);
    if (answer.isValid) store(code);
    AnalyticsZAT.track("zarnone_referralcode_apply", { code, status, version: "v2" });
  };
  return {
    page: contents?.page,
    screenState,
    errorView,
    code,
    ...verdict,
    apply: () => void apply(),
    type: (text: string) => {
      setCode(text);
      // What the server still says is about another code.
      begin();
      // Ends the reloading state here, since the check just made outdated returns before it would
      // do so.
      changeScreenState(ScreenState.SUCCESS);
      if (!text) store("");
    },
    edit: () => {
      AnalyticsZAT.track("zarnone_referralcode_edit", { version: "v2" });
      // The code stays, so the field reopens with it filled in.
      setVerdict({});
    },
  };
}
