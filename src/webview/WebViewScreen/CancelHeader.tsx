/*
 * Draws the header of a web page shown as an overlay, with logo and cancel button. It closes
 * nothing itself: the press goes to `onCancel`.
 */
import { useContext } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

export function CancelHeader({ onCancel }: { onCancel: () => void }) {
  // The logo depends on this context, so a change of it draws the header anew.
  const context = useContext(Marketplace.context);
  return (
    <View style={styles.header}>
      <Image source={ThemeManager.images.logo(context)} style={styles.logo} />
      <Button title={I18n.t("common_cancel")} onPress={onCancel} textStyle={styles.cancel} />
    </View>
  );
}
