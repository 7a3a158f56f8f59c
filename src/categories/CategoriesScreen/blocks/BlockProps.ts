import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { CategoryBlock } from "../../CategoryMenuData";

export interface BlockProps {
  category: CategoryBlock;
  /** The main category that the block belongs to. */
  menuName?: string;
  navigator: ScreenNavigator;
}
