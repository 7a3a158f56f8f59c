/*
 * Draws the pills with an icon that tell the state of an order, or of a line under review. Both
 * kinds end in `StatusTag`, which owns the layout, and differ in where their look comes from: the
 * order's from the helpers in `orderStatus`, the line's from the table below. The table's icons
 * and colours are fetched once on import, while its words are translated at each call.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import type { PictureSource } from "../../../../src/theme/pictureGetter";
import { Icons } from "../../theme/Icons";
import { HTColors } from "../../theme/tokens";
import { getOrderStatusTagStyleAndImage, getOrderStatusTagText } from "../../utils/orderStatus";
import type { HTTagProps } from "./HTTagProps";
import { styles } from "./styles";

interface StatusTagProps {
  icon: PictureSource;
  /**
   * Undefined leaves the text element out, so that no gap is kept beside the icon.
   */
  text?: string;
  color: string;
  background: string;
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * The caller's style stands last and so wins over the layout and the background.
 */
const StatusTag = ({ icon, text, color, background, customStyle }: StatusTagProps) => (
  <View style={[styles.status, { backgroundColor: background }, customStyle]}>
    <Image source={icon} style={styles.statusIcon} />
    {text === undefined ? null : <Text style={[styles.statusText, { color }]}>{text}</Text>}
  </View>
);

/** How far an order is. */
export function HTOrderStatusTag({ status, mini, customStyle }: HTTagProps) {
  // Colours and icon come from the status alone; `mini` takes away just the text, by passing
  // undefined for it.
  const { containerStyle, fontStyle, image } = getOrderStatusTagStyleAndImage(status);
  return (
    <StatusTag
      icon={image}
      text={mini ? undefined : getOrderStatusTagText(status)}
      color={fontStyle.color}
      background={containerStyle.backgroundColor}
      customStyle={customStyle}
    />
  );
}

/**
 * Shared by "replaced" and "changeAccepted", which differ only in their words.
 */
const settled = {
  background: HTColors.successBg10Percent,
  color: HTColors.statusOpen,
  icon: Icons.checkRingSuccess(),
};
const waiting = {
  background: HTColors.backgroundDisabled,
  color: HTColors.fontPrimary,
  icon: Icons.clockBlack(),
};
/**
 * The look for a status that is missing or isn't in `reviews`.
 */
const choose = { ...waiting, key: "ht_replacement_choose_replacment" };

/**
 * Each entry holds a translation key, not its text, so that the words follow the language at the
 * time of the call.
 */
const reviews = new Map([
  ["replaced", { ...settled, key: "ht_replacement_item_replaced" }],
  [
    "removed",
    {
      background: HTColors.primaryBg10Percent,
      color: HTColors.statusClosed,
      icon: Icons.closeRed(),
      key: "ht_replacement_item_removed",
    },
  ],
  ["approveQty", { ...waiting, key: "ht_replacement_approve_qty_change" }],
  ["changeAccepted", { ...settled, key: "ht_order_details_change_accepted" }],
]);

/**
 * The key is split off, so that what returns fits the props of `StatusTag`. "approveQty" gets the
 * waiting look with its own words; undefined gets the same look with the words of `choose`.
 */
export function getReviewOrderStatusTagInfo(reviewStatus = "") {
  const { key, ...look } = reviews.get(reviewStatus) ?? choose;
  return { ...look, text: I18n.t(key) };
}

/** What becomes of a line that the store wants to change. */
export const HTReviewOrderStatusTag = ({ reviewStatus, customStyle }: HTTagProps) => (
  <StatusTag {...getReviewOrderStatusTagInfo(reviewStatus)} customStyle={customStyle} />
);
