/*
 * Lets the customer pick an address and files the chosen items as a return to be collected there.
 * AddressStep does the choosing and calls send, then onSent. Sending goes through useFiling, which
 * gets the request along with a way to look up whether the items have a return already.
 */
import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { AddressStep } from "../AddressStep";
import { hasReturnOf } from "../findReturns";
import { type ReturnsRequest, ReturnsService } from "../ReturnsService";
import { useFiling } from "../useFiling";

export interface FilingStepProps {
  /**
   * Offered as they come; choosing among them is up to AddressStep.
   */
  shippingAddresses: readonly AddressData[];
  items: ReturnsRequest["items"];
  /**
   * Handed on to the success screen, or called here directly when the step is gone by the time the
   * return is filed.
   */
  onReturnItems?: () => void;
}

/** With the place of the pick-up the return is filed. */
export function FilingStep(props: FilingStepProps & { navigator: ScreenNavigator }) {
  const { navigator, shippingAddresses, items, onReturnItems } = props;
  // Its answer is true or nothing. The request's own answer is swapped for true, and a false from
  // hasReturnOf becomes undefined, so both functions below speak the same language.
  const fileReturns = useFiling<true>();
  return (
    <AddressStep
      navigator={navigator}
      addresses={shippingAddresses}
      emptyType="RETURNABLES_ADDRESSES"
      title={I18n.t("return_select_address")}
      button={I18n.t("return_submit_button")}
      send={({ id: idAddress }) =>
        fileReturns(
          () => ReturnsService.createReturns({ idAddress, items }).then(() => true),
          async () => (await hasReturnOf(items)) || undefined,
        )
      }
      onSent={(isStillHere) =>
        isStillHere
          ? navigator.push({ screen: "zarn.ReturnSuccessScreen", passProps: { onReturnItems } })
          : onReturnItems?.()
      }
    />
  );
}
