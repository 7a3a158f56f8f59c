import { I18n } from "../../../i18n/I18n";
import type { TimeLeft } from "../../../utils/Timer";

/** "5 hours 20 minutes"; empty where nothing is left that is worth saying. */
export const hoursAndMinutes = ({ hours, minutes }: TimeLeft): string =>
  [
    hours > 0 && I18n.t("delivery_text_hours", { count: hours }),
    minutes > 0 && I18n.t("delivery_text_minutes", { count: minutes }),
  ]
    .filter(Boolean)
    .join(" ");

/** By when to order; only the last day is worth hurrying for. */
export function deadlineOf(timeLeft?: TimeLeft): string {
  const time = timeLeft && timeLeft.days === 0 ? hoursAndMinutes(timeLeft) : "";
  return time && I18n.t("delivery_text_order_within", { time });
}
