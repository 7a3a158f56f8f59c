/*
 * Builds a text about the customer's progress, or a plain invitation, and hands it to the
 * platform's share function. Each path ends in open, which puts the share address behind the text
 * and swallows a rejected share, so callers get no result to wait for.
 */
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { amountOf } from "../../utils/amountOf";
import { ZURUtil } from "../ZURUtil";
import { creditText } from "./levelMessages";
import { levelName } from "./levelName";

export interface Standing {
  /** Absent before anything has loaded. */
  level?: string;
  trophies?: number;
  credit?: number;
  currency?: string;
}

const open = (text: string) => {
  const url = ZURUtil.getShareUrl();
  platform.sharing.open({ title: I18n.t("zur_name"), message: `${text} ${url}`, url }).catch(() => undefined);
};

/** Asks friends to play too. */
export const inviteFriends = () => open(I18n.t("zur_invite_message"));

/** Tells friends how far the customer has come. */
export function shareStanding({ level: title, trophies = 0, credit = 0, currency }: Standing): void {
  const level = levelName(title);
  // An unknown title still names a level, as levelName returns it unchanged; an absent or empty
  // one leads to the invitation.
  if (!level) inviteFriends();
  else if (amountOf(credit) > 0) {
    open(I18n.t("zur_standing_message", { level, trophies, credit: creditText({ credit, currency }) }));
  } else open(I18n.t("zur_standing_short_message", { level, trophies }));
}
