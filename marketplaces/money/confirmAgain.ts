import { Alert } from "react-native";
import { I18n } from "../../src/i18n/I18n";

/** Asked before something goes out once more whose last answer was lost: it may have arrived already. */
export const confirmAgain = (question: string) =>
  new Promise<boolean>((resolve) => {
    Alert.alert(
      I18n.t("money_again_title"),
      I18n.t(question),
      [
        { text: I18n.t("common_cancel"), style: "cancel", onPress: () => resolve(false) },
        { text: I18n.t("money_again"), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });
