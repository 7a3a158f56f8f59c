/*
 * Asks the address service for one version of a saved address and shows the outcome in an
 * information row. While the answer is awaited the row holds a loader; then it holds a single line
 * of text or the not-found message. A press on the toggle, offered when the address has any
 * fields, replaces that line with the name and full address below the row.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { AddressLabel } from "../../../../src/address/AddressLabel";
import { AddressService, type AddressVersionData } from "../../../../src/address/AddressService";
import { ShippingAddress } from "../../../../src/address/ShippingAddress";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { useNewest } from "../../../../src/utils/useNewest";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { InformationRow } from "./InformationRow";

interface Props {
  addressCode?: string;
  addressVersion?: string | number;
}

/**
 * A missing code and a failed request both end as a rejected promise, which the component shows as
 * not found. An empty list gives `{}` instead, which shows as a blank line without a toggle.
 */
async function fetchAddress(code?: string, version: string | number = ""): Promise<AddressVersionData> {
  if (!code) throw new Error("The order names no address");
  const { data } = await AddressService.getUserAddress(code, version);
  // Default values such as the one for `street` in `lineOf` step in for undefined but not for
  // null, so nulls are taken out here.
  return withoutNulls(present(data?.data)[0] ?? {});
}

/**
 * The label HOME with "Palm Street 1" gives "Home - Palm Street 1"; without a label the street
 * stands alone.
 */
const lineOf = ({ address_label: label, street_address: street = "" }: AddressVersionData) =>
  label ? `${AddressLabel.getLabelTextFromIdOrText(label)} - ${street}` : street;

/** Where the food went, as the address was then: its street, and all of it on a press. */
export function FoodMyOrderAddress({ addressCode, addressVersion }: Props) {
  const begin = useNewest();
  const [isOpen, setOpen] = useState(false);
  // Holds one outcome at a time: `setLoad` replaces the whole object, so `isLoading` falls away
  // with the first answer.
  const [load, setLoad] = useState<{ isLoading?: true; hasFailed?: true; address?: AddressVersionData }>({
    isLoading: true,
  });
  useEffect(() => {
    // The check belongs to this run alone. An answer that comes after a newer run has begun is
    // dropped, so a slow reply can't put a former address back.
    const isNewest = begin();
    fetchAddress(addressCode, addressVersion).then(
      (address) => isNewest() && setLoad({ address }),
      () => isNewest() && setLoad({ hasFailed: true }),
    );
  }, [addressCode, addressVersion, begin]);

  const { isLoading, hasFailed, address = {} } = load;
  // Loading, failure and an empty answer all leave `{}` here, so there is no toggle and nothing to
  // open.
  const hasAddress = Object.keys(address).length > 0;
  return (
    <View style={styles.block}>
      <InformationRow
        renderIcon={() => <Image source={ThemeManager.icons.orderDetailAddress()} style={styles.icon} />}
        title={I18n.t("food_delivery_address")}
      >
        {isLoading ? <Loader size={17} /> : null}
        {isOpen || isLoading ? null : (
          <Text numberOfLines={1} style={[styles.value, hasFailed && styles.missing]}>
            {hasFailed ? I18n.t("food_order_address_not_found") : lineOf(address)}
          </Text>
        )}
        {hasAddress ? (
          <Button
            title={isOpen ? "-" : "+"}
            accessibilityLabel={I18n.t("food_delivery_address")}
            accessibilityState={{ expanded: isOpen }}
            onPress={() => setOpen(!isOpen)}
            style={styles.toggle}
            textStyle={styles.sign}
          />
        ) : null}
      </InformationRow>
      {isOpen ? (
        <ShippingAddress
          shippingAddress={{
            name: `${address.first_name ?? ""} ${address.last_name ?? ""}`,
            address: joinWords([
              address.street_address,
              address.area,
              address.city_name,
              address.country_name,
            ]),
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  icon: { width: 20, height: 20 },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
  missing: { color: "$accentColor" },
  toggle: { minWidth: 14 },
  sign: { fontSize: 20, lineHeight: 22, fontWeight: "bold", color: "$accentColor" },
});
