/*
 * Shows a card about an external delivery, the whole of which calls the restaurant when pressed.
 * The phone number governs how it behaves: it enables the press and brings the line that invites
 * the call. Without a number the card is plain information.
 */
import { View } from "react-native";
import { callPhone } from "../../../../src/device/callPhone";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { cardStyles } from "./cardStyles";

interface Props {
  title: string;
  subtitle?: string;
  /** The restaurant's, which knows its riders. */
  phone?: string;
}

/**
 * An empty number counts as a missing one. The press handler repeats the check that disabled
 * makes, so callPhone is never given an empty or undefined number, even if a press were to get
 * through.
 */
export function ThirdPartyDelivery({ title, subtitle, phone }: Props) {
  const { externalRider, pinkChevron } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={undefined}
      disabled={!phone}
      onPress={() => phone && callPhone(phone)}
      style={[cardStyles.card, cardStyles.row]}
    >
      <View style={cardStyles.disc}>
        <Image source={externalRider()} style={cardStyles.icon} />
      </View>
      <View style={cardStyles.texts}>
        <Text style={cardStyles.name}>{title}</Text>
        {subtitle ? <Text style={cardStyles.description}>{subtitle}</Text> : null}
        {phone ? (
          <View style={styles.call}>
            <Text style={styles.callText}>{I18n.t("food_call_restaurant")}</Text>
            <Image source={pinkChevron()} style={styles.chevron} />
          </View>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  call: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 6 },
  callText: { fontSize: "$increasedBaseFont", fontWeight: "600", color: "$pinkColor" },
  chevron: { width: 12, height: 12 },
});
