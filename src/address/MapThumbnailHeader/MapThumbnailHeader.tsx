/*
 * Lays out an address as a row, with the names on the left or right according to the reading
 * direction and the thumbnail at the end. It adds no behaviour: area and city are taken out, and
 * the other props go to MapThumbnail unchanged.
 */
import { View } from "react-native";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import type { AddressData } from "../AddressData";
import { MapThumbnail, type MapThumbnailProps } from "../MapThumbnail";

interface Props extends MapThumbnailProps, Pick<AddressData, "area" | "city"> {}

/** Names the area and the city of an address, beside their picture. */
export function MapThumbnailHeader({ area, city, ...thumbnail }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.area}>
          {area}
        </Text>
        <Text allowFontScaling>{city?.name}</Text>
      </View>
      <MapThumbnail {...thumbnail} />
    </View>
  );
}

/**
 * The texts take the width that the picture leaves, so long names wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  texts: { flex: 1, gap: 2, marginEnd: 12 },
  area: { fontSize: 16, fontWeight: "bold" },
});
