/*
 * Draws a title, a value on one line and a button that calls onPress; the value itself cannot be
 * edited here. The look depends on the shop, which the styles ask for through onDaily.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface FixedFieldProps {
  /**
   * Also part of the button's spoken label, so that several fields on one screen can be told apart
   * by ear.
   */
  title: string;
  value: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A value that is changed elsewhere. */
export function FixedField({ title, value, onPress, style }: FixedFieldProps) {
  return (
    <View style={style}>
      <Text allowFontScaling style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>
        <Text allowFontScaling numberOfLines={1} style={styles.value}>
          {value}
        </Text>
        <Touchable accessibilityLabel={I18n.t("edit_spoken", { title })} onPress={onPress}>
          <Text allowFontScaling style={styles.edit}>
            {I18n.t("edit")}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Gives back a function, so the shop is asked when that is called and not once as the module
 * loads. onDaily(5, 0) yields 5 in the daily shop and 0 in the others.
 */
const onDaily =
  <Value extends string | number>(daily: Value, others: Value) =>
  () =>
    Marketplace.isDaily() ? daily : others;

/**
 * In the daily shop the row is a filled, rounded box with a border all round. Elsewhere
 * borderWidth is 0 and the line of borderBottomWidth alone remains.
 */
const styles = StyleSheet.create({
  title: { fontSize: 12, color: "$steelColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    marginBottom: 23,
    borderWidth: onDaily(1, 0),
    borderBottomWidth: 1,
    borderColor: onDaily("$lightBlueColor", "$grayColor"),
    backgroundColor: onDaily("$lightBlueColor", "transparent"),
    paddingHorizontal: onDaily<number | string>("$edgeSpacing", 0),
    borderRadius: onDaily(5, 0),
    marginTop: onDaily(3, 0),
  },
  value: { flex: 1, fontSize: 15, paddingVertical: 10, fontWeight: onDaily("normal", "bold") },
  edit: { fontSize: 14, color: "$blueColor", padding: 10 },
});
