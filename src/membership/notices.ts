import { Alert } from "react-native";
import { I18n } from "../i18n/I18n";
import { EventEmitter } from "../links/EventEmitter";

/** What became of a subscription, or of a change of the card. */
export interface Notice {
  title?: string;
  message?: string;
  isError?: boolean;
  /** The membership's sign stands after the title. */
  hasIcon?: boolean;
}

type Toast = (notice: Notice) => void;

/** A screen that opens because of a notice still shows it. */
const FRESH = 1000;

const toasts = new Set<Toast>();
let newest: { notice: Notice; until: number; isShown: boolean } | undefined;

function tell(notice: Notice): void {
  if (!notice.title && !notice.message) return;
  const told = { notice, until: Date.now() + FRESH, isShown: toasts.size > 0 };
  newest = told;
  for (const show of toasts) show(notice);
  // Some customers are by then where no toast can be.
  setTimeout(() => {
    if (!told.isShown) Alert.alert(notice.title ?? "", notice.message);
  }, FRESH);
}

EventEmitter.onVipMembershipChanged((title, message) => tell({ title, message, hasIcon: true }));
EventEmitter.onVipMembershipFailed((title, message) => tell({ title, message, isError: true }));
EventEmitter.onVipPaymentChanged(() =>
  tell({
    title: I18n.t("vip_payment_changed_success_title"),
    message: I18n.t("vip_payment_changed_success_message"),
  }),
);

/** Hears all notices from now on, and the one that has just come. */
export function showNotices(show: Toast): () => void {
  toasts.add(show);
  if (newest && Date.now() < newest.until) {
    newest.isShown = true;
    show(newest.notice);
  }
  return () => void toasts.delete(show);
}
