import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import type { ZURMatch } from "../PredictionData";
import type { ZURMatchDay } from "../util/formatting";
import { ZURUtil } from "../ZURUtil";

/** Hands what the customer says of these matches to another app, with a link to their day. */
export function shareMatches({ date }: Pick<ZURMatchDay, "date">, matches: readonly ZURMatch[]): void {
  const url = `${ZURUtil.getShareUrl()}&date=${encodeURIComponent(date ?? "")}`;
  const scores = matches.map(ZURUtil.getMatchScoreMessage).filter(Boolean).join("\n");
  const message = I18n.t("zur_share_message", { scores, url }).trim();
  platform.sharing.open({ title: I18n.t("zur_name"), message, url }).catch(() => undefined);
}
