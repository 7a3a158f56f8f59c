/*
 * Shows the address an order goes to and hands a press to chooseAddress. The address is looked up
 * in the app store: the one with orderAddressCode or, without a code, the default one. A single
 * changeAddress, made from editCartAddress, goes both to chooseAddress and to the far-away
 * tooltip, so a change does the same from either place. Nothing is kept here: the line follows the
 * app store and the props.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTFarAwayTooltip } from "../../home/HTFarAwayTooltip";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { changeWith, chooseAddress } from "../chooseAddress";
import { HTAddressLabelTag } from "./HTAddressLabelTag";

export interface HTAddressSelectProps {
  /**
   * Without it the line can't be pressed and the far-away tooltip isn't drawn.
   */
  navigator?: ScreenNavigator;
  /** "top" takes one line, anything else two. */
  type?: string;
  /** Where the basket goes. Without it the line shows the default address, and another choice holds everywhere. */
  orderAddressCode?: string;
  /**
   * Gets the addressKey of an address, not the addressCode that orderAddressCode holds.
   */
  editCartAddress?: (addressKey: string) => unknown;
  /**
   * Takes away the press and the arrow. The far-away tooltip stays unless it is disabled too.
   */
  addressReadOnly?: boolean;
  disableFarAwayBanner?: boolean;
}

/** Where the order goes, and the way to another address. */
export function HTAddressSelect(props: HTAddressSelectProps) {
  const { navigator, type, orderAddressCode, editCartAddress, addressReadOnly, disableFarAwayBanner } = props;
  const addresses = useAppSelector(({ address }) => address.addresses);
  // A code that isn't among the addresses finds nothing, and the default address doesn't stand in
  // for it. An empty code counts as none.
  const address = addresses.find(({ addressCode, defaultShipping }) =>
    orderAddressCode ? addressCode === orderAddressCode : defaultShipping,
  );
  const isTop = type === "top";
  const changeAddress = changeWith(editCartAddress);
  const choose = () => chooseAddress(navigator, orderAddressCode, changeAddress);

  // Both are undefined where no address was found, as before the addresses are loaded.
  const street = joinWords([address?.streetAddress, address?.city?.name]);
  return (
    <View>
      <Touchable
        accessibilityLabel={undefined}
        disabled={!navigator || addressReadOnly}
        activeOpacity={0.7}
        onPress={choose}
        style={styles.line}
      >
        {isTop ? null : <Image source={Icons.locationPin()} style={styles.icon} />}
        <View style={isTop ? styles.oneLine : styles.twoLines}>
          <View style={styles.heading}>
            <Text style={styles.title}>{I18n.t("ht_basket_deliver_to")}</Text>
            {address?.label ? <HTAddressLabelTag label={address.label} /> : null}
          </View>
          <Text numberOfLines={1} style={styles.address}>
            {street}
          </Text>
        </View>
        {addressReadOnly ? null : (
          <Image source={isTop ? Icons.navDown() : Icons.navRight()} style={styles.arrow} />
        )}
      </Touchable>
      {disableFarAwayBanner || !navigator ? null : (
        <HTFarAwayTooltip
          navigator={navigator}
          orderAddressCode={orderAddressCode}
          changeAddress={changeAddress}
        />
      )}
    </View>
  );
}

/**
 * The texts take the width that icon and arrow leave (flex: 1), and a long street shrinks to its
 * one line instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4, minHeight: 44 },
  icon: { width: 20, height: 20 },
  oneLine: { flex: 1, flexDirection: "row", alignItems: "center", gap: HTSpacing.level3 },
  twoLines: { flex: 1, gap: HTSpacing.level1 },
  heading: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level3 },
  title: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.primary },
  address: { flexShrink: 1, fontSize: HTFontSizes.level6, color: HTColors.fontPrimary },
  arrow: { width: 16, height: 16 },
});
