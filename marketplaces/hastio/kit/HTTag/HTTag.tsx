/*
 * Draws the small labels of the marketplace and picks one of them by a string. `HTTag` looks its
 * `type` up in a table and hands all its props to the component found there, which takes from them
 * what it needs; a type that isn't in the table draws nothing. The discount tag has props of its
 * own and stands outside the table, so it is used directly.
 */
import type { ComponentType } from "react";
import { View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { fill } from "../../../../src/theme/fill";
import { Icons } from "../../theme/Icons";
import { aroundValue } from "../../utils/aroundValue";
import { HTBasicTag, HTMiniTag } from "./HTBasicTag";
import type { HTDiscountTagProps, HTTagProps } from "./HTTagProps";
import { HTOrderStatusTag, HTReviewOrderStatusTag } from "./StatusTag";
import { styles } from "./styles";

/** A word in the corner of a picture. */
export const HTRhombusTag = ({ text, customStyle, customTextStyle }: HTTagProps) => (
  <View style={[styles.rhombus, customStyle]}>
    <Text style={[styles.rhombusText, customTextStyle]}>{text}</Text>
  </View>
);

/**
 * Eight digits are red, green, blue and opacity: 14 is 20 of 255, about 8 percent, so what lies
 * behind shines through.
 */
const freeDeliveryColours = ["#6A3AB214", "#FE500014", "#FFCF3322", "#12CB5C14"];

export function HTFreeDeliveryTag() {
  // Read while drawing, not on import, so the platform need not be provided before this module is
  // loaded.
  const { Gradient } = platform.views;
  return (
    <View style={styles.freeDelivery}>
      <Gradient colors={freeDeliveryColours} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={fill} />
      <Image source={Icons.zarnOneRegular()} style={styles.statusIcon} />
      <Text style={styles.freeDeliveryText}>{I18n.t("ht_free_delivery")}</Text>
    </View>
  );
}

/** The most that can be ordered, over the picture of what can be ordered no more. */
const HTLimitTag = ({ text, customStyle }: HTTagProps) => (
  <View style={[styles.limit, customStyle]}>
    <Text style={styles.limitText}>
      {I18n.t("ht_basket_limit")}: {text}
    </Text>
  </View>
);

export function HTDiscountTag({ discount }: HTDiscountTagProps) {
  // The sentence comes in two parts around its value, so that the number alone can have another
  // style.
  const [before, after] = aroundValue("ht_up_to_off");
  return (
    <View style={styles.discount}>
      <Text style={styles.discountText}>{before}</Text>
      <Text style={[styles.discountText, styles.discountValue]}>{discount}%</Text>
      <Text style={styles.discountText}>{after}</Text>
    </View>
  );
}

/**
 * A Map finds only what was put in: "constructor" gives undefined, where a plain object would give
 * an inherited function. The key may be undefined, so a tag without a type needs no check.
 */
const tags = new Map<string | undefined, ComponentType<HTTagProps>>([
  ["basic", HTBasicTag],
  ["border", HTBasicTag],
  ["mini", HTMiniTag],
  ["rhombus", HTRhombusTag],
  ["free-delivery", HTFreeDeliveryTag],
  ["order-status", HTOrderStatusTag],
  ["review-order-status", HTReviewOrderStatusTag],
  ["limit-tag", HTLimitTag],
]);

/** A small label: what stands on stores, products and orders. */
export function HTTag(props: HTTagProps) {
  // The capital matters: JSX takes a lower-case name for a built-in element instead of this
  // variable.
  const Tag = tags.get(props.type);
  return Tag ? <Tag {...props} /> : null;
}
