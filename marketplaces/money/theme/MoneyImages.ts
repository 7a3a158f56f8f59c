import { Marketplace } from "../../../src/marketplace/Marketplace";
import { Images } from "../../../src/theme/Images";
import { themePart } from "../../../src/theme/themePart";

const images = new Images();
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
  moneySarGuide1: images.moneyContacts,
  moneySarGuide2: images.moneyPhoneNumberAndEmail,
  moneySarGuide3: images.moneyEmptyTransactions,
  moneyAedGuide1: images.moneyContacts,
  moneyAedGuide2: images.moneyPhoneNumberAndEmail,
  moneyAedGuide3: images.moneyEmptyTransactions,
  moneyScreenBackground: images.formBackground,
  quickos: images.instantLogo,
  country: images.country,
}) {}
