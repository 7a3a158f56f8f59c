/*
 * Lets the customer pick one sort order and several statuses in an overlay, and hands the choice
 * back to whoever opened it. The choice starts from the passed filter and lives in local state, so
 * the caller hears nothing while rows are being tapped. Both buttons at the bottom go through the
 * same step, which closes the overlay and then calls the caller's callback. The cross closes it
 * without that call, so changes made until then are dropped.
 */
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CreditChoice, CreditFilter } from "../WalletData";

/**
 * The part of a filter that can be changed here. Page number and page size are missing, so the
 * caller has to merge the result into its full filter.
 */
interface Chosen {
  sortBy: string;
  statusList: readonly string[];
}

export interface TransactionFilterScreenProps extends ScreenProps {
  statusItems: readonly CreditChoice[];
  /**
   * When this is empty the whole sort section goes, heading included; the status heading stays
   * even without status items.
   */
  sortItems: readonly CreditChoice[];
  /**
   * Read for the first render only: `useState` ignores later values, so a filter that changes
   * while the sheet is open doesn't move the marks.
   */
  filter: CreditFilter;
  onSubmit: (chosen: Chosen) => void;
}

/** Narrows down the pending and expiring credits, and sorts them. */
export function TransactionFilterScreen(props: TransactionFilterScreenProps) {
  const { navigator, statusItems, sortItems, filter, onSubmit } = props;
  // Null until the overlay is mounted, hence the optional call in `close`.
  const sheet = useRef<OverlayHandle>(null);
  const [sortBy, setSortBy] = useState(filter.sortBy);
  const [statusList, setStatusList] = useState(filter.filters.statusList);

  const close = () => sheet.current?.close();
  // Takes the choice as an argument instead of reading the state, because "Clear" submits values
  // that were never put into the state. The overlay is told to close before the caller starts its
  // own work.
  const submit = (chosen: Chosen) => {
    close();
    onSubmit(chosen);
  };
  // Builds a new array each time: the first list belongs to the caller's filter and mustn't be
  // changed in place, and React skips a render when it gets the same array back. From ["a", "b"],
  // tapping "a" gives ["b"], and tapping it again gives ["b", "a"], so the order is that of the
  // taps and not that of the rows.
  const toggle = (code: string) =>
    setStatusList(
      statusList.includes(code) ? statusList.filter((one) => one !== code) : [...statusList, code],
    );
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={navigator}
      hideCloseButton
      accessibilityLabel={I18n.t("filter")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <View style={styles.header}>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("filter")}
            </Text>
            <Touchable accessibilityLabel={I18n.t("close")} onPress={close} style={styles.close}>
              <Image source={ThemeManager.icons.closeTransactionOverlay()} style={styles.closeIcon} />
            </Touchable>
          </View>
          <ScrollView alwaysBounceVertical={false}>
            {sortItems.length > 0 ? (
              <>
                <Text allowFontScaling style={styles.section}>
                  {I18n.t("sort_by_date")}
                </Text>
                <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("sort_by_date")}>
                  {sortItems.map(({ code, name }) => (
                    <RadioRow
                      key={code}
                      isMarkLast
                      title={name}
                      isSelected={code === sortBy}
                      onPress={() => setSortBy(code)}
                      style={styles.row}
                    />
                  ))}
                </View>
              </>
            ) : null}
            <Text allowFontScaling style={styles.section}>
              {I18n.t("filter_by_status")}
            </Text>
            {statusItems.map(({ code, name }) => (
              <RadioRow
                key={code}
                isMulti
                isMarkLast
                title={name}
                isSelected={statusList.includes(code)}
                onPress={() => toggle(code)}
                style={styles.row}
              />
            ))}
          </ScrollView>
          <View style={styles.buttons}>
            <PrimaryButton
              isOutlined
              title={I18n.t("clear").toUpperCase()}
              onPress={() => submit({ sortBy: "", statusList: [] })}
              style={styles.button}
            />
            <PrimaryButton
              title={I18n.t("apply").toUpperCase()}
              onPress={() => submit({ sortBy, statusList })}
              style={styles.button}
            />
          </View>
        </>
      )}
    </Overlay>
  );
}

/**
 * The sheet's height is capped at 85% of the screen, with the header and buttons outside the
 * `ScrollView`. The title's `flex: 1` pushes the cross to the far end, and a radius of 16 on a 32
 * wide box makes the cross's ground a circle.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: "0.85 * $screenHeight", paddingBottom: "$safeAreaBottomSpacing + 12" },
  header: { flexDirection: "row", alignItems: "center", padding: "$edgeSpacing" },
  title: { flex: 1, fontSize: 18, fontWeight: "bold" },
  close: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: "$ghostWhiteColor",
  },
  closeIcon: { width: 14, height: 14 },
  row: { paddingHorizontal: "$edgeSpacing" },
  section: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 12,
    paddingBottom: 4,
    fontSize: 13,
    fontWeight: "600",
    color: "$steelColor",
  },
  buttons: { flexDirection: "row", gap: 12, paddingHorizontal: "$edgeSpacing", paddingTop: 12 },
  button: { flex: 1 },
});
