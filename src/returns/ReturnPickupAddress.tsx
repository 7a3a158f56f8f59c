import { type StyleProp, type TextStyle, View } from "react-native";
import { AddressLabel } from "../address/AddressLabel";
import { PhoneLine } from "../address/PhoneLine";
import { I18n } from "../i18n/I18n";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { StyleSheet } from "../theme/StyleSheet";
import type { PickupAddress } from "./ReturnData";

interface Props {
  pickupAddress: PickupAddress | undefined;
  titleStyle?: StyleProp<TextStyle>;
  isChangeAllowed?: boolean;
  onChangeAddress?: () => void;
}

/** Where a driver picks a return up; nothing where that is neither known nor to be chosen. */
export function ReturnPickupAddress({ pickupAddress, titleStyle, isChangeAllowed, onChangeAddress }: Props) {
  const { address, phone, isPhoneVerified = false, label } = pickupAddress ?? {};
  if (!address && !phone && !isChangeAllowed) return null;
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
          {I18n.t("return_pickup_address")}
        </Text>
        {isChangeAllowed ? (
          <Touchable accessibilityLabel={undefined} onPress={onChangeAddress}>
            <Text style={styles.change}>{I18n.t("return_change_address")}</Text>
          </Touchable>
        ) : null}
      </View>
      {label ? <Text style={styles.label}>{AddressLabel.getLabelTextFromIdOrText(label)}</Text> : null}
      <Text style={styles.line}>{address}</Text>
      <PhoneLine phone={phone} isPhoneVerified={isPhoneVerified} style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  header: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 4 },
  title: { flex: 1, fontSize: 14, fontWeight: "600" },
  change: { color: "$accentColor", fontSize: 14, fontWeight: "600" },
  label: { fontSize: 14, fontWeight: "bold" },
  line: { fontSize: 14, lineHeight: 20, color: "$charcoalGreyColor" },
});
