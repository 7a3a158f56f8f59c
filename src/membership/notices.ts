import { Alert } from "react-native";
import { I18n } from "../i18n/I18n";
import { EventEmitter } from "../links/EventEmitter";
import { pause } from "../utils/pause";

/** What became of a subscription, or of a change of the card. */
export interface Notice {
  title?: string;
  message?: string;
  isError?: boolean;
  /** The membership's sign stands after the title. */
  hasIcon?: boolean;
}

interface Toast {
  show: (notice: Notice) => void;
  /** Beneath another screen nobody sees it. */
  isInFront: () => boolean;
}

/** A screen that opens because of a notice, or comes back to the front, still shows it. */
const FRESH = 1000;
const GLANCE = 250;

const toasts = new Set<Toast>();
let newest: { notice: Notice; until: number } | undefined;

/** Whether a toast is in front a moment after it has come. Who then goes on has seen it. */
async function isSeen(): Promise<boolean> {
  for (let time = 0; time < FRESH; time += GLANCE) {
    await pause(GLANCE);
    if ([...toasts].some(({ isInFront }) => isInFront())) return true;
  }
  return false;
}

async function tell(notice: Notice): Promise<void> {
  if (!notice.title && !notice.message) return;
  newest = { notice, until: Date.now() + FRESH };
  for (const { show } of toasts) show(notice);
  // Some customers are by then where no toast can be.
  if (!(await isSeen())) Alert.alert(notice.title ?? "", notice.message);
}

EventEmitter.onVipMembershipChanged((title, message) => void tell({ title, message, hasIcon: true }));
EventEmitter.onVipMembershipFailed((title, message) => void tell({ title, message, isError: true }));
EventEmitter.onVipPaymentChanged(
  () =>
    void tell({
      title: I18n.t("vip_payment_changed_success_title"),
      message: I18n.t("vip_payment_changed_success_message"),
    }),
);

/** Hears all notices from now on, and the one that has just come. */
export function showNotices(toast: Toast): () => void {
  toasts.add(toast);
  if (newest && Date.now() < newest.until) toast.show(newest.notice);
  return () => void toasts.delete(toast);
}
