/*
 * Shows a coloured dot, the word for open or closed and, on request, the store's own message about
 * its hours. One flag, isOpen, picks both the colour and the word, so the two can't disagree.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTOperationality } from "../catalog/HTStoreData";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

export interface StoreStatusProps {
  operationality?: HTOperationality;
  /**
   * Without this the hours stay away even if the store sends them.
   */
  showOpenCloseTime?: boolean;
  variant?: "full" | "small";
  /** Stands between the status and the hours. */
  separator?: string;
}

/** Whether a store takes orders now, and what it says of its hours. */
export function StoreStatus(props: StoreStatusProps) {
  const { operationality, showOpenCloseTime, variant = "full", separator } = props;
  // Only a true counts as open: a store with no operationality, or one without the flag, is shown
  // as closed.
  const isOpen = operationality?.isOperational === true;
  // Ends up undefined, false or empty when there is nothing to show, and the check below then
  // drops the whole text, separator included.
  const hours = showOpenCloseTime && operationality?.operationalMsg;
  const color = isOpen ? HTColors.statusOpen : HTColors.statusClosed;
  const fontSize = variant === "small" ? HTFontSizes.level5 : HTFontSizes.level6;
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={[styles.status, { color, fontSize }]}>
        {I18n.t(isOpen ? "ht_store_open" : "ht_store_closed")}
      </Text>
      {hours ? (
        <Text style={[styles.hours, { fontSize }]}>
          {separator}
          {hours}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: HTSpacing.level2 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  status: { fontWeight: "bold" },
  hours: { color: HTColors.fontSecondary },
});
