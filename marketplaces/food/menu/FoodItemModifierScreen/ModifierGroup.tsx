/*
 * Draws one choice of a dish: its name, a badge where choosing is required, a description if there
 * is one, and the options. It keeps no state. The selection and whether the rest is unfolded come
 * in as props, and taps leave through onSelect and onExpand, so the parent has to pass new props
 * before anything looks different. Counts are read by the path of the choice, not by its code, so
 * one choice opened by two options is counted separately for each.
 */
import type { Ref } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Collapsible } from "../../../../src/kit/Collapsible";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import type { FoodModifierMap } from "../../FoodCheckoutSessionData";
import type { FoodMenuOptionData } from "../../FoodMenuModifierData";
import { getSurcharge } from "../itemPrice";
import { ModifierOption } from "./ModifierOption";
import {
  type Configurable,
  countOf,
  isMultiple,
  isRequired,
  type ShownModifier,
  totalOf,
} from "./modifierSelection";

const expandedOptionsSize = 5;

export interface ModifierGroupProps {
  ref?: Ref<View>;
  dish: Configurable;
  shown: ShownModifier;
  selection: FoodModifierMap;
  /** The customer has asked for all options. */
  isExpanded: boolean;
  onExpand: () => void;
  /**
   * The count is the new number of that option, not a step; 0 takes it off.
   */
  onSelect: (itemCode: string, count: number) => void;
}

/** A choice with its options. Of many that all cost something, the first few until the rest is asked for. */
export function ModifierGroup(props: ModifierGroupProps) {
  const { dish, shown, selection, isExpanded, onExpand, onSelect } = props;
  const { path, modifier } = shown;
  const options = present(modifier.options);
  // One free option, or a required choice, keeps the whole list open. The price tested here is the
  // option's own, before getSurcharge has worked on it.
  const isFoldable = !isRequired(modifier) && options.every(({ price }) => amountOf(price) > 0);
  // Eight options that all cost something give five here and three in the rest, with a button
  // ending in "(3)". With five or fewer the rest is empty, and neither fold nor button is drawn.
  const first = isFoldable ? options.slice(0, expandedOptionsSize) : options;
  const rest = options.slice(first.length);
  const total = totalOf(selection, path);
  // The total adds up counts, so two of one option meet a minimum of two. This colours the badge
  // and blocks nothing.
  const isSettled = total >= (modifier.minTotalOptions ?? 0);

  // All rows share one total: with a maximum of 3, two of cheese and one of olives make the choice
  // full for mushrooms too. A missing maximum means 1, as in isMultiple.
  const draw = ({ itemCode, price }: FoodMenuOptionData) => (
    <ModifierOption
      key={itemCode}
      option={dish.menuItemsMap[itemCode]}
      modifier={modifier}
      surcharge={getSurcharge(dish.item, price)}
      count={countOf(selection, path, itemCode)}
      isFull={total >= (modifier.maxTotalOptions ?? 1)}
      onSelect={(count) => onSelect(itemCode, count)}
    />
  );
  return (
    <View ref={props.ref} style={styles.group}>
      <View style={styles.title}>
        <Text accessibilityRole="header" style={styles.name}>
          {modifier.name}
        </Text>
        {isRequired(modifier) ? (
          <Text style={[styles.required, isSettled && styles.settled]}>{I18n.t("food_required")}</Text>
        ) : null}
      </View>
      {modifier.modifierDesc ? <Text style={styles.description}>{modifier.modifierDesc}</Text> : null}
      <View
        role={isMultiple(modifier) ? "group" : "radiogroup"}
        aria-label={modifier.name}
        style={styles.options}
      >
        {first.map(draw)}
        {rest.length > 0 ? (
          <>
            <Collapsible isCollapsed={!isExpanded}>{rest.map(draw)}</Collapsible>
            {isExpanded ? null : (
              <Button
                title={`${I18n.t("show_all")} (${rest.length})`}
                onPress={onExpand}
                style={styles.more}
                textStyle={styles.moreText}
              />
            )}
          </>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The settled colours override those of the required badge because they come later in its style
 * array.
 */
const styles = StyleSheet.create({
  group: { padding: "$edgeSpacing", paddingTop: 20, borderTopWidth: 8, borderColor: "$foodLightGray" },
  title: { flexDirection: "row", alignItems: "center", gap: 10 },
  name: { flexShrink: 1, fontSize: "$appFontTitleSmall", fontWeight: "bold", color: "$foodChineseBlack" },
  required: {
    overflow: "hidden",
    paddingHorizontal: 8,
    borderRadius: 6,
    fontSize: 12,
    lineHeight: 22,
    fontWeight: "bold",
    color: "$accentColor",
    backgroundColor: "$softBrandColor",
  },
  settled: { color: "$greenColor", backgroundColor: "$lightGreenColor" },
  description: { marginTop: 4, fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  options: { marginTop: 8 },
  more: { minHeight: 44, alignSelf: "flex-start", justifyContent: "center" },
  moreText: { fontSize: "$appFontCallout", fontWeight: "bold", color: "$accentColor" },
});
