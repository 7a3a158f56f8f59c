import { useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { CartActions } from "../../cart/CartActions";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { DigitalAttach } from "../blocks/DigitalAttach";
import type { Attachments, SelectedAttachments } from "../ProductDetailData";

export interface DigitalAttachScreenProps extends ScreenProps {
  attachments?: Attachments;
  /** Of the offer in the cart that the plans are for. */
  offerCode: string;
  onApplyAttachments?: (selected: SelectedAttachments) => void;
}

/** Adds plans to what is in the cart already. */
export function DigitalAttachScreen(props: DigitalAttachScreenProps) {
  const { navigator, attachments, offerCode, onApplyAttachments } = props;
  const dispatch = useAppDispatch();
  const [selected, setSelected] = useState<SelectedAttachments>({});
  const [isLoading, setLoading] = useState(false);
  const plans = Object.values(selected);

  const attach = () => {
    setLoading(true);
    const onDone = (isAttached?: true) => {
      setLoading(false);
      if (!isAttached) return;
      onApplyAttachments?.(selected);
      void platform.navigation.dismissAllModals();
    };
    dispatch(CartActions.attachDigitalAttachments(offerCode, { attachments: plans }, onDone));
  };
  return (
    <View style={styles.screen}>
      <ScrollView>
        <DigitalAttach
          attachments={attachments}
          offerCode={offerCode}
          selectedAttachments={selected}
          onSelectAttachment={setSelected}
          navigator={navigator}
        />
      </ScrollView>
      <View style={styles.foot}>
        <PrimaryButton
          title={I18n.t("continue").toUpperCase()}
          disabled={plans.length === 0}
          isLoading={isLoading}
          onPress={attach}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor", paddingBottom: "$safeAreaBottomSpacing" },
  foot: { padding: "$edgeSpacing" },
});
