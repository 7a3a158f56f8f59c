/*
 * Puts together the address of the intro's file from the marketplace, the language and the
 * country.
 */
import config from "../../../api/altConfig";
import { I18n } from "../../../i18n/I18n";
import { Marketplace } from "../../../marketplace/Marketplace";

const videos = `https://cdn.${config.productionZarnBaseDomain}/video`;

/**
 * The first match decides. Outside daily and food, `en-ae` and `ar-ae` share one file, while
 * `en-eg` gets `intro-zarn-en`.
 */
function getName(isOnboarding: boolean): string {
  const main = I18n.isRTL() ? "intro-zarn-ar" : "intro-zarn-en";
  if (isOnboarding) return main;
  if (Marketplace.isGrocery() || Marketplace.isDaily()) return "intro-daily";
  if (Marketplace.isFood()) return "intro-food";
  return I18n.selectedLocale().endsWith("-ae") ? "intro-zarn-uae" : main;
}

export const getIntroVideo = (isOnboarding: boolean): string => `${videos}/${getName(isOnboarding)}.mp4`;
