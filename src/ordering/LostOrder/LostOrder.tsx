import { View } from "react-native";
import { styles } from "../../checkout/styles";
import { I18n } from "../../i18n/I18n";
import { Loader } from "../../kit/Loader";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";

interface LostOrderProps {
  onGoToCart: () => void;
  /** Of the button, where it leads elsewhere. */
  buttonText?: string;
  /** Where it is no order. */
  title?: string;
  message?: string;
}

/** Shown for as long as the server is asked what became of an order. */
export const LostOrder = ({ onGoToCart, buttonText, title, message }: LostOrderProps) => (
  <View style={styles.grow}>
    <View accessibilityRole="alert" style={styles.resolution}>
      <Loader />
      <Text accessibilityRole="header" style={[styles.total, styles.message]}>
        {title ?? I18n.t("lost_order_title")}
      </Text>
      <Text style={styles.message}>{message ?? I18n.t("lost_order_message")}</Text>
    </View>
    <View style={styles.actions}>
      <PrimaryButton title={buttonText ?? I18n.t("checkout_back_to_cart")} isOutlined onPress={onGoToCart} />
    </View>
  </View>
);
