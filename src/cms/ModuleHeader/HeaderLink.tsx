/*
 * Draws the link at the end of a module's header, in a look chosen by marketplace and module type.
 * A press goes to `ModuleHelper.handlePress` with the header's data as the item, together with the
 * module's type and the page it was pressed on.
 */
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { ModuleHelper } from "../ModuleHelper";
import { StaticModuleTypes } from "../StaticModuleTypes";
import type { ModuleHeaderProps } from "./ModuleHeader";
import { styles } from "./styles";

const { HP_MEGA_DEAL_MODULE, HERO_OFFER_LIST, FLURRA_DEALS_MODULE } = StaticModuleTypes;
const deals: readonly string[] = [HP_MEGA_DEAL_MODULE, HERO_OFFER_LIST, FLURRA_DEALS_MODULE];

/**
 * The marketplace is asked before the type, so a deals module in the food marketplace still gets
 * the plain link.
 */
function getLook(type = "") {
  if (Marketplace.isFood()) return { box: styles.plainLink, text: styles.foodLink, hasArrow: true };
  if (Marketplace.isInstant()) return { box: styles.plainLink, text: styles.instantLink, hasArrow: true };
  if (deals.includes(type)) return { box: styles.dealsLinkBox, text: styles.dealsLink, hasArrow: true };
  return { box: styles.linkBox, text: styles.link, hasArrow: false };
}

export function HeaderLink({
  data,
  type,
  navigator,
  canonicalUrl,
  isHomeScreen,
  arrowColor,
}: ModuleHeaderProps) {
  const { linkText, linkUrl } = data;
  if (!linkText || !linkUrl) return null;
  const { box, text, hasArrow } = getLook(type);
  const open = () =>
    ModuleHelper.handlePress({
      item: data,
      linkUrl,
      navigator,
      canonicalUrl,
      sourceType: type,
      isHomeScreen,
    });
  const arrow = () => (
    <Image
      source={ThemeManager.icons.arrowRight()}
      style={[styles.linkArrow, { tintColor: arrowColor || text.color }]}
    />
  );
  // The label adds the title, as several headers can share the same link words: "See all" over
  // "Brands" is read as "See all, Brands".
  return (
    <Button
      title={linkText}
      accessibilityLabel={data.titleText ? `${linkText}, ${data.titleText}` : linkText}
      onPress={open}
      style={box}
      textStyle={text}
      renderAfter={hasArrow ? arrow : undefined}
    />
  );
}
