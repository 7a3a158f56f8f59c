import { View } from "react-native";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURGradientButton } from "../levels/ZURGradientButton";
import type { ZURRewardsData } from "../PredictionData";
import { ZURText } from "../shell/ZURText";
import { styles as shared } from "./styles";
import { Trophies } from "./Trophies";

/** All that was won. */
export function CreditPanel({ totalCredit, currency = "", totalBadges }: ZURRewardsData) {
  return (
    <View style={[shared.panel, styles.panel]}>
      <Image source={ThemeManager.images.zurConfettiBg()} resizeMode="cover" style={fill} />
      <ZURText style={shared.text}>{I18n.t("zur_total_credit_unlocked")}</ZURText>
      <ZURText style={styles.credit}>{getFormattedPrice(totalCredit || 0, currency, 0).trim()}</ZURText>
      <ZURGradientButton>
        <Trophies count={totalBadges} />
      </ZURGradientButton>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 8 },
  credit: { fontSize: 36, lineHeight: 48, fontWeight: "bold", color: "$whiteColor" },
});
