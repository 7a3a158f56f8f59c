/*
 * Asks the customer to accept or decline a change to the cart, and tells the caller the answer
 * once. The server's options supply the buttons, and the title, slots and items are drawn only
 * where present. Going on calls `onContinue` and then dismisses the modal. The stay button only
 * dismisses, and the disappear event that follows calls `onCancel`. Both paths share the ref
 * `isAnswered`, so whichever comes first wins.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { ScrollView } from "react-native";
import { getItemUniqueIdentifier } from "../../../../src/basket/getItemUniqueIdentifier";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { GroceryCartItem, GroceryDeliverySlot, GroceryResolutionOption } from "../../GroceryCartData";
import { GroceryModal } from "../../GroceryModalHeader";
import { GroceryButton, ScreenFooter } from "../../ScreenFooter";
import { AffectedItem } from "./AffectedItem";
import { SlotChange } from "./SlotChange";
import { Title } from "./Title";

export interface GroceryCartResolutionScreenProps extends ScreenProps {
  /** What the change costs. */
  items?: readonly GroceryCartItem[] | null;
  /** With mark-up. */
  title?: string;
  description?: string;
  resolutionActions?: readonly GroceryResolutionOption[] | null;
  newSlot?: GroceryDeliverySlot;
  currentSlot?: GroceryDeliverySlot;
  /**
   * Gets the whole option as it came in, so extra fields such as a token reach the caller too.
   */
  onContinue: (option: GroceryResolutionOption) => void;
  onCancel: () => void;
}

/** Says what a change does to the cart, and asks. Whoever leaves without going on has cancelled. */
export function GroceryCartResolutionScreen(props: GroceryCartResolutionScreenProps) {
  const { navigator, title, description, newSlot, currentSlot, onContinue } = props;
  const items = present(props.items);
  // Codes are compared in upper case, so "continue" matches CONTINUE. Without a list or a match
  // the result is undefined and that button is left out.
  const optionOf = (code: "CONTINUE" | "CANCEL") =>
    present(props.resolutionActions).find((option) => option.code?.toUpperCase() === code);
  const [goOn, stay] = [optionOf("CONTINUE"), optionOf("CANCEL")];

  // A ref and not state, because it changes at once: a second press before the next render already
  // sees it.
  const isAnswered = useRef(false);
  // The effect event reads the latest `onCancel` without being a dependency, so a new function
  // from the caller doesn't remake the subscription below.
  const leave = useEffectEvent(() => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    props.onCancel();
  });
  useEffect(() => {
    const subscription = navigator.onDisappear(() => leave());
    return () => subscription.remove();
  }, [navigator]);
  const press = (option: GroceryResolutionOption) => {
    if (isAnswered.current) return;
    // Must be set before the dismissal: that makes the screen disappear, and `leave` would
    // otherwise report a cancel after the customer agreed.
    isAnswered.current = true;
    onContinue(option);
    void navigator.dismissModal();
  };

  return (
    <GroceryModal navigator={navigator}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {title ? <Title text={title} isAuto={newSlot?.isAutoCheckout} /> : null}
        {description ? (
          <Text allowFontScaling style={styles.description}>
            {description}
          </Text>
        ) : null}
        {newSlot ? <SlotChange from={currentSlot} to={newSlot} /> : null}
        {items.length > 0 ? (
          <Text allowFontScaling accessibilityRole="header" style={styles.itemsTitle}>
            {I18n.t("grocery_cart_resolution_item_section_title", { count: items.length })}
          </Text>
        ) : null}
        {items.map((item) => (
          <AffectedItem
            key={getItemUniqueIdentifier(item.pskuCode, item.expiryLevel, item.freebieText)}
            item={item}
          />
        ))}
      </ScrollView>
      {goOn || stay ? (
        <ScreenFooter>
          {stay ? (
            <GroceryButton title={stay.value} isOutlined onPress={() => void navigator.dismissModal()} />
          ) : null}
          {goOn ? <GroceryButton title={goOn.value} onPress={() => press(goOn)} /> : null}
        </ScreenFooter>
      ) : null}
    </GroceryModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, padding: "$edgeSpacing", paddingBottom: 32 },
  description: { fontSize: 15, lineHeight: 22, color: "$groceryShuttleGray" },
  itemsTitle: { marginTop: 8, fontSize: 16, fontWeight: "bold" },
});
