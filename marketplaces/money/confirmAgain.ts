import { Alert } from "react-native";
import { I18n } from "../../src/i18n/I18n";

/** Asked before credits go out once more where the last answer was lost: they may have gone already. */
export const confirmAgain = () =>
  new Promise<boolean>((resolve) => {
    Alert.alert(
      I18n.t("money_again_title"),
      I18n.t("money_again_message"),
      [
        { text: I18n.t("common_cancel"), style: "cancel", onPress: () => resolve(false) },
        { text: I18n.t("money_again"), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });
