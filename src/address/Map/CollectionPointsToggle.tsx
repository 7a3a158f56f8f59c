/*
 * Shows a switch with two labelled icons, one for lockers and one for shops; its position is owned
 * by the caller.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Switch } from "../../kit/Switch";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  showCollectionPoints: boolean;
  hide: boolean;
  /**
   * Carries no value, because the caller flips its own flag. The switch shows the new position
   * once `showCollectionPoints` comes back changed.
   */
  onChange: () => void;
}

/** Takes the collection points off the map, and brings them back. */
export function CollectionPointsToggle({ showCollectionPoints, hide, onChange }: Props) {
  if (hide) return null;
  const { collectionPointToggle, pickupPointToggle } = ThemeManager.icons;
  // Kept in variables because the switch has no text of its own: both are joined into its
  // accessibility label.
  const [lockers, shops] = [I18n.t("collection_point_toggle"), I18n.t("pickup_point_toggle")];
  return (
    <View style={styles.toggle}>
      <Text style={styles.toggleText}>{lockers}</Text>
      <Image source={collectionPointToggle()} style={styles.toggleIcon} />
      <Text style={styles.toggleText}>{shops}</Text>
      <Image source={pickupPointToggle()} style={styles.toggleIcon} />
      <Switch
        accessibilityLabel={`${lockers} ${shops}`}
        value={showCollectionPoints}
        onValueChange={() => onChange()}
        circleSize={16}
        barHeight={20}
      />
    </View>
  );
}
