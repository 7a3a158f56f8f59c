import { Alert } from "react-native";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { InfoData } from "./CheckoutSessionData";

export const showInfo = (_navigator: ScreenNavigator, { title = "", description }: InfoData): void =>
  Alert.alert(title, description);
