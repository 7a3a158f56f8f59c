/*
 * Draws the row for a coupon in use: its code on one line, an icon and a remove button. It keeps
 * no state. The button is disabled while isLoading is true, so that a removal under way isn't
 * asked for a second time.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  code?: string;
  isLoading: boolean;
  onRemove: () => void;
}

/** The coupon that the cart is paid with. */
export const AppliedCoupon = ({ code, isLoading, onRemove }: Props) => (
  <View style={[styles.card, styles.applied]}>
    <Text style={styles.code} numberOfLines={1}>
      {code}
    </Text>
    <Image source={ThemeManager.icons.couponValid()} style={styles.validIcon} />
    <View style={styles.grow} />
    <Button
      title={I18n.t("remove")}
      isLoading={isLoading}
      disabled={isLoading}
      onPress={onRemove}
      style={styles.button}
      textStyle={styles.remove}
    />
  </View>
);
