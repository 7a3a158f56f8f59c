import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { CashbackDescription } from "../../ProductDetailData";

export interface CashBackMessageProps {
  description?: CashbackDescription;
  cobrandDescription?: CashbackDescription;
  navigator: ScreenNavigator;
}

/** What of the price comes back to members and to holders of the shop's card. */
export function CashBackMessage(_props: CashBackMessageProps): null {
  return null;
}
