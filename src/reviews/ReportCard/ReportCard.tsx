/*
 * Draws one reason for reporting a review as a card with a radio row and, if there is more to
 * tell, a button that unfolds it. The choice belongs to the parent: the card compares its code
 * with `selectedCode` and answers a press through `onSelect`. Whether it is unfolded is its own
 * state, so several cards can be open at once.
 */
import { useState } from "react";
import { I18nManager, Pressable, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ReportReasonRecord } from "../ReviewRecords";

interface Props {
  item: ReportReasonRecord;
  /**
   * While undefined, no card is marked.
   */
  selectedCode?: string;
  onSelect: (reason_code: string) => void;
}

/** A reason to report a review, with more about it for whoever wants to know. */
export function ReportCard({ item, selectedCode, onSelect }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { reason_code, title, desc, more_info } = item;
  const isSelected = reason_code === selectedCode;
  // Shared by the card and its radio row, so a press on either picks the reason. The card itself
  // is kept from screen readers and keyboard focus, which leaves the row as the control they meet.
  const select = () => onSelect(reason_code);
  const { radio2Checked, radio2Unchecked, arrowRightBlue } = ThemeManager.icons;
  // Left to right, a closed card gives 90deg and an open one -90deg, which turns an arrow that
  // points right down and then up. Right to left the two are swapped, as an arrow that points left
  // needs the opposite turn for the same result.
  const turn = isOpen === I18nManager.isRTL ? "90deg" : "-90deg";
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={select}
      style={[styles.card, isSelected && styles.selected]}
    >
      <RadioRow
        isSelected={isSelected}
        mark={isSelected ? radio2Checked() : radio2Unchecked()}
        title={title}
        titleStyle={styles.title}
        note={desc ? <Text style={styles.text}>{desc}</Text> : null}
        onPress={select}
      />
      {isOpen ? <HtmlView value={more_info} stylesheet={{ p: styles.info }} /> : null}
      {more_info ? (
        <Button
          title={I18n.t(isOpen ? "report_reason_less_info" : "report_reason_more_info")}
          accessibilityState={{ expanded: isOpen }}
          onPress={() => setOpen(!isOpen)}
          renderAfter={() => (
            <View style={{ transform: [{ rotate: turn }] }}>
              <Image source={arrowRightBlue()} style={styles.arrow} />
            </View>
          )}
          style={styles.toggle}
          textStyle={styles.toggleText}
        />
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 14,
    borderWidth: 1,
    borderColor: "#ECEEF4",
    borderRadius: 4,
    backgroundColor: "$whiteColor",
  },
  selected: { borderColor: "$accentColor" },
  title: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  text: { fontSize: 14, lineHeight: 20 },
  info: { fontSize: 14, lineHeight: 20, color: "$steelColor" },
  toggle: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 6, minHeight: 32 },
  toggleText: { fontSize: 14, color: "$accentColor" },
  arrow: { width: 12, height: 12 },
});
