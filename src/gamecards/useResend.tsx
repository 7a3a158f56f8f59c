/*
 * Sends the codes of an order by mail again and hands back a function to start that and a notice
 * to draw. The notice stays up during the sending, then tells the result for a moment.
 */
import { useRef, useState } from "react";
import { I18n } from "../i18n/I18n";
import { ScreenState } from "../store/states";
import { StyleSheet } from "../theme/StyleSheet";
import { useForAMoment } from "../utils/useForAMoment";
import { GameCardsService } from "./GameCardsService";
import { Notice } from "./Notice";

/** Has the codes of an order mailed once more, and says so on top of the screen. */
export function useResend() {
  const [state, setState] = useState<ScreenState>(ScreenState.DEFAULT);
  // Limits only the result; the text about sending depends on the state alone.
  const [isNoticeUp, raiseNotice] = useForAMoment();
  /** Two presses send one mail. */
  const underWay = useRef(new Set<string>()).current;

  const resend = async (orderNr: string) => {
    if (underWay.has(orderNr)) return;
    underWay.add(orderNr);
    setState(ScreenState.LOADING);
    // Both outcomes become a state, so the await doesn't throw on a refused request and the order
    // number is always released below.
    const end = await GameCardsService.resendEmail(orderNr).then(
      () => ScreenState.SUCCESS,
      () => ScreenState.ERROR,
    );
    underWay.delete(orderNr);
    setState(end);
    raiseNotice();
  };

  const results: Partial<Record<ScreenState, string>> = {
    [ScreenState.SUCCESS]: I18n.t("gm_c_resend_email_success"),
    [ScreenState.ERROR]: I18n.t("report_review_error_message"),
  };
  const text =
    state === ScreenState.LOADING ? I18n.t("gm_c_sending_email") : isNoticeUp ? results[state] : undefined;
  // The caller has to render the notice itself; it is null when there is nothing to say.
  return {
    resend: (orderNr: string) => void resend(orderNr),
    notice: text ? <Notice text={text} style={styles.notice} /> : null,
  };
}

const styles = StyleSheet.create({
  notice: { position: "absolute", top: "$contentTopOffset", start: 0, end: 0 },
});
