import { getFormattedPrice } from "../i18n/getFormattedPrice";
import { I18n } from "../i18n/I18n";
import { joinWords } from "../i18n/joinWords";
import { useAnnouncement } from "../kit/useAnnouncement";
import { useAppSelector } from "../store/AppHooks";
import { isAmount } from "../utils/isAmount";

/** Has a screen reader say a total that has changed, and what the button beside it does now. */
export function useTotalAnnouncement(total: number | string | null | undefined, button?: string): void {
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const sum = isAmount(total)
    ? `${I18n.t("cart_total")}: ${getFormattedPrice(total ?? 0, currency)}`
    : undefined;
  useAnnouncement(sum && joinWords([sum, button]));
}
