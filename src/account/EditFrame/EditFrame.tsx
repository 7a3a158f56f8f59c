/*
 * Wraps an account form in the modal frame of the current marketplace and shows the store's last
 * message or success text around it. The form always sits in a FeedbackView; Money and the
 * groceries add a wrapper with a header, other marketplaces get the view alone. editOptions makes
 * the same choice to hide the navigator's top bar, so the two must change together, or a modal
 * ends up with two headers or none.
 */
import { type ReactNode, useContext } from "react";
import { GroceryModal } from "../../../marketplaces/daily/GroceryModalHeader";
import { MoneyScreenWrapper } from "../../../marketplaces/money/MoneyScreenWrapper";
import { MoneyUtil } from "../../../marketplaces/money/MoneyUtil";
import type { ScreenOptions } from "../../../platform";
import { FeedbackView } from "../../kit/FeedbackView";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceContext } from "../../marketplace/MarketplaceContext";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { useFreshMessages } from "../useFreshMessages";

interface Props {
  navigator: ScreenNavigator;
  /** Where the marketplace's modals have a header of their own. */
  title: string;
  /**
   * A function and not ready elements, as FeedbackView is handed it unchanged as its child.
   */
  children: () => ReactNode;
}

/** The frame of the modals that change the account, with what the server said to the last attempt. */
export function EditFrame({ navigator, title, children }: Props) {
  // Both texts come from the shared customer state and not from the form, so they can stem from
  // another screen's request.
  const message = useAppSelector(({ customer }) => customer.message);
  const successMessage = useAppSelector(({ customer }) => customer.successMessage);
  const isMoney = useContext(Marketplace.context).isMoney();
  useFreshMessages();

  // True for both marketplaces that draw a header, which is why FeedbackView is told not to leave
  // room for one. Elsewhere undefined leaves the view to its default.
  const hasOwnHeader = isMoney || Marketplace.isGrocery();
  const content = (
    <FeedbackView
      message={message}
      successMessage={successMessage}
      offsetHeader={hasOwnHeader ? "none" : undefined}
      style={isMoney ? styles.underMoneyHeader : undefined}
    >
      {children}
    </FeedbackView>
  );
  // Money is asked before the groceries, here as in editOptions, so its frame wins should both
  // answers be yes.
  if (isMoney) {
    return (
      <MoneyScreenWrapper navigator={navigator} title={title} isModal>
        {content}
      </MoneyScreenWrapper>
    );
  }
  if (!hasOwnHeader) return content;
  return (
    <GroceryModal navigator={navigator} headerTitle={title}>
      {content}
    </GroceryModal>
  );
}

/** Money's frame and the groceries' have a header of their own. */
export const editOptions = (_: unknown, context: MarketplaceContext): ScreenOptions =>
  context.isMoney()
    ? { ...MoneyUtil.getDefaultScreenOptions(false), topBar: { visible: false } }
    : Marketplace.isGrocery()
      ? { topBar: { visible: false } }
      : {};

/**
 * The transparent background lets the Money wrapper show through behind the form.
 */
const styles = StyleSheet.create({
  underMoneyHeader: { marginTop: 15, backgroundColor: "transparent" },
});
