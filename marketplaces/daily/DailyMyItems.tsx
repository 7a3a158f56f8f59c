import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";

/** What the customer often buys, to order again. Nothing until the daily shop knows. */
export const DailyMyItems = (_props: { navigator: ScreenNavigator }) => null;
