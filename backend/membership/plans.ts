import { inShop, priceWords } from "../cart/money";
import type { Country, Language, Words } from "../words";

interface Plan {
  code: string;
  name: Words;
  /** In the Emirates. */
  dirhams: number;
  per: Words;
  days: number;
}

export const plans: readonly Plan[] = [
  {
    code: "one_year",
    name: { en: "A year of Zarn One", ar: "سنة من زارن ون" },
    dirhams: 149,
    per: { en: "a year", ar: "في السنة" },
    days: 365,
  },
  {
    code: "one_month",
    name: { en: "Month by month", ar: "شهرًا بشهر" },
    dirhams: 19,
    per: { en: "a month", ar: "في الشهر" },
    days: 30,
  },
];

export const findPlan = (code: unknown) => plans.find((plan) => plan.code === code);

/** "AED 149 a year" */
export const priceOfPlan = ({ dirhams, per }: Plan, country: Country, language: Language): string =>
  `${priceWords(inShop(dirhams, country), country)[language]} ${per[language]}`;

/** How long a newcomer tries it for nothing; longer with a friend's code. */
export const trialDays = (isInvited: boolean) => (isInvited ? 60 : 30);
