import { Alert } from "react-native";
import { platform } from "../../platform";
import { getSelectedAddress } from "../../src/address/getSelectedAddress";
import config from "../../src/api/altConfig";
import { I18n } from "../../src/i18n/I18n";
import { appStore } from "../../src/store/appStore";

/** The support chat of the food marketplace. */
export const FoodZendeskChat = {
  init(): void {
    const { foodChatAccountKey: accountKey, foodChatAppId: appId } = config;
    platform.zendeskChat?.initialize?.({ accountKey, appId });
  },

  getCustomerInfo() {
    const { customer, settings } = appStore.getState() ?? {};
    const { firstName, lastName, email } = customer ?? {};
    return { firstName, lastName, email, countryCode: settings?.country.code };
  },

  getSelectedAddressPhone: (): string | undefined =>
    getSelectedAddress(appStore.getState()?.address.addresses).phone,

  getDepartment(countryCode: string | undefined, isRTL: boolean): string {
    const language = isRTL ? "Arabic" : "English";
    return countryCode === "SA" ? `Food KSA ${language} Support` : `${language} Support`;
  },

  /** Opens the chat at once. The tags are what else the agents are to know. */
  showChatScreen(orderNr?: string, phone?: string, tags: readonly string[] = []): void {
    const { firstName, lastName, email, countryCode } = FoodZendeskChat.getCustomerInfo();
    const isRTL = I18n.isRTL();
    platform.zendeskChat?.startChat?.({
      name: [firstName, lastName].filter(Boolean).join(" "),
      email,
      phone: phone || FoodZendeskChat.getSelectedAddressPhone(),
      tags: [isRTL ? "ar" : "en", countryCode, ...tags],
      tagsToRemove: [isRTL ? "en" : "ar"],
      department: FoodZendeskChat.getDepartment(countryCode, isRTL),
      ...(orderNr && { initialMessage: `${I18n.t("food_zendesk_initial_message")}${orderNr}` }),
    });
  },

  /** The same once the customer agrees. */
  startChat(orderNr?: string, phone?: string, tags?: readonly string[]): void {
    Alert.alert("", I18n.t("food_zendesk_chat_confirmation"), [
      { text: I18n.t("alert_cancel"), style: "cancel" },
      { text: I18n.t("alert_ok"), onPress: () => FoodZendeskChat.showChatScreen(orderNr, phone, tags) },
    ]);
  },
};
