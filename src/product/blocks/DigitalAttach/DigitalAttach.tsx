/*
 * Draws a row of plans for each group that belongs to the offer. It keeps no selection of its own:
 * a press works out the next one with togglePlan and hands it to the owner, whose new props then
 * mark the chosen plan. A group that has a link also gets a button that opens it on another
 * screen.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { HorizontalScrollView } from "../../../kit/HorizontalScrollView";
import { Image } from "../../../kit/Image";
import { ImageCDN } from "../../../kit/ImageCDN";
import { PriceDiscounted } from "../../../kit/Price";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { AttachmentGroup, Attachments, SelectedAttachments } from "../../ProductDetailData";
import { togglePlan } from "./plans";
import { styles } from "./styles";

export interface DigitalAttachProps {
  /**
   * Keyed by offer code; each offer has a list of groups.
   */
  attachments?: Attachments;
  offerCode: string;
  /**
   * Maps a group's code to the offer code of its chosen plan, so a group can't have two plans at
   * once.
   */
  selectedAttachments: SelectedAttachments;
  /**
   * Receives the whole new selection, other groups included, so the owner can store it as it is.
   */
  onSelectAttachment: (selected: SelectedAttachments) => void;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** The plans that can be bought with the offer, one of each group. */
export function DigitalAttach(props: DigitalAttachProps) {
  const { attachments, offerCode, selectedAttachments: selected, onSelectAttachment, navigator } = props;
  // Missing attachments and an offer without groups end alike: the block, header included, isn't
  // drawn.
  const groups = attachments?.[offerCode] ?? [];
  if (groups.length === 0) return null;

  // Pushes the loader screen with the group's link and hides the bottom tabs there. Nothing waits
  // for the push to finish.
  const explain = (unstructured: string) =>
    void navigator.push({
      screen: "zarn.DynamicLoaderBackScreen",
      passProps: { unstructured },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  // The options stay the same when a plan is chosen, so the lists also get the selection as
  // extraData to tell them that rows have changed. Rows are keyed by sku, but a choice is compared
  // and stored by offer_code; mixing the two up would leave the wrong plan marked.
  return (
    <View style={[styles.block, props.style]}>
      <View style={styles.header}>
        <Image source={ThemeManager.icons.zarnCare()} style={styles.icon} />
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("digital_attach_title")}
        </Text>
      </View>
      {groups.map(({ code, name, url, options }) => (
        <View key={code}>
          <View style={[styles.header, styles.group]}>
            <Text allowFontScaling style={styles.groupName}>
              {name}
            </Text>
            {url ? (
              <Button
                title={I18n.t("learn_more")}
                accessibilityLabel={[I18n.t("learn_more"), name].filter(Boolean).join(": ")}
                onPress={() => explain(url)}
                style={styles.more}
                textStyle={styles.moreText}
              />
            ) : null}
          </View>
          <HorizontalScrollView
            data={options}
            extraData={selected}
            keyExtractor={({ sku }) => sku}
            contentContainerStyle={styles.plans}
            renderItem={({ item }) => (
              <Plan
                plan={item}
                isSelected={selected[code] === item.offer_code}
                onPress={() => onSelectAttachment(togglePlan(selected, code, item.offer_code))}
              />
            )}
          />
        </View>
      ))}
    </View>
  );
}

interface PlanProps {
  /**
   * Derived from the group's type, so it follows changes to the data.
   */
  plan: AttachmentGroup["options"][number];
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Announced as a checkbox, not as a radio button, because a second press on a chosen plan takes it
 * away again. The mark comes from isSelected alone, so it changes only once the owner has passed a
 * new selection.
 */
function Plan({ plan, isSelected, onPress }: PlanProps) {
  const { title, price, sale_price, image_key } = plan;
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      style={[styles.plan, isSelected && styles.selectedPlan]}
    >
      {image_key ? <ImageCDN imageKey={image_key} resizeMode="contain" style={styles.picture} /> : null}
      <Text style={styles.title}>{title}</Text>
      <PriceDiscounted price={price} salePrice={sale_price} isCompact />
      <View style={[styles.pill, isSelected && styles.selectedPill]}>
        <Text style={styles.pillText}>{I18n.t(isSelected ? "selected" : "select")}</Text>
      </View>
    </Touchable>
  );
}
