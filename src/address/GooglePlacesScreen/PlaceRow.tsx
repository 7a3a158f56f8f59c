/*
 * Draws one search result as a touchable row with an icon, a name and, where there is one, a
 * second line. It keeps no state: the screen says whether the row is busy and what a press does.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import type { PlacePrediction } from "../PlacesService";
import { styles } from "./styles";

interface Props {
  place: PlacePrediction;
  isBusy: boolean;
  onPress: () => void;
}

export function PlaceRow({ place, isBusy, onPress }: Props) {
  // Without a `main_text` the full `description` stands in; without any formatting the second line
  // is left out too.
  const { main_text = place.description, secondary_text } = place.structured_formatting ?? {};
  return (
    <Touchable accessibilityLabel={undefined} isBusy={isBusy} onPress={onPress} style={styles.place}>
      <Image source={ThemeManager.icons.mapAddress()} style={styles.placeIcon} />
      <View style={styles.placeTexts}>
        <Text allowFontScaling style={styles.placeName}>
          {main_text}
        </Text>
        {secondary_text ? (
          <Text allowFontScaling style={styles.placeCity}>
            {secondary_text}
          </Text>
        ) : null}
      </View>
    </Touchable>
  );
}
