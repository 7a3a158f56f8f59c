/*
 * Draws one card with two rows: a picker for the refund preference and, below it, a picker for the
 * pickup address. It keeps no state; the current choices come in as props and each change goes out
 * through a callback, after which the parent renders the card again. Without an address, the
 * second row becomes a button that starts adding one.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { AddressData } from "../../../../../src/address/AddressData";
import { I18n } from "../../../../../src/i18n/I18n";
import { joinWords } from "../../../../../src/i18n/joinWords";
import { Button } from "../../../../../src/kit/Button";
import { Image, type ImageSource } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { getPaymentMethodData } from "../../../../../src/payment/getPaymentMethodData";
import { addPickupAddress } from "../../../../../src/returns/addPickupAddress";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { DailyPicker } from "../../../DailyPicker";
import { AddressLines } from "../AddressLines";
import type { RefundPreference } from "../refundPreferences";
import { stepStyles } from "../stepStyles";

/**
 * The lists and the chosen entries belong to the parent. A missing refund preference leaves its
 * picker without a selected value, while a missing address swaps the address picker for the
 * button.
 */
interface Props {
  navigator: ScreenNavigator;
  refundPreferences: readonly RefundPreference[];
  refundPreference?: RefundPreference;
  onChangePreference: (preference: RefundPreference) => void;
  addresses: readonly AddressData[];
  address?: AddressData;
  onChangeAddress: (address: AddressData) => void;
  /** The customer had none before. */
  onAddAddress: (address: AddressData) => void;
}

/** Where the money goes, and from where the items are picked up. */
export function RefundDetails(props: Props) {
  // Whether there is a chosen address, not whether the list is empty, decides between picker and
  // button. The two agree because the parent chooses the first address as soon as it has any. A
  // new address goes through onAddAddress, which fills the parent's list and, as nothing was
  // chosen before, also selects it.
  const { refundPreferences, refundPreference, addresses, address } = props;
  // The two row icons are called to get their image, but the arrow is handed over as it is, since
  // the picker takes the function itself.
  const { dailyWallet, dailyMap, dailyArrowGray } = ThemeManager.icons;
  // Both pickers compare by key, the preference's value or the address code, and not by object.
  // The key getters accept undefined because the selected value may be missing. A preference's
  // value also serves as the payment method code from which its picture is found, so the two sets
  // of codes must stay in step.
  return (
    <View style={stepStyles.card}>
      <Row icon={dailyWallet()} label={I18n.t("daily_refund_preference")}>
        <DailyPicker
          title={I18n.t("daily_select_refund_preference")}
          infoText={I18n.t("daily_payment_note")}
          data={refundPreferences}
          selectedValue={refundPreference}
          displayValue={refundPreference?.name}
          keyGetter={(preference) => preference?.value}
          renderItem={({ value, name }) => (
            <>
              <Image
                source={getPaymentMethodData(value).image()}
                resizeMode="contain"
                style={styles.method}
              />
              <Text allowFontScaling style={styles.name}>
                {name}
              </Text>
            </>
          )}
          rowStyle={styles.choice}
          onChange={props.onChangePreference}
          dropDownIcon={dailyArrowGray}
          style={styles.field}
        />
      </Row>
      <View style={styles.divider} />
      <Row icon={dailyMap()} label={I18n.t("daily_pickup_location")}>
        {address ? (
          <DailyPicker
            title={I18n.t("daily_select_return_address")}
            data={addresses}
            selectedValue={address}
            displayValue={joinWords([address.streetAddress, address.area])}
            keyGetter={(one) => one?.addressCode}
            renderItem={(one) => <Address address={one} />}
            rowStyle={styles.addressRow}
            onChange={props.onChangeAddress}
            dropDownIcon={dailyArrowGray}
            style={styles.field}
          />
        ) : (
          <Button
            title={I18n.t("add_new_address")}
            onPress={() => addPickupAddress(props.navigator, props.onAddAddress)}
            style={styles.add}
            textStyle={styles.addText}
          />
        )}
      </Row>
    </View>
  );
}

/**
 * Puts an icon beside a label with its control underneath. The column takes the width that the
 * icon leaves, so a long address can't push the row beyond the card.
 */
const Row = ({ icon, label, children }: { icon: ImageSource; label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Image source={icon} style={styles.icon} />
    <View style={styles.column}>
      <Text allowFontScaling style={stepStyles.text}>
        {label}
      </Text>
      {children}
    </View>
  </View>
);

/**
 * One address in the picker's list: the first name, a pill if it is the default shipping address,
 * and the address lines. The closed picker shows only street and area, so the fuller form here
 * helps to tell similar addresses apart.
 */
const Address = ({ address }: { address: AddressData }) => (
  <View style={styles.column}>
    <View style={styles.line}>
      <Text allowFontScaling style={stepStyles.bold}>
        {address.firstName}
      </Text>
      {address.defaultShipping ? <Text style={styles.pill}>{I18n.t("default")}</Text> : null}
    </View>
    <AddressLines address={address} />
  </View>
);

/**
 * Fixed sizes for the icon and the payment picture keep the texts aligned, whatever the size of
 * the image. The pill clips its overflow so that its background follows the rounded corners. Names
 * starting with a dollar sign are theme values, resolved by the app's own StyleSheet and not by
 * React Native's.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  icon: { width: 24, height: 24 },
  column: { flex: 1, gap: 2 },
  field: { minHeight: 40, paddingHorizontal: 0 },
  divider: { height: 1, backgroundColor: "$borderColor" },
  choice: { alignItems: "center" },
  method: { width: 32, height: 22 },
  name: { flex: 1, fontSize: 14 },
  addressRow: { paddingVertical: 12 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: "hidden",
    borderRadius: 10,
    fontSize: 11,
    color: "$whiteColor",
    backgroundColor: "$greenColor",
  },
  add: { alignItems: "flex-start", minHeight: 40 },
  addText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
