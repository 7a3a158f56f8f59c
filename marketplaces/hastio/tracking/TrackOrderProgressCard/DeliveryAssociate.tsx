/*
 * Shows the rider's name beside a picture and, if there is a phone number, a button that calls it.
 * A missing rider doesn't hide the row, so whether it appears at all is up to the parent.
 */
import { View } from "react-native";
import { callPhone } from "../../../../src/device/callPhone";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { HTTrackOrderData } from "../../orders/HTOrderData";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

/** Who brings the order. */
export const DeliveryAssociate = ({ rider }: { rider: HTTrackOrderData["rider"] }) => {
  // The empty object stands in for a missing rider, which leaves both name and phone undefined.
  const { name, phone } = rider ?? {};
  // An empty phone counts as none, so the button never appears without something to dial. Its
  // picture comes from the shared ThemeManager, unlike the driver's, which is one of this
  // marketplace's own Icons.
  return (
    <View style={styles.row}>
      <Image source={Icons.driver()} style={styles.picture} />
      <Text style={styles.name}>{name}</Text>
      {phone ? (
        <Touchable
          accessibilityLabel={I18n.t("ht_tracking_call_rider")}
          onPress={() => callPhone(phone)}
          style={styles.call}
        >
          <Image source={ThemeManager.icons.phone()} resizeMode="contain" style={styles.phone} />
        </Touchable>
      ) : null}
    </View>
  );
};

/**
 * The name takes all the free width, which pushes the call button to the end of the row. The row's
 * minimum height equals the button's 44, so it is no lower when there is no number.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level5, minHeight: 44 },
  picture: { width: 32, height: 32 },
  name: { flex: 1, fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  call: {
    alignItems: "center",
    justifyContent: "center",
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: HTColors.primaryBg10Percent,
  },
  phone: { width: 20, height: 20, tintColor: HTColors.primary },
});
