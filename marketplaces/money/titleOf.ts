import { I18n } from "../../src/i18n/I18n";
import { type MoneyIntent, MoneyIntents } from "./MoneyConstants";

/** Of the pages on which credits are sent, or asked for. */
export const titleOf = (intent: MoneyIntent): string =>
  I18n.t(intent === MoneyIntents.REQUEST ? "money_request_credits" : "money_send_credits");
