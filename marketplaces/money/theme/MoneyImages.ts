/*
 * Maps the Money theme's image names to entries of the shared `Images`. Several names may lead to
 * one picture: the SAR and AED guides use the same three.
 */
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { Images } from "../../../src/theme/Images";
import { themePart } from "../../../src/theme/themePart";

/**
 * Its members are read once, as this module loads, and handed on without the instance, so one that
 * needs `this` must be bound to it.
 */
const images = new Images();
/**
 * Wrapped so that `moneyContext` is read at the call, not at loading.
 */
const logo = () => images.logo(Marketplace.moneyContext);

export class MoneyImages extends themePart({
  logo,
  moneySplashScreenLogo: logo,
  moneyEmptyRecents: images.moneyEmptyRecents,
  moneyContacts: images.moneyContacts,
  moneyPhoneNumberAndEmail: images.moneyPhoneNumberAndEmail,
  moneyApiError: images.moneyApiError,
  moneyEmptyTransactions: images.moneyEmptyTransactions,
  moneyEmptyRequests: images.moneyEmptyRequests,
  moneySarGuide1: images.moneyGuideTopUp,
  moneySarGuide2: images.moneyGuideRequest,
  moneySarGuide3: images.moneyGuideSend,
  moneyAedGuide1: images.moneyGuideTopUp,
  moneyAedGuide2: images.moneyGuideRequest,
  moneyAedGuide3: images.moneyGuideSend,
  moneyScreenBackground: images.formBackground,
  quickos: images.instantLogo,
  country: images.country,
}) {}
