/*
 * Draws a foldable box with the instalment plans of one card, and sends the customer's choice to
 * the server through onEdit. Which plan is chosen comes from the card in the props, while only the
 * folding is kept here. The selected index ties the parts together: it sets the first folding,
 * tells the row of plans which one is selected, and picks the terms shown beneath.
 */
import { useState } from "react";
import { View } from "react-native";
import { joinWords } from "../../i18n/joinWords";
import { Collapsible } from "../../kit/Collapsible";
import { HorizontalScrollView } from "../../kit/HorizontalScrollView";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type { SessionCard, SessionEmiPlan } from "../CheckoutSessionData";
import type { EditSession } from "../SessionEdits";
import { styles as shared } from "../styles";

interface Props {
  card: SessionCard;
  onEdit: EditSession;
}

/** The card's bank divides the amount, if the customer likes. */
export function InstalmentPlans({ card: { emiCalloutMessage, emiPlans }, onEdit }: Props) {
  const plans = present(emiPlans);
  // No selected plan gives -1, for which plans[-1] is undefined, so no terms are listed.
  const selectedIndex = plans.findIndex(({ isSelected }) => isSelected);
  // The index counts only for the first render: plans [unselected, selected] give 1 and start
  // open, none selected gives -1 and starts folded. Later changes of the card leave the folding as
  // the customer has it. This hook has to stay above the early return, because React needs the
  // same hooks on every render.
  const [isCollapsed, setCollapsed] = useState(selectedIndex < 0);
  // Both the bank's message, which is the header to press, and at least one plan are needed.
  if (!emiCalloutMessage || plans.length === 0) return null;

  const { icons } = ThemeManager;
  // A press on the plan already selected sends null and so gives it up; a press on another sends
  // that plan's id.
  const choose = ({ id, isSelected }: SessionEmiPlan) =>
    onEdit(() => CheckoutService.setEMIPlan({ idEmiPlan: isSelected ? null : id }));
  return (
    <View style={styles.section}>
      <Touchable
        accessibilityLabel={undefined}
        aria-expanded={!isCollapsed}
        onPress={() => setCollapsed(!isCollapsed)}
        style={shared.choice}
      >
        <HtmlView value={emiCalloutMessage} style={shared.grow} />
        <Image source={(isCollapsed ? icons.arrowDown : icons.arrowUp)()} style={shared.icon} />
      </Touchable>
      <Collapsible isCollapsed={isCollapsed}>
        <View accessibilityRole="radiogroup">
          <HorizontalScrollView
            data={plans}
            selectedIndex={selectedIndex}
            keyExtractor={({ id }, index) => `${id} ${index}`}
            renderItem={({ item }) => (
              <RadioRow
                title={joinWords([item.tenure, item.installment])}
                note={item.fee}
                isSelected={Boolean(item.isSelected)}
                onPress={() => choose(item)}
                style={[styles.plan, item.isSelected && styles.selected]}
              />
            )}
          />
        </View>
        {present(plans[selectedIndex]?.terms).map((term) => (
          <Text key={term} style={[shared.note, styles.term]}>
            • {term}
          </Text>
        ))}
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: "$zarnGrey4",
  },
  plan: {
    marginEnd: 8,
    marginBottom: 8,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey3",
    backgroundColor: "$whiteColor",
  },
  selected: { borderColor: "$accentColor", backgroundColor: "$lightBlueColor" },
  term: { paddingBottom: 6 },
});
