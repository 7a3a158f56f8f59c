import { Alert } from "react-native";
import { Marketplace } from "../marketplace/Marketplace";
import { afresh } from "../marketplace/RenderOptions";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

export interface ServerAction {
  label: string;
  action: string;
  path?: string;
}

interface ResolutionResponse {
  error?: string;
  screenType?: string;
  actions?: readonly ServerAction[];
  misc?: object;
}

/** Back to the main shop, and not on to a link that was waiting for another marketplace. */
export async function switchToZarn(): Promise<void> {
  await Marketplace.clearSavedUrl();
  await Marketplace.switchToMarketplace("zarn", afresh);
}

/** Failures that the server lets the customer answer. */
export class ResolutionControl {
  static readonly ALERT = "alert";

  /** Whether the server has left the answer to the customer, who is asked now. */
  static alert(navigator: ScreenNavigator, failure: unknown): boolean {
    const answer = (failure as { response?: { data?: ResolutionResponse } } | undefined)?.response?.data;
    const { error = "", screenType, actions = [], misc = {} } = answer ?? {};
    if (screenType !== ResolutionControl.ALERT) return false;
    Alert.alert(
      "",
      error,
      actions.map((action) => ({
        text: action.label,
        style: action.action === "switch-zarn" ? "destructive" : "default",
        onPress: () => void ResolutionControl.alertHandler(navigator, action, misc),
      })),
    );
    return true;
  }

  static async alertHandler(navigator: ScreenNavigator, action: ServerAction, misc: object): Promise<void> {
    if (action.action === "notify") {
      await navigator.showModal({ screen: "zarn.DailyNotifyScreen", passProps: { action, misc } });
    } else if (action.action === "switch-zarn") {
      await switchToZarn();
    }
  }
}
