import { platform } from "../../platform";
import config from "../api/altConfig";
import { I18n } from "../i18n/I18n";
import { appStore } from "../store/appStore";
import { isRecord } from "../utils/isRecord";
import { type HelpOrder, referenceOf } from "./HelpPageData";
import { SmartAssistService } from "./SmartAssistService";

export interface ChatSettings {
  /** Leads the chat to the people who speak the customer's language. */
  customTag: string;
  customUserProps: Record<string, unknown>;
}

const countries: Record<string, string> = { AE: "UAE", SA: "KSA", EG: "Egypt" };

/** The chat with the help centre's people. */
export const FreshdeskChat = {
  getCustomerInfo() {
    const { customer, settings } = appStore.getState() ?? {};
    return { customerCode: customer?.id, country: settings?.country.code ?? "" };
  },
  getConvertedCountry: (country: string) => countries[country.toUpperCase()] ?? country,
  startCustomChat(settings: ChatSettings) {
    platform.freshdeskChat.initialize({});
    platform.freshdeskChat.startChat({ ...settings, name: appStore.getState()?.customer.firstName });
  },
  /** About an order. `entry` names where the customer comes from. */
  startChat: (entry: string, orderNr: string) =>
    FreshdeskChat.startCustomChat(chatAbout({ entryPoint: entry, orderNr })),
};

function chatAbout(facts: Record<string, unknown>): ChatSettings {
  const { customerCode, country } = FreshdeskChat.getCustomerInfo();
  const isArabic = I18n.isRTL();
  return {
    customTag: `zarn_dartex_product_${isArabic ? "arabic" : "english"}_freshdesk`,
    customUserProps: {
      ...facts,
      customerCodeZarn: customerCode,
      appLanguageZarn: isArabic ? "Arabic" : "English",
      appCountryZarn: FreshdeskChat.getConvertedCountry(country),
      appEnvironment: config.env,
    },
  };
}

/** What the chat is told about the customer and about the order, if it is about one. */
export async function prepareChat(order: HelpOrder | undefined): Promise<ChatSettings> {
  const about = referenceOf(order);
  const { data } = about
    ? await SmartAssistService.getLiveChatData(about.referenceNr, about.referenceType)
    : { data: {} };
  if (!isRecord(data)) throw new Error("The answer holds nothing for the chat");
  return chatAbout(data);
}
