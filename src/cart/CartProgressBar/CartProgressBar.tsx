/*
 * Draws the server's message, if there is one, above either a progress bar or a line with a tick
 * that says delivery is free. Both amounts are first turned into numbers, and their comparison
 * decides between the two.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { ProgressBar } from "../../kit/ProgressBar";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import type { CartProgress } from "../CartData";

export interface CartProgressBarProps {
  progress: CartProgress;
}

/** How near the cart is to free delivery, in the server's words. */
export function CartProgressBar({ progress }: CartProgressBarProps) {
  const { message } = progress;
  // The server may send text such as "1,250.00"; compared as text, "9.00" would rank above
  // "100.00".
  const threshold = amountOf(progress.threshold);
  const total = amountOf(progress.fbzItemsTotal);
  // Without the check for a positive threshold, a threshold of 0 would count as reached even with
  // an empty cart. Reaching it exactly is enough: 100 of 100 is free, 9 of 100 still shows the
  // bar.
  const isReached = threshold > 0 && total >= threshold;
  return (
    <View style={styles.band}>
      {message ? <HtmlView value={message} stylesheet={{ p: styles.message }} /> : null}
      {isReached ? (
        <View style={styles.row}>
          <platform.views.VectorAnimation
            source={ThemeManager.icons.productDetailsTickAnimation()}
            autoPlay
            loop={false}
            style={styles.tick}
          />
          <Text style={styles.text}>{I18n.t("free_shipping_tracker_eligible")}</Text>
        </View>
      ) : (
        <ProgressBar
          value={total}
          max={threshold}
          showText="none"
          color={ThemeManager.colors.accentColor()}
          backgroundColor={ThemeManager.colors.zarnGrey3()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { marginTop: 10, padding: 14, gap: 8, backgroundColor: "$whiteColor" },
  message: { lineHeight: 20, textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6 },
  tick: { width: 28, height: 28 },
  text: { fontSize: 12, fontWeight: "bold" },
});
