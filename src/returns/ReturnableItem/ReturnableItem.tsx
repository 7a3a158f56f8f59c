/*
 * Draws an item with a check mark, and under it the questions and the return conditions. It holds
 * no state: the parent decides what is selected and receives the presses. The props type is shared
 * with the card form and with the smaller parts, which get the props passed on whole, so a change
 * to it reaches them all.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ReturnableItemData, ReturnReason, ReturnSubReason } from "../ReturnData";
import { ItemAndOrder } from "./ItemAndOrder";
import { PolicyBox } from "./PolicyBox";
import { ReasonFields } from "./ReasonFields";

/** A reason with what else was said; the sub-reason is an empty record until one is chosen. */
export interface SelectedReason extends ReturnReason {
  selectedSubReason?: Partial<ReturnSubReason>;
  /**
   * The text of the note field. It belongs to the reason, so the parent has to store what
   * onNoteUpdate brings here for the typing to show.
   */
  note?: string;
}

export interface ReturnableItemProps {
  item: ReturnableItemData;
  orderNumber?: string;
  isSelected: boolean;
  selectedReason?: SelectedReason;
  /**
   * The question fields read the sub-reason from here, not from the one inside selectedReason.
   */
  selectedSubReason?: Partial<ReturnSubReason>;
  onPressItem: () => void;
  onPressReasons: () => void;
  onPressSubReasons: () => void;
  onNoteUpdate: (note: string) => void;
  navigator: ScreenNavigator;
}

/** Something that can go back: a press chooses it, and then it is asked why. */
export function ReturnableItem(props: ReturnableItemProps) {
  const { item, isSelected, onPressItem } = props;
  const { radioChecked, radioUnchecked } = ThemeManager.icons;
  // The questions and conditions stand outside the Touchable, so pressing them does not choose or
  // drop the item.
  return (
    <View style={styles.block}>
      <Touchable
        accessibilityLabel={item.title}
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        onPress={onPressItem}
        style={styles.row}
      >
        <Image source={isSelected ? radioChecked() : radioUnchecked()} style={styles.mark} />
        <ItemAndOrder {...props} />
      </Touchable>
      <View style={styles.indented}>
        <ReasonFields {...props} />
        <PolicyBox policy={item.policy} />
      </View>
    </View>
  );
}

/**
 * The indent of 32 is the mark's width of 22 plus its margin of 10, which lines the fields up with
 * the product. Change them together.
 */
const styles = StyleSheet.create({
  block: { padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  row: { flexDirection: "row", alignItems: "center" },
  mark: { width: 22, height: 22, marginEnd: 10 },
  indented: { gap: 12, marginTop: 12, marginStart: 32 },
});
