import { Alert } from "react-native";
import { platform } from "../../platform";
import { getSelectedAddress } from "../address/getSelectedAddress";
import config from "../api/altConfig";
import { I18n } from "../i18n/I18n";
import { appStore } from "../store/appStore";

/** Who answers, and how. */
interface ChatDesk {
  department: string;
  tags: readonly (string | undefined)[];
  tagsToRemove: readonly string[];
  primaryColor?: string;
}

/** The support chat of a marketplace. `orderWords` is the key of the text that an order's number is put behind. */
export function createZendeskChat(deskFor: (countryCode?: string) => ChatDesk, orderWords: string) {
  const chat = {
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

    /** Opens the chat at once. The tags are what else the agents are to know. */
    showChatScreen(orderNr?: string, phone?: string, tags: readonly string[] = []): void {
      const { firstName, lastName, email, countryCode } = chat.getCustomerInfo();
      const desk = deskFor(countryCode);
      platform.zendeskChat?.startChat?.({
        ...desk,
        name: [firstName, lastName].filter(Boolean).join(" "),
        email,
        phone: phone || chat.getSelectedAddressPhone(),
        tags: [...desk.tags, ...tags],
        ...(orderNr && { initialMessage: `${I18n.t(orderWords)}${orderNr}` }),
      });
    },

    /** The same once the customer agrees. */
    startChat(orderNr?: string, phone?: string, tags?: readonly string[]): void {
      Alert.alert("", I18n.t("food_zendesk_chat_confirmation"), [
        { text: I18n.t("alert_cancel"), style: "cancel" },
        { text: I18n.t("alert_ok"), onPress: () => chat.showChatScreen(orderNr, phone, tags) },
      ]);
    },
  };
  return chat;
}
