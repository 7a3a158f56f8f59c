import { useAppSelector } from "../../store/AppHooks";

const countries = ["AE", "SA", "EG"];

/** Whether the country wants it said that the tax is in the price. */
export const useHasVAT = (): boolean =>
  countries.includes(useAppSelector(({ settings }) => settings.country.code));
