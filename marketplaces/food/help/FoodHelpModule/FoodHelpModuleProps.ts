import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { FoodHelpModuleData, FoodHelpValue } from "../FoodHelpPageData";

export interface FoodHelpModuleProps {
  item: FoodHelpModuleData;
  navigateToScreen: (screenCode: string) => void;
  onChange: (value: FoodHelpValue) => void;
  /** Nothing can be submitted until it has settled. */
  onUpload: (upload: Promise<unknown>) => void;
  /** Settles once the complaint is dealt with, in whatever way. */
  onSubmit: (link: string) => Promise<void>;
  orderNumber: string;
  navigator: ScreenNavigator;
  isFormValid: boolean;
  screenTitle: string;
  isVip?: boolean;
  isAlpha?: boolean;
  screenCode?: string;
}

/** Of a module that the customer answers. */
export interface AnswerProps {
  data: FoodHelpModuleData;
  onChange: FoodHelpModuleProps["onChange"];
}
