import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { HTButton } from "../kit/HTButton";
import { Icons } from "../theme/Icons";
import { styles } from "./styles";

/** The place of a product that isn't known yet. */
export const HTProductCardSmall = () => (
  <View style={styles.small}>
    <Image source={Icons.activeBasket()} style={styles.smallImage} />
    <HTButton title={I18n.t("ht_add")} style={styles.smallButton} />
  </View>
);
