import { useContext, useEffect, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { Marketplace } from "../../marketplace/Marketplace";
import { Loader } from "../Loader";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { styles as defaultStyles, htStyles } from "./styles";

/** No request lasts longer. */
const LONGEST_CHANGE = 10_000;

export interface SwitchComponentProps {
  /** What becomes the default, where there are several: the switch then says what it does. */
  name?: string;
  state: boolean;
  /** A promise that it returns tells when the change has ended, well or badly. */
  onStateChange: (state: boolean) => unknown;
}

/** Makes something the default; only making something else the default turns it off. */
export function SwitchComponent({ name, state, onStateChange }: SwitchComponentProps) {
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, htStyles });
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isLoading) return;
    if (state) return setIsLoading(false);
    const timer = setTimeout(() => setIsLoading(false), LONGEST_CHANGE);
    return () => clearTimeout(timer);
  }, [state, isLoading]);

  const turnOn = () => {
    if (state || isLoading) return;
    setIsLoading(true);
    const change = onStateChange(true);
    const end = () => setIsLoading(false);
    if (change instanceof Promise) change.then(end, end);
  };

  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={joinWords([I18n.t("default_set"), name])}
      accessibilityState={{ checked: state }}
      activeOpacity={0.9}
      onPress={turnOn}
      style={styles.box}
    >
      {state ? <Text style={styles.text}>{I18n.t("default").toUpperCase()}</Text> : null}
      {!state && !isLoading && name ? <Text style={styles.hint}>{I18n.t("default_set")}</Text> : null}
      {!state && isLoading ? <Loader size={30} /> : null}
      <View style={[styles.track, state ? styles.trackOn : styles.trackOff]}>
        <View style={[styles.knob, state ? styles.knobOn : styles.knobOff]} />
      </View>
    </Touchable>
  );
}
