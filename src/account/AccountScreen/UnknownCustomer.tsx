/*
 * Shows a general error text and a button that asks for the customer again. The request goes out
 * as getCustomer without callbacks, so this component learns nothing of the outcome itself;
 * whoever renders it has to take it away once the store changes.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { useAppDispatch } from "../../store/AppHooks";
import { CustomerActions } from "../CustomerActions";

/**
 * All four styles are required, as the component has none of its own to fall back on.
 */
interface Props {
  styles: {
    unknown: StyleProp<ViewStyle>;
    unknownText: StyleProp<TextStyle>;
    refresh: StyleProp<ViewStyle>;
    refreshText: StyleProp<TextStyle>;
  };
}

/** Nobody could say who the customer is. Each marketplace brings its look. */
export function UnknownCustomer({ styles }: Props) {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.unknown}>
      <Text allowFontScaling style={styles.unknownText}>
        {I18n.t("common_something_went_wrong")}
      </Text>
      <Button
        title={I18n.t("refresh_again")}
        onPress={() => void dispatch(CustomerActions.getCustomer())}
        style={styles.refresh}
        textStyle={styles.refreshText}
      />
    </View>
  );
}
