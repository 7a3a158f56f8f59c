/*
 * Draws one withdrawal as a row that opens on a press to show the account number and the
 * description of its status. The code of the status picks a pair of colours, which ties the amount
 * to the pill with the status' name. Whether the row is open is kept in the row itself, so it
 * starts closed and opens without touching its neighbours.
 */
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Collapsible } from "../../kit/Collapsible";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { BankTransferStatuses } from "../../store/statuses";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import type { BankTransferStatus } from "../BankTransferData";

interface Props {
  accountNumber?: string;
  /** As it is shown. */
  createdAt?: string;
  /**
   * Kept as text and handed to `Price` as it came, without any arithmetic here.
   */
  transferAmount: string;
  /**
   * Its parts are used apart: `code` picks the colours, `name` fills the pill and `description`
   * shows once the row is open. Without a status there is no pill, and the amount gets the default
   * colour.
   */
  transferStatus?: BankTransferStatus;
  style?: StyleProp<ViewStyle>;
}

/** The colour of the amount and the status, and that of the status' ground. */
function lookOf(code?: string): { color: string; backgroundColor: string } {
  const { colors } = ThemeManager;
  switch (code) {
    case BankTransferStatuses.PROCESSING:
    case BankTransferStatuses.PROCESSING_CREDIT:
    // Still orange like the two before it: green is kept for CONFIRMED, so the two can be told
    // apart at a glance.
    case BankTransferStatuses.PROCESSED:
      return { color: colors.orangeColor(), backgroundColor: colors.lightOrangeColor() };
    case BankTransferStatuses.CONFIRMED:
      return { color: colors.greenColor(), backgroundColor: colors.lightGreenColor() };
    case BankTransferStatuses.REJECTED:
      // The ground is derived from the same red as the text, where the other cases have a light
      // colour of their own.
      return { color: colors.redColor(), backgroundColor: colors.redColor(0.06) };
    // Takes in a missing status as well as a code that isn't listed above, so a withdrawal with a
    // status unknown here is still drawn, in blue.
    default:
      return { color: colors.blueColor(), backgroundColor: colors.lightBlueColor() };
  }
}

/** One withdrawal, and how it stands. */
export function BankTransferTransaction(props: Props) {
  const { accountNumber, createdAt, transferAmount, transferStatus, style } = props;
  const [isOpen, setOpen] = useState(false);
  const { color, backgroundColor } = lookOf(transferStatus?.code);
  // These are functions, called in the markup below, so a render asks just for the arrow it shows.
  const { arrowDown, arrowUp } = ThemeManager.icons;
  return (
    <View style={[styles.row, style]}>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={0.7}
        onPress={() => setOpen(!isOpen)}
        style={styles.upper}
      >
        <View style={styles.line}>
          <Text allowFontScaling style={styles.title}>
            {I18n.t("transfer")}
          </Text>
          <Price price={transferAmount} style={[styles.amount, { color }]} />
          <Image source={isOpen ? arrowUp() : arrowDown()} style={styles.chevron} />
        </View>
        <View style={styles.line}>
          <Text allowFontScaling style={styles.date}>
            {createdAt}
          </Text>
          {transferStatus?.name ? (
            <View style={[styles.pill, { backgroundColor }]}>
              <Text style={[styles.pillText, { color }]}>{transferStatus.name}</Text>
            </View>
          ) : null}
        </View>
      </Touchable>
      <Collapsible isCollapsed={!isOpen}>
        <View style={styles.detail}>
          <Text allowFontScaling style={styles.account}>
            {I18n.t("bt_account_no")} {leftToRight(accountNumber)}
          </Text>
          <Text allowFontScaling style={styles.date}>
            {transferStatus?.description}
          </Text>
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * The padding lies on `upper` and `detail` and not on `row`, so a press counts over the full width
 * of the upper part. `title` and `date` take the free width of their lines, which pushes the
 * amount, the arrow and the pill to the end. `date` also styles the description in the opened
 * part, so a change to it shows in both places.
 */
const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: "$borderColor", backgroundColor: "$whiteColor" },
  upper: { gap: 6, paddingHorizontal: "$edgeSpacing", paddingVertical: 12 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flex: 1, fontSize: 15, fontWeight: "bold" },
  amount: { fontSize: 15, fontWeight: "bold" },
  chevron: { width: 14, height: 14 },
  date: { flex: 1, fontSize: 13, lineHeight: 18, color: "$steelColor" },
  pill: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10 },
  pillText: { fontSize: 12, fontWeight: "600" },
  detail: { gap: 2, paddingHorizontal: "$edgeSpacing", paddingBottom: 12 },
  account: { fontSize: 13, fontWeight: "bold" },
});
