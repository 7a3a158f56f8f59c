/*
 * Draws a collapsible offer for a payment card: a title row that acts as a checkbox, an arrow that
 * opens and closes the rest, a description, and a body with benefits, picture, link and terms. The
 * offer and its tick belong to the parent: a press goes out through onApplyCard, and the tick
 * changes once applySelected comes back changed. Just the open or closed state is kept here. The
 * navigator serves one purpose, to show the address with more information in a modal.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { hasMembers } from "../../utils/hasMembers";
import { isExternalUrl } from "../../utils/isExternalUrl";
import { present } from "../../utils/present";
import type { ApplyCardData } from "./ApplyCardData";

export interface ApplyCardProps {
  /**
   * Null, undefined or an object without members draws nothing at all.
   */
  applyCard?: ApplyCardData | null;
  /**
   * Left out, it counts as not ticked. The component reads it and never flips it.
   */
  applySelected?: boolean;
  /**
   * Called without arguments on a press of the title row, ticked or not, so the parent has to work
   * out whether the press selects or clears.
   */
  onApplyCard: () => void;
  navigator: ScreenNavigator;
}

/** Offers a payment card; a press on its title applies for it along with the order. */
export function ApplyCard({ applyCard, applySelected = false, onApplyCard, navigator }: ApplyCardProps) {
  // Starts open. The hook has to stay above the early return: the offer may be absent in one
  // render and there in the next, and React needs the same hooks in the same order each time.
  const [isOpen, setOpen] = useState(true);
  // The destructuring below would throw on null or undefined, so this check has to come first.
  if (!hasMembers(applyCard)) return null;
  // The default gives isExternalUrl and the modal a string when no address came. It replaces
  // undefined only, as defaults do.
  const { title, description, cardImage, backgroundImage, moreInfoUrl = "", terms } = applyCard;
  // These are functions, called while drawing to get the image source.
  const { checkbox2Checked, checkbox2Unchecked, arrowDown } = ThemeManager.icons;
  // Reached only through the link button, which is drawn when isExternalUrl accepts the same
  // address. The result of showModal is dropped on purpose with void.
  const openInfo = () =>
    void navigator.showModal({ screen: "zarn.WebViewScreenWithCancel", passProps: { uri: moreInfoUrl } });
  // Closing hides the benefits, picture, link and terms, while the title row and the description
  // stay. The arrow's label names what a press will do, so an open card says "view_less". An empty
  // title falls back to the translated one, just as a missing one does.
  return (
    <View style={styles.card}>
      <Image source={backgroundImage} resizeMode="cover" style={styles.background} />
      <View style={styles.row}>
        <Touchable
          accessibilityLabel={undefined}
          accessibilityRole="checkbox"
          aria-checked={applySelected}
          onPress={onApplyCard}
          style={styles.choice}
        >
          <Image source={(applySelected ? checkbox2Checked : checkbox2Unchecked)()} style={styles.mark} />
          <Text allowFontScaling style={styles.title}>
            {title || I18n.t("apply_card_title")}
          </Text>
        </Touchable>
        <Button
          accessibilityLabel={I18n.t(isOpen ? "view_less" : "view_more")}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={styles.toggle}
        >
          <Image source={arrowDown()} style={[styles.arrow, isOpen && styles.flipped]} />
        </Button>
      </View>
      {description ? (
        <Text allowFontScaling style={styles.description}>
          {description}
        </Text>
      ) : null}
      {isOpen ? (
        <>
          <View style={styles.middle}>
            <View style={styles.benefits}>
              {present(applyCard.benefits).map(({ icon, text }, index) => (
                <View key={index} style={styles.benefit}>
                  <Image source={icon} style={styles.benefitIcon} />
                  <Text allowFontScaling style={styles.benefitText}>
                    {text}
                  </Text>
                </View>
              ))}
            </View>
            <Image source={cardImage} resizeMode="contain" style={styles.picture} />
          </View>
          <View style={styles.row}>
            {isExternalUrl(moreInfoUrl) ? (
              <Button title={I18n.t("more_info")} onPress={openInfo} textStyle={styles.link} />
            ) : null}
            <Text allowFontScaling style={styles.terms}>
              {terms}
            </Text>
          </View>
        </>
      ) : null}
    </View>
  );
}

/**
 * Clipping the overflow keeps the background image inside the rounded corners. Benefits and
 * picture share their row 6 to 4: of 300 points the benefits get 180 and the picture 120.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginTop: 10,
    marginHorizontal: 10,
    borderRadius: 12,
    padding: "$edgeSpacing",
    overflow: "hidden",
    backgroundColor: "$fadedRedColor",
    ...ThemeManager.styles.shadow(),
  },
  background: fill,
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  choice: { flex: 1, flexDirection: "row", alignItems: "center", gap: 10, minHeight: 44 },
  mark: { width: 20, height: 20, tintColor: "$whiteColor" },
  title: { flex: 1, fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  toggle: { minWidth: 44, height: 44, alignItems: "flex-end" },
  arrow: { width: 16, height: 16, tintColor: "$whiteColor" },
  flipped: { transform: [{ rotate: "180deg" }] },
  description: { fontSize: 9, lineHeight: 13, color: "$whiteColor" },
  middle: { flexDirection: "row", alignItems: "center" },
  benefits: { flex: 6, gap: 7 },
  benefit: { flexDirection: "row", alignItems: "center", gap: 7 },
  benefitIcon: { width: 10, height: 10 },
  benefitText: { flex: 1, fontSize: 12, color: "$whiteColor" },
  picture: { flex: 4, height: 70 },
  link: { fontSize: 12, textDecorationLine: "underline", color: "$whiteColor" },
  terms: { flexShrink: 1, fontSize: 10, color: () => ThemeManager.colors.whiteColor(0.92) },
});
