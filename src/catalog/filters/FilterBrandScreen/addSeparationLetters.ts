import type { Brand } from "../../CatalogPageData";

/** A separator holds nothing but its letter. */
type Entry = Partial<Brand> & { name: string };

const letterOf = (name: string): string => {
  const first = name.charAt(0).toUpperCase();
  return /[A-Z]/.test(first) ? first : "#";
};

/** Puts the letter before each run of brands that begin with it. */
export function addSeparationLetters(brands: readonly Brand[]): Entry[] {
  let letter = "";
  return brands.flatMap((brand) => {
    const before = letter;
    letter = letterOf(brand.name);
    return letter === before ? [brand] : [{ name: letter }, brand];
  });
}
