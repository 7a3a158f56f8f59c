/*
 * Offers the basket's tips as tags and reports a press through updateTip. It keeps no choice of
 * its own: the selected tag follows from currentTip, so it changes only when the parent passes a
 * new amount. The info icon opens a longer explanation in an overlay. Without usable tips the
 * heading and the description stay, and just the row of tags is left out.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { amountOf } from "../../../src/utils/amountOf";
import { isAmount } from "../../../src/utils/isAmount";
import { present } from "../../../src/utils/present";
import { inCurrency } from "../basket/amounts";
import type { HTBasketData } from "../basket/HTBasketData";
import { HTComponentDivider } from "../kit/HTComponentDivider";
import { HTTag } from "../kit/HTTag";
import { htNavigation } from "../navigation/htNavigation";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

interface HTTipYourDeliveryAgentProps {
  navigator: ScreenNavigator;
  /**
   * Gives the tips on offer and the currency they are shown in.
   */
  basket: HTBasketData;
  /** 0 is none. */
  currentTip: number;
  /**
   * Gets the whole new tip and not the difference to the old one. 0 takes the tip back.
   */
  updateTip: (tip: number) => void;
}

/**
 * The content of the overlay behind the info icon. It repeats the title, since it is shown apart
 * from the section.
 */
const TipInfo = () => (
  <View style={styles.info}>
    <Text style={styles.title}>{I18n.t("ht_checkout_rider_tip")}</Text>
    <Text style={styles.infoText}>{I18n.t("ht_checkout_tip_your_delivery")}</Text>
  </View>
);

/** What the rider gets on top. The chosen amount, pressed once more, is taken back. */
export function HTTipYourDeliveryAgent(props: HTTipYourDeliveryAgentProps) {
  const { navigator, basket, currentTip, updateTip } = props;
  // An entry whose price is no amount is dropped. Prices of 3, 5 and "" leave two tags.
  const tips = present(basket.riderTips).filter(({ price }) => isAmount(price));
  return (
    <>
      <View style={styles.section}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("ht_checkout_rider_tip")}
          </Text>
          <Touchable
            accessibilityLabel={`${I18n.t("ht_basket_explain")}: ${I18n.t("ht_checkout_rider_tip")}`}
            onPress={() => htNavigation(navigator).showOverlay(<TipInfo />)}
          >
            <Image source={Icons.info()} style={styles.icon} />
          </Touchable>
        </View>
        <Text style={styles.description}>{I18n.t("ht_checkout_rider_tip_description")}</Text>
        {tips.length > 0 ? (
          <View style={styles.tips}>
            {tips.map(({ price }, index) => {
              // The choice is found by amount and not by position. With a current tip of 5, the
              // tag of 5 is selected and sends 0 when pressed, while the tag of 3 sends 3. A
              // current tip that isn't among those on offer selects none.
              const isChosen = amountOf(price) === currentTip;
              return (
                <HTTag
                  key={index}
                  type="basic"
                  text={inCurrency(basket.currencyCode, price)}
                  isSelected={isChosen}
                  customStyle={[styles.tip, isChosen && styles.chosen]}
                  customTextStyle={isChosen && styles.chosenText}
                  onPress={() => updateTip(isChosen ? 0 : amountOf(price))}
                />
              );
            })}
          </View>
        ) : null}
      </View>
      <HTComponentDivider />
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: HTSpacing.level4, padding: HTSpacing.level8 },
  heading: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4 },
  title: { fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  icon: { width: 16, height: 16 },
  description: { fontSize: HTFontSizes.level6, lineHeight: 19, color: HTColors.fontSecondary },
  tips: { flexDirection: "row", flexWrap: "wrap", gap: HTSpacing.level5, marginTop: HTSpacing.level2 },
  tip: { minHeight: 36, paddingHorizontal: HTSpacing.level8 },
  chosen: { backgroundColor: HTColors.black },
  chosenText: { color: HTColors.white },
  info: { gap: HTSpacing.level5, padding: HTSpacing.level10, backgroundColor: HTColors.white },
  infoText: { fontSize: HTFontSizes.level7, lineHeight: 22, color: HTColors.fontSecondary },
});
