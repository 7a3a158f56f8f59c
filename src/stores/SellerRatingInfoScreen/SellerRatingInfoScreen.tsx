/*
 * Lists explanations in an overlay, each with a title, a description and, where there is one, an
 * icon. The entries arrive ready in the props, so nothing is loaded here.
 */
import { ScrollView, View } from "react-native";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import type { SellerTooltip } from "../../reviews/SellerProfileData";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface SellerRatingInfoScreenProps extends ScreenProps {
  /**
   * SellerCards picks these by id from the profile's tooltips and doesn't open the screen when
   * none match. The id serves as the list key, so it should differ between entries.
   */
  ratingModal: readonly SellerTooltip[];
}

/** What a seller's ratings, badges and figures mean. */
export function SellerRatingInfoScreen({ ratingModal, navigator }: SellerRatingInfoScreenProps) {
  const { screenHeight, screenWidth } = ThemeManager.metrics;
  // Given to the overlay as its height and to the list as its limit, so longer content scrolls
  // inside: a screen 800 high gives 520.
  const height = 0.65 * screenHeight();
  // Narrow screens get smaller type, with titles at 14 instead of 15 and descriptions at 12
  // instead of 14. The small styles come last in their arrays, so they override the size and leave
  // the colour alone.
  const isSmall = screenWidth() <= 320;
  return (
    <Overlay scrollsItself navigator={navigator} animationArbitraryHeight={height}>
      {() => (
        <ScrollView style={{ maxHeight: height }} contentContainerStyle={styles.entries}>
          {ratingModal.map(({ id, icon, title, description }) => (
            <View key={id} style={styles.entry}>
              {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
              <View style={styles.texts}>
                <Text allowFontScaling style={[styles.title, isSmall && styles.smallTitle]}>
                  {title}
                </Text>
                <Text allowFontScaling style={[styles.description, isSmall && styles.smallDescription]}>
                  {description}
                </Text>
              </View>
            </View>
          ))}
        </ScrollView>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  entries: { gap: 20, paddingVertical: 24, paddingHorizontal: "$edgeSpacing" },
  entry: { flexDirection: "row", gap: 14 },
  icon: { width: 50, height: 50 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, fontWeight: "bold", color: "$charcoalGreyColor" },
  smallTitle: { fontSize: 14 },
  description: { fontSize: 14, lineHeight: 20, color: "$steelColor" },
  smallDescription: { fontSize: 12, lineHeight: 17 },
});
