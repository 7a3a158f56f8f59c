/*
 * Draws one credit movement as a row that folds open to show the item and description. The caller
 * supplies two functions that decide the looks, so the same row serves lists with different
 * statuses or none. The row works out which parts to draw from the fields that are present, and
 * the only state it keeps is whether it is open.
 */
import { useContext, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Collapsible } from "../../kit/Collapsible";
import { Image, type ImageSource } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import type { CreditItem } from "../WalletData";

export interface TransactionLook {
  /**
   * Drawn only beside a status, so a look chosen by the amount can do without it.
   */
  icon?: ImageSource;
  /** Of the amount and the status. */
  style: { color: string };
  /**
   * Needed only for entries with a status; the status line is left out otherwise.
   */
  statusName?: string;
}

/**
 * The colours and the leading word of the expiry pill. The date, or "TBC", is added by the row.
 */
export interface ExpiryLook {
  buttonStyle: { backgroundColor: string };
  textStyle: { color: string };
  label: string;
}

export interface TransactionProps {
  /** Signed. */
  amount?: number;
  /**
   * When the movement took place, formatted before it is shown.
   */
  date?: string;
  /** The title. */
  type?: string;
  /**
   * Null and absent are treated alike: no item lines.
   */
  item?: CreditItem | null;
  description?: string;
  status?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** `null` while it isn't fixed; absent where the credit stays. */
  expireAt?: string | null;
  /** By the status, or by the amount of what has none. */
  getStyle: (statusOrAmount: string | number | undefined) => TransactionLook;
  /**
   * Without this function no pill is drawn, even if expireAt is given.
   */
  getExpireAtStyle?: (status: string) => ExpiryLook;
}

/** One movement of credits. A press shows what it was about. */
export function Transaction(props: TransactionProps) {
  const { amount, date, type, item = null, description, status, containerStyle, expireAt } = props;
  // Each row has its own flag, so opening one leaves the others as they are.
  const [isOpen, setOpen] = useState(false);
  const isFood = useContext(Marketplace.context).isFood();
  // The status decides when there is one. With "expired" and 50 the function gets "expired"; with
  // no status and -20 it gets -20 and can colour by the sign.
  const look = props.getStyle(status || amount);
  // Null and undefined differ here: null draws a pill with "TBC", undefined draws none, and a date
  // draws that date. A status is needed in any case, as the pill sits on the status line and its
  // look depends on it.
  const expiry = status && (expireAt || expireAt === null) ? props.getExpireAtStyle?.(status) : undefined;
  const { arrowDown, arrowUp } = ThemeManager.icons;
  // Either a title or a store name is enough to show both item lines, so one of them may lack its
  // text.
  const hasItem = Boolean(item && (item.title || item.storeName));
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityState={{ expanded: isOpen }}
      activeOpacity={0.7}
      onPress={() => setOpen(!isOpen)}
      style={[styles.row, containerStyle]}
    >
      <View style={styles.line}>
        <Text allowFontScaling style={styles.title}>
          {type}
        </Text>
        <Text style={[styles.amount, look.style]}>
          {amountOf(amount) > 0 ? "+ " : null}
          <Price price={amount} style={[styles.amount, look.style]} />
        </Text>
        <Image source={isOpen ? arrowUp() : arrowDown()} style={styles.chevron} />
      </View>
      <Text allowFontScaling style={styles.date}>
        {formatDate(date)}
      </Text>
      {status ? (
        <View style={styles.line}>
          {look.icon ? <Image source={look.icon} style={styles.statusIcon} /> : null}
          <Text allowFontScaling style={[styles.status, look.style]}>
            {look.statusName}
          </Text>
          {expiry ? (
            <View style={[styles.pill, expiry.buttonStyle]}>
              <Text style={[styles.pillText, expiry.textStyle]}>
                {expiry.label} {expireAt === null ? "TBC" : formatDate(expireAt)}
              </Text>
            </View>
          ) : null}
        </View>
      ) : null}
      <Collapsible isCollapsed={!isOpen}>
        <View style={styles.detail}>
          {hasItem ? (
            <>
              <Text allowFontScaling style={!isFood && styles.bold}>
                {item?.title}
              </Text>
              <Text allowFontScaling style={styles.store}>
                {I18n.t("sold_by")} {item?.storeName}
              </Text>
            </>
          ) : null}
          {description ? (
            <Text allowFontScaling style={styles.bold}>
              {description}
            </Text>
          ) : null}
        </View>
      </Collapsible>
    </Touchable>
  );
}

/**
 * The title and the status take the free width, which pushes the amount, the arrow and the pill to
 * the end of their lines. The amount style is set on both the text with the plus sign and the
 * price inside it, so the two match. "bold" also carries the font size of 13, so an item title in
 * the food marketplace, which goes without it, loses both.
 */
const styles = StyleSheet.create({
  row: {
    gap: 4,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flex: 1, fontSize: 15, fontWeight: "bold" },
  amount: { fontSize: 15, fontWeight: "bold" },
  chevron: { width: 14, height: 14 },
  date: { fontSize: 13, color: "$steelColor" },
  statusIcon: { width: 16, height: 16 },
  status: { flex: 1, fontSize: 13, fontWeight: "600" },
  pill: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10 },
  pillText: { fontSize: 12 },
  detail: { gap: 2, paddingTop: 8 },
  bold: { fontSize: 13, fontWeight: "bold" },
  store: { fontSize: 13, color: "$steelColor" },
});
