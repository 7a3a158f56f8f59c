/*
 * Renders the sums of an order in a titled block by handing the whole order to FoodOrderSummary.
 * The savings bar is dropped for undelivered, cancelled, rejected and failed orders; with another
 * status, also an unknown one, it is shown.
 */
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { FoodOrderSummary } from "../../summary/FoodOrderSummary";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";
import { isUnhappyEnd } from "../orderStatuses";
import { Block } from "./Block";

interface Props {
  order: FoodOrderDetailsData;
  navigator: ScreenNavigator;
}

/** What the order came to. Nobody saves on a meal that never came. */
export const SummaryBlock = ({ order, navigator }: Props) => (
  <Block title={I18n.t("food_order_summary")}>
    <FoodOrderSummary
      data={order}
      navigator={navigator}
      showSavingsBar={!isUnhappyEnd(order.orderStatusCode)}
    />
  </Block>
);
