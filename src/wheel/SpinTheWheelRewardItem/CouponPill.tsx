/*
 * Shows a coupon code as a pill that copies the code when pressed. Without a code it draws dots
 * under a cover and a loader in the same outline, so the card keeps its shape until a later render
 * brings the code. The copied state from useForAMoment swaps the spoken label and the icon
 * together.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { HapticsButton } from "../../kit/HapticsButton";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { useForAMoment } from "../../utils/useForAMoment";
import { feel } from "../feel";
import { SpinTheWheelLoader } from "../SpinTheWheelLoader";
import { styles } from "./styles";

/** A coupon's code to copy, covered while it is being prepared. */
export function CouponPill({ code }: { code?: string }) {
  const [isCopied, tellCopied] = useForAMoment();
  // An empty code counts as none. Past this check the code is a non-empty string, which copy
  // relies on.
  if (!code) {
    return (
      <View accessibilityLabel={I18n.t("stw_preparing_coupon")} accessible style={styles.coupon}>
        <Text style={styles.code}>••••••••</Text>
        <View style={styles.cover}>
          <SpinTheWheelLoader size={24} />
        </View>
      </View>
    );
  }
  const copy = () => {
    // The clipboard gets the raw code; leftToRight is applied just to the text on display.
    platform.clipboard.setString(code);
    tellCopied();
  };
  const { addToCartTick, gameCardsCopy } = ThemeManager.icons;
  return (
    <HapticsButton
      {...feel}
      accessibilityLabel={`${I18n.t(isCopied ? "stw_copied" : "stw_copy")} ${code}`}
      onPress={copy}
      childrenStyle={styles.couponContent}
      style={styles.coupon}
    >
      <Text numberOfLines={1} style={styles.code}>
        {leftToRight(code)}
      </Text>
      <View style={styles.copy}>
        <Image source={isCopied ? addToCartTick() : gameCardsCopy()} style={styles.copyIcon} />
      </View>
    </HapticsButton>
  );
}
