/*
 * Draws one seller figure as an icon beside a title, with an extra part chosen by the figure's
 * metric key. The icon falls back to the theme's badge when the figure has none.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { SellerMetric } from "../../product/ProductDetailData";
import { PdpReinforcementSellerBadges, SellerBadgesMetricTypes } from "../../store/statuses";
import { ThemeManager } from "../../theme/ThemeManager";
import { PercentBar } from "../PercentBar";
import { styles } from "./styles";

/** A figure that speaks for the seller: a share as a bar, years in a colour, or a plain badge. */
export function SellerFigure({ figure, isAlone }: { figure: SellerMetric; isAlone: boolean }) {
  const { metric = "", title, value = 0, icon, color } = figure;
  // as_described_rate gives a bar under the title, and partner_since gives a number of years in
  // the figure's colour. The years stand beside the title in left-to-right languages and below it
  // in right-to-left ones. For a key that isn't in the table both checks fail and the title stands
  // alone.
  const kind = PdpReinforcementSellerBadges[metric];
  return (
    <View style={[styles.figure, isAlone && styles.aloneFigure]}>
      <View style={styles.figureIcon}>
        <Image
          source={icon || ThemeManager.icons.badge()}
          resizeMode="contain"
          style={styles.figurePicture}
        />
      </View>
      <View style={styles.texts}>
        <View style={kind === SellerBadgesMetricTypes.COLORED_TEXT && !I18n.isRTL() && styles.besides}>
          <Text style={styles.figureTitle}>{title}</Text>
          {kind === SellerBadgesMetricTypes.COLORED_TEXT && (
            <Text style={[styles.figureTitle, styles.bold, { color }]}>
              {I18n.t("partner_since_years", { value, count: value })}
            </Text>
          )}
        </View>
        {kind === SellerBadgesMetricTypes.PROGRESS_BAR && (
          <PercentBar value={value} color={color} barHeight={4} />
        )}
      </View>
    </View>
  );
}
