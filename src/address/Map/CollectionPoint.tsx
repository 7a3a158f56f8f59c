/*
 * Draws one collection point as a row: icon, title with the city's name, distance, area, hours and
 * a tag for a point that is among the customer's saved addresses. It keeps no state, so the list
 * and the panel under the map can share it; the caller's style comes last and can mark a row as
 * active.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { getCollectionPointData } from "../getCollectionPointData";
import type { NearbyPoint } from "./nearbyPoints";
import { styles } from "./styles";

interface Props {
  collectionPoint?: NearbyPoint;
  style?: StyleProp<ViewStyle>;
}

export function CollectionPoint({ collectionPoint, style }: Props) {
  // The panel passes undefined while no listed point is chosen; that draws nothing.
  if (!collectionPoint) return null;
  const { collectionType, city, area, hours, distance_in_km, savedAddress } = collectionPoint;
  const { icon, title } = getCollectionPointData(collectionType);
  // Kilometres become whole metres: 0.2504 gives 250. A missing distance counts as 0, and 0 hides
  // the label below, as does anything under half a metre.
  const distance = Math.round((distance_in_km ?? 0) * 1000);
  return (
    <View style={[styles.point, style]}>
      <Image source={icon} style={styles.pointIcon} />
      <View style={styles.pointTexts}>
        <View style={styles.pointHeader}>
          <Text allowFontScaling style={styles.pointTitle}>
            {joinWords([title, city?.name])}
          </Text>
          {distance > 0 && (
            <Text allowFontScaling style={styles.distance}>
              {I18n.t("collection_point_distance", { distance })}
            </Text>
          )}
        </View>
        <Text allowFontScaling style={styles.pointArea}>
          {area}
        </Text>
        {hours ? <Text allowFontScaling>{hours}</Text> : null}
        {savedAddress && (
          <View style={styles.savedTag}>
            <Image source={ThemeManager.icons.lockerSavedAddress()} style={styles.savedIcon} />
            <Text allowFontScaling style={styles.savedText}>
              {I18n.t("locker_saved_in_addresses")}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}
