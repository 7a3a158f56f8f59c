import { getDefaultApiError } from "../api/getDefaultApiError";
import { hasAnswered } from "../api/hasAnswered";
import { I18n } from "../i18n/I18n";

/** Why a gift card brought no credits. Without an answer it may be used up all the same. */
export const getRedeemError = (error: unknown): string =>
  hasAnswered(error) ? getDefaultApiError(error) : I18n.t("gift_card_redeem_lost");
