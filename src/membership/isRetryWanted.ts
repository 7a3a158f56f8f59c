import { Alert } from "react-native";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { I18n } from "../i18n/I18n";
import { unsettledOrders } from "../ordering/unsettledOrders";

/** Tells why a step of paying has failed, and asks whether to take it again. */
export const isRetryWanted = (message: string, title = I18n.t("common_something_went_wrong")) =>
  new Promise<boolean>((resolve) => {
    const owner = unsettledOrders.owner();
    Alert.alert(
      title,
      message === title ? undefined : message,
      [
        { text: I18n.t("common_cancel"), style: "cancel", onPress: () => resolve(false) },
        // Whoever has signed in meanwhile pays nothing for somebody else.
        { text: I18n.t("retry"), onPress: () => resolve(owner === unsettledOrders.owner()) },
      ],
      { cancelable: false },
    );
  });

/** Takes a step for as often as the customer wants to. Answers nothing where they have given up. */
export async function insist<Answer>(
  step: () => Promise<Answer>,
  messageOf: (failure: unknown) => string = getDefaultApiError,
): Promise<Answer | undefined> {
  while (true) {
    try {
      return await step();
    } catch (failure) {
      if (!(await isRetryWanted(messageOf(failure)))) return undefined;
    }
  }
}
