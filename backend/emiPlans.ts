/*
 * Lists the banks' instalment plans, with minimum orders converted to the country's money. GET
 * returns all banks, and POST can narrow them to the keys of an offer.
 */
import type { BankEmiPlan, BankEmiPlanGroup } from "../src/payment/BankEmiPlan";
import { amountOf, inShop } from "./cart/money";
import { type Call, isRecord, json, type Routes, readJson } from "./http";
import { cdn } from "./pictures/addresses";

/**
 * The banks below cut their plans out of this list by position, so its order matters: Pearl leaves
 * out the first, and Oasis takes the first two.
 */
const year: BankEmiPlan[] = [
  { plan: "3m", tenure: 3, interestPercentage: 0, bankProcessingFeePercentage: 0, bankProcessingFeeFlat: 0 },
  { plan: "6m", tenure: 6, interestPercentage: 0, bankProcessingFeePercentage: 0, bankProcessingFeeFlat: 49 },
  { plan: "12m", tenure: 12, interestPercentage: 0, bankProcessingFeePercentage: 3 },
];

/** By the key that an offer names them with. */
const banks = {
  palm: { bankName: "Palm Bank", minimum: 500, plans: year },
  pearl: {
    bankName: "Pearl Bank",
    minimum: 1000,
    plans: [
      ...year.slice(1),
      { plan: "24m", tenure: 24, interestPercentage: 0.99, bankProcessingFeePercentage: 1.5 },
    ],
  },
  oasis: { bankName: "Oasis Bank", minimum: 750, plans: year.slice(0, 2) },
};

export const bankKeys = Object.keys(banks);

/** The smallest order that any bank divides, in the country's money. */
export const smallestEmiOrder = (country: Call["country"]) => amountOf(inShop(500, country));

/**
 * No keys or an empty list means all banks, while a list of unknown keys gives none. The key also
 * builds the logo's address and the link to the terms.
 */
const plansFor = (call: Call, keys?: readonly unknown[]): BankEmiPlanGroup[] =>
  Object.entries(banks)
    .filter(([key]) => !keys?.length || keys.includes(key))
    .map(([key, { bankName, minimum, plans }]) => ({
      bankName,
      bankLogo: `${cdn}/bank/${key}.png`,
      minimumOrder: amountOf(inShop(minimum, call.country)),
      bankEmiPlans: plans.map((plan) => ({
        ...plan,
        termsAndConditionsURL: `https://${key}-bank.example/instalments`,
      })),
    }));

export const routes: Routes = {
  "GET /_svc/payments-public/emiplans": (call) => json({ data: plansFor(call) }),
  "POST /_svc/payments-public/emiplans": (call) => {
    const body = readJson(call);
    // A body without a list of keys is no error and counts as unfiltered.
    const keys = isRecord(body) && Array.isArray(body.filterKeys) ? body.filterKeys : undefined;
    return json({ data: plansFor(call, keys) });
  },
};
