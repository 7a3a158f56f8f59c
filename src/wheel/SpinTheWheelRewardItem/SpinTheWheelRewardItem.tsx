/*
 * Lays out one prize as a card: an optional row with mark and date, then title and text, then a
 * tear line with the coupon and the footer below it. The fields are read through the wire helpers,
 * so this component does not deal with how the record spells them. Parts that have no content are
 * left out, except for the title block, whose padding stays.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { getImage } from "../getImage";
import { isFinal } from "../isFinal";
import type { WheelReward } from "../WheelData";
import { wire } from "../wire";
import { CouponPill } from "./CouponPill";
import { expiryMessageStyleSheet, styles } from "./styles";

interface Props {
  data: WheelReward;
  /** The card lies on a dimmed screen, not on the wheel's yellow. */
  showNotchOverlay?: boolean;
  /**
   * Shown under the tear line, which it brings along even when the prize has no coupon.
   */
  footer?: ReactNode;
}

/** A prize, as a ticket to tear off. */
export function SpinTheWheelRewardItem({ data, showNotchOverlay, footer }: Props) {
  const title = wire.titleOf(data);
  const text = wire.textOf(data);
  const expiry = wire.expiryOf(data);
  const date = formatDate(wire.dateOf(data));
  const mark = getImage(data.mpCode);
  // A prize of type unlock_coupon has a coupon section before its code is known. Then a final
  // record shows the delay message, while one that is not final shows the covered pill. A prize of
  // another type gets the section once it carries a code.
  const hasCoupon = data.type === "unlock_coupon" || Boolean(data.couponCode);
  // The overlay colour comes second because later styles win in React Native.
  const notch = [styles.notch, showNotchOverlay && styles.notchOverlay];
  return (
    <View style={styles.card}>
      {mark || date ? (
        <View style={styles.header}>
          {mark ? (
            <View style={styles.mark}>
              <Image source={mark} style={styles.markIcon} />
            </View>
          ) : (
            <View />
          )}
          {date ? (
            <View style={styles.chip}>
              <Text style={styles.date}>{date}</Text>
            </View>
          ) : null}
        </View>
      ) : null}
      <View style={styles.block}>
        {title ? (
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null}
        {text ? (
          <Text allowFontScaling style={styles.text}>
            {text}
          </Text>
        ) : null}
      </View>
      {hasCoupon || footer ? (
        <View style={styles.separator}>
          <View style={[notch, styles.atStart]} />
          <View style={styles.dashes} />
          <View style={[notch, styles.atEnd]} />
        </View>
      ) : null}
      {hasCoupon ? (
        <View style={styles.block}>
          {!data.couponCode && isFinal(data) ? (
            <Text allowFontScaling style={styles.text}>
              {I18n.t("stw_coupon_delayed")}
            </Text>
          ) : (
            <CouponPill code={data.couponCode} />
          )}
          {expiry ? <HtmlView value={expiry} stylesheet={expiryMessageStyleSheet} /> : null}
        </View>
      ) : null}
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </View>
  );
}
