import { Alert, type AlertButton } from "react-native";
import { Marketplace } from "../marketplace/Marketplace";
import { afresh } from "../marketplace/RenderOptions";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { present } from "../utils/present";

export interface ServerAction {
  label: string;
  action: string;
  path?: string;
}

interface ResolutionResponse {
  error?: string | null;
  screenType?: string;
  actions?: readonly (ServerAction | null)[] | null;
  misc?: object | null;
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
    if (answer?.screenType !== ResolutionControl.ALERT) return false;
    const buttons = present(answer.actions).map<AlertButton>((action) => ({
      text: action.label,
      style: action.action === "switch-zarn" ? "destructive" : "default",
      onPress: () => void ResolutionControl.alertHandler(navigator, action, answer.misc ?? {}),
    }));
    // Without any, an Android phone would show an alert that nobody can close; for none at all it has one of its own.
    Alert.alert("", answer.error ?? "", buttons.length > 0 ? buttons : undefined);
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
