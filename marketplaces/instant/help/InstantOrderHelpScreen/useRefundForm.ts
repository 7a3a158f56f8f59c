/*
 * Keeps the choices of a refund form: the ticked item codes and the reason given for each code.
 * The two are stored apart and joined in entries, which follows the order of ticking. The reason
 * overlay writes to both, while toggle touches only the ticks.
 */
import { useState } from "react";
import { I18n } from "../../../../src/i18n/I18n";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { InstantReturnableItemData, InstantReturnReason } from "../InstantOrderHelpPageData";

/**
 * The height counted for one reason: three reasons make the overlay 80 + 3 * 60 = 260 high.
 */
const ROW = 60;

/** What the customer sends back, and why. A reason given once stays, also while its product isn't chosen. */
export function useRefundForm(navigator: ScreenNavigator, reasons: readonly InstantReturnReason[]) {
  const [selected, setSelected] = useState<readonly string[]>([]);
  const [given, setGiven] = useState<Readonly<Record<string, InstantReturnReason>>>({});

  const chooseReason = ({ item_code: itemCode }: InstantReturnableItemData) =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: [...reasons],
        itemIdKey: "code",
        itemTextKey: "title",
        selectedItem: given[itemCode],
        title: I18n.t("select_reason"),
        isOverlay: true,
        overlayHeight: 80 + reasons.length * ROW,
        onSelect: (reason) => {
          // Both setters work from the last state, because the overlay may answer after later
          // renders, when the values captured here are old.
          setGiven((last) => ({ ...last, [itemCode]: reason as InstantReturnReason }));
          // Who says why means to send it back.
          setSelected((last) => (last.includes(itemCode) ? last : [...last, itemCode]));
        },
      },
    });
  const toggle = ({ item_code: itemCode }: InstantReturnableItemData) =>
    setSelected((last) =>
      last.includes(itemCode) ? last.filter((one) => one !== itemCode) : [...last, itemCode],
    );
  // A ticked product without a reason is left out. With a and b ticked and a reason only for a,
  // there is one entry against two selected, so canSubmit is false.
  const entries = selected.flatMap((itemCode) => {
    const reasonCode = given[itemCode]?.code;
    return reasonCode ? [{ itemCode, reasonCode }] : [];
  });
  return {
    isSelected: ({ item_code: itemCode }: InstantReturnableItemData) => selected.includes(itemCode),
    reasonOf: ({ item_code: itemCode }: InstantReturnableItemData) => given[itemCode],
    chooseReason,
    toggle,
    entries,
    canSubmit: selected.length > 0 && entries.length === selected.length,
  };
}
