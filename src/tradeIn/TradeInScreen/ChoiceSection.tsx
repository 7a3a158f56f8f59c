/*
 * Draws one question in one of two states: chips to choose from, or the given answer as a row that
 * can be tapped to change it. It does not remember the answer: onChoose and onEdit tell the
 * caller, and the state follows from the chosen text that the caller passes next. A long list is
 * cut short, with the whole of it in an overlay behind one more button.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import type { TradeInChoice } from "../TradeInData";
import { styles } from "./styles";

interface Props {
  title: string;
  /**
   * The ids must differ from each other, as they are the keys of the chips and are named to the
   * overlay as the items' ids.
   */
  choices: readonly TradeInChoice[];
  /** What was chosen, in words. */
  chosen?: string;
  /**
   * Holds for the chips, the button to the overlay and the row with the answer alike.
   */
  isDisabled: boolean;
  navigator: ScreenNavigator;
  onChoose: (choice: TradeInChoice) => void;
  onEdit: () => void;
}

/**
 * Ten choices are all shown as chips, without a further button; of eleven the first ten are shown,
 * and the button opens a list of all eleven.
 */
const MOST_CHIPS = 10;

/** One question about the old device: its answers, or the one that was given. */
export function ChoiceSection(props: Props) {
  const { title, choices, chosen, isDisabled, navigator, onChoose, onEdit } = props;
  const openSelectionModal = () =>
    void navigator.showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: choices,
        itemIdKey: "id",
        itemTextKey: "label",
        isOverlay: true,
        addSearch: true,
        // A pick in the overlay ends in the same callback as a tap on a chip, so the caller need
        // not tell them apart.
        onSelect: (choice: TradeInChoice) => onChoose(choice),
      },
    });
  // An empty chosen text counts as no answer and brings up the chips.
  return (
    <View style={styles.section}>
      <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
        {title}
      </Text>
      {chosen ? (
        <Touchable
          accessibilityLabel={`${I18n.t("edit")}, ${title}: ${chosen}`}
          disabled={isDisabled}
          onPress={onEdit}
          style={styles.chosen}
        >
          <Text allowFontScaling style={styles.chosenText}>
            {chosen}
          </Text>
          <Image source={ThemeManager.icons.pencilBlue()} style={styles.pencil} />
        </Touchable>
      ) : (
        <View style={[styles.chips, isDisabled && styles.disabled]}>
          {choices.slice(0, MOST_CHIPS).map((choice) => (
            <Touchable
              key={choice.id}
              accessibilityLabel={undefined}
              disabled={isDisabled}
              onPress={() => onChoose(choice)}
              style={styles.chip}
            >
              <Text allowFontScaling style={styles.chipText}>
                {choice.label}
              </Text>
            </Touchable>
          ))}
          {choices.length > MOST_CHIPS ? (
            <Touchable
              accessibilityLabel={undefined}
              disabled={isDisabled}
              onPress={openSelectionModal}
              style={styles.all}
            >
              <Text allowFontScaling style={styles.allText}>
                {I18n.t("trade_in_see_all")}
              </Text>
            </Touchable>
          ) : null}
        </View>
      )}
    </View>
  );
}
