/*
 * Draws a row with a logo, a sentence and, for who isn't a member, a button to join. Whether
 * membershipInfo is there decides between the two audiences, and for a member its amounts then
 * decide between congratulations and the threshold. The choice is first written down as before,
 * free and after, so that one Text lays out all three sentences and a part that is left out draws
 * nothing.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { inCurrency } from "../amounts";
import type { HTMembershipInfo } from "../HTBasketData";
import { Free } from "./Free";

interface HTZarnOneMovBannerProps {
  /** Only members have it. */
  membershipInfo?: HTMembershipInfo;
  currencyCode?: string;
  /** Opens the membership for who isn't a member. */
  onClick?: () => void;
}

/** A sentence, with the word "free" in a colour of its own or without it. */
interface Words {
  before?: string;
  free?: "primary" | "statusOpen";
  after?: string;
}

/** Tells a member from when on delivery is free, and everybody else that it could be. */
export const HTZarnOneMovBanner = ({ membershipInfo, currencyCode, onClick }: HTZarnOneMovBannerProps) => {
  const { orderValue, applyMinOrder } = membershipInfo ?? {};
  // The threshold itself counts as reached: 100 of 100 congratulates, while 80 of 100 names the
  // 100. membershipInfo is checked first because two missing amounts also compare as reached,
  // which would give a non-member the background of a member who got there.
  const isReached = membershipInfo !== undefined && amountOf(orderValue) >= amountOf(applyMinOrder);
  const threshold = inCurrency(currencyCode, amountOf(applyMinOrder));
  // The spaces belong to the parts, since JSX drops the line breaks between them and the words
  // would run together.
  const member: Words = isReached
    ? {
        before: `${I18n.t("ht_mov_congrats_you_have_got")} `,
        free: "statusOpen",
        after: ` ${I18n.t("ht_mov_delivery")}`,
      }
    : { before: `${I18n.t("ht_mov_free_delivery_above")} ${threshold}` };
  const { before, free, after }: Words = membershipInfo
    ? member
    : { free: "primary", after: ` ${I18n.t("ht_mov_delivery_on_this_order")}` };
  return (
    <View style={[styles.row, isReached && styles.reached]}>
      <Image source={Icons.zarnOneRegular()} style={styles.logo} />
      <Text style={styles.text}>
        {before}
        {free ? <Free color={free} /> : null}
        {after}
      </Text>
      {membershipInfo ? null : (
        <Button title={I18n.t("ht_price_join")} onPress={() => onClick?.()} textStyle={styles.join} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level4,
    minHeight: 36,
    paddingHorizontal: HTSpacing.level5,
    borderRadius: HTSpacing.level4,
    backgroundColor: HTColors.zarnOneMovNotExceededBackground,
  },
  reached: { backgroundColor: HTColors.zarnOneMovExceededBackground },
  logo: { width: 18, height: 18 },
  text: { flex: 1, fontSize: HTFontSizes.level6, color: HTColors.fontPrimary },
  join: {
    fontSize: HTFontSizes.level6,
    fontWeight: "bold",
    textTransform: "capitalize",
    textDecorationLine: "underline",
    color: HTColors.primary,
  },
});
