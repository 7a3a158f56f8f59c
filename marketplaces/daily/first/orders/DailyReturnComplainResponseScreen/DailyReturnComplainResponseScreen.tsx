/*
 * Confirms a filed complaint or return with its title, number and items. It serves both kinds: a
 * return also brings a pickup address and a refund preference, and these fill a second card.
 * Everything comes through the props, so nothing is loaded. The close icon, the back key and the
 * button at the bottom all run the same function, which dismisses the whole modal.
 */
import { View } from "react-native";
import type { AddressData } from "../../../../../src/address/AddressData";
import { I18n } from "../../../../../src/i18n/I18n";
import { joinWords } from "../../../../../src/i18n/joinWords";
import { Image } from "../../../../../src/kit/Image";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { useBackKey } from "../../../../../src/navigation/useBackKey";
import { getPaymentMethodData } from "../../../../../src/payment/getPaymentMethodData";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { present } from "../../../../../src/utils/present";
import { GroceryButton, ScreenFooter } from "../../../ScreenFooter";
import { AddressLines } from "../AddressLines";
import type { FiledItem, SkuEnricher } from "../DailyOrderData";
import { FiledItemLine } from "../FiledItemLine";
import type { RefundPreference } from "../refundPreferences";
import { stepStyles } from "../stepStyles";

/**
 * The title and the label of the number are already translated by the caller, which is how one
 * screen can serve both kinds. Items may be null or contain null entries; those are skipped.
 */
export interface DailyReturnComplainResponseScreenProps extends ScreenProps {
  title: string;
  recordLabel: string;
  recordNumber: string;
  items?: readonly (FiledItem | null)[] | null;
  skuEnricher?: SkuEnricher | null;
  /** Of a return, as the rest. */
  pickupAddress?: AddressData | null;
  /**
   * Besides being shown, this tells a return from a complaint: its presence selects the text on
   * what happens next.
   */
  refundPreference?: RefundPreference;
}

/** What was filed. There is no way back to the form: it has been sent. */
export const DailyReturnComplainResponseScreen: ScreenComponent = (
  props: DailyReturnComplainResponseScreenProps,
) => {
  const { navigator, title, recordLabel, recordNumber, skuEnricher, pickupAddress, refundPreference } = props;
  // Dismissing the modal, instead of popping one screen, takes the form away together with this
  // screen, so the customer can't land on it and send it a second time.
  const close = () => void navigator.dismissModal();
  // The back key would otherwise go its usual way, so it is tied to the same closing as the
  // buttons.
  useBackKey(close);
  // The product of each item is looked up by its sku and may be undefined, in which case the line
  // has only the filed item to go by. The second card is drawn if either the address or the
  // preference is there, and each part is then tested on its own, so one without the other leaves
  // no empty heading. For a complaint with neither, the card is left out altogether. The refund
  // part is read out as a single phrase by screen readers.
  return (
    <ScreenView offsetHeader="statusbar" style={stepStyles.screen}>
      <Touchable accessibilityLabel={I18n.t("close")} onPress={close} style={styles.close}>
        <Image source={ThemeManager.icons.dailyClose()} style={styles.closeIcon} />
      </Touchable>
      <ScrollView offsetHeader="none" style={stepStyles.screen} contentContainerStyle={stepStyles.content}>
        <View style={styles.heading}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text allowFontScaling style={styles.subtitle}>
            {I18n.t(refundPreference ? "daily_return_next" : "daily_complain_next")}
          </Text>
          <Text allowFontScaling selectable style={styles.record}>
            {`${recordLabel} `}
            <Text allowFontScaling style={stepStyles.bold}>
              {leftToRight(recordNumber)}
            </Text>
          </Text>
        </View>
        <View style={[stepStyles.card, styles.items]}>
          {present(props.items).map((item) => (
            <FiledItemLine key={item.itemNr} item={item} product={skuEnricher?.[item.sku]} />
          ))}
        </View>
        {pickupAddress || refundPreference ? (
          <View style={stepStyles.card}>
            {pickupAddress ? (
              <View>
                <Text allowFontScaling style={stepStyles.bold}>
                  {I18n.t("daily_pickup_location")}
                </Text>
                <AddressLines address={pickupAddress} />
              </View>
            ) : null}
            {refundPreference ? (
              <View
                accessible
                accessibilityLabel={joinWords([I18n.t("daily_refund_preference"), refundPreference.name])}
              >
                <Text allowFontScaling style={stepStyles.bold}>
                  {I18n.t("daily_refund_preference")}
                </Text>
                <View style={styles.refund}>
                  <Image
                    source={getPaymentMethodData(refundPreference.value).image()}
                    resizeMode="contain"
                    style={styles.method}
                  />
                  <Text allowFontScaling style={stepStyles.text}>
                    {refundPreference.name}
                  </Text>
                </View>
              </View>
            ) : null}
          </View>
        ) : null}
      </ScrollView>
      <ScreenFooter>
        <GroceryButton title={I18n.t("common_done")} onPress={close} />
      </ScreenFooter>
    </ScreenView>
  );
};
// Turns off the swipe back, which would get round the closing above and return to the form.
DailyReturnComplainResponseScreen.options = () => ({ popGesture: false });

/**
 * The close button is 44 by 44 around an icon of 22, which gives the finger a larger target than
 * the picture. The items style comes after the shared card style in the array, so its zero gap and
 * padding win and the item lines sit directly against each other.
 */
const styles = StyleSheet.create({
  close: {
    alignSelf: "flex-end",
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    marginEnd: 8,
  },
  closeIcon: { width: 22, height: 22 },
  heading: { alignItems: "center", gap: 6, paddingBottom: 10 },
  title: { fontSize: 22, fontWeight: "bold", textAlign: "center" },
  subtitle: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },
  record: { marginTop: 6, fontSize: 14 },
  items: { gap: 0, paddingTop: 0, paddingBottom: 0 },
  refund: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 2 },
  method: { width: 28, height: 20 },
});
