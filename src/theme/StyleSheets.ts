import {
  type ImageStyle,
  StyleSheet as NativeStyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";

/** Fits views, texts and pictures alike, so that a sheet need not say which of them a rule is for. */
export type AnyStyle = ViewStyle & TextStyle & ImageStyle;

export type StyleVariables = Record<`$${string}`, string | number>;

type Trim<Token extends string> = Token extends `(${infer Rest}` | `-${infer Rest}`
  ? Trim<Rest>
  : Token extends `${infer Rest})`
    ? Trim<Rest>
    : Token;

type Known<Token extends string, Name extends string> =
  Trim<Token> extends `$${infer Variable}` ? (Variable extends Name ? true : false) : true;

/** Whether every "$name" of an expression is a variable. Operators stand between blanks. */
type Valid<Text extends string, Name extends string> = Text extends `${infer Token} ${infer Rest}`
  ? Known<Token, Name> extends true
    ? Valid<Rest, Name>
    : false
  : Known<Text, Name>;

type CheckedValue<Value, Target, Name extends string> = Value extends `${string}$${string}`
  ? Valid<Value, Name> extends true
    ? Value
    : { unknownStyleVariable: Value }
  : Value extends (...args: never) => unknown
    ? () => Target | string
    : Target;

type OwnNames<Sheet> = keyof Sheet extends infer Key ? (Key extends `$${infer Name}` ? Name : never) : never;

type CheckedSheet<Sheet, Name extends string> = {
  [Rule in keyof Sheet]: Rule extends `$${string}`
    ? CheckedValue<Sheet[Rule], string | number, Name | OwnNames<Sheet>>
    : {
        [Property in keyof Sheet[Rule]]: Property extends keyof AnyStyle
          ? CheckedValue<Sheet[Rule][Property], AnyStyle[Property], Name | OwnNames<Sheet>>
          : never;
      };
};

type Rules<Sheet> = { readonly [Rule in keyof Sheet as Rule extends `$${string}` ? never : Rule]: AnyStyle };

type Declared = Record<string, unknown>;

/**
 * A family of style sheets that share one set of variables. A value may be a variable
 * ("$edgeSpacing"), arithmetic over variables and numbers ("$screenWidth - 2 * $edgeSpacing") or a
 * function. A sheet may declare variables of its own, which win over the shared ones.
 *
 * Rules are worked out when first read after a build, and stay the same objects until the next.
 */
export class StyleSheets<Name extends string> {
  private variables: StyleVariables | undefined;
  private builds = 0;

  constructor(readonly readVariables: () => StyleVariables) {}

  /** Takes the variables anew. Every sheet, also those declared before, follows. */
  build(): void {
    this.variables = this.readVariables();
    this.builds += 1;
  }

  create<const Sheet extends Record<string, object | string | number>>(
    sheet: Sheet & CheckedSheet<Sheet, Name>,
  ): Rules<Sheet> {
    const entries = Object.entries<unknown>(sheet);
    const own = entries.filter(([key]) => key.startsWith("$"));
    const rules: Declared = {};
    let cache: Record<string, object> = {};
    let variables: StyleVariables = {};
    let built = -1;
    for (const [key, declared] of entries) {
      if (key.startsWith("$")) continue;
      Object.defineProperty(rules, key, {
        enumerable: true,
        get: () => {
          if (built !== this.builds) {
            this.variables ??= this.readVariables();
            variables = { ...this.variables, ...valuesOf(own) };
            cache = {};
            built = this.builds;
          }
          cache[key] ??= resolve(declared as Declared, variables);
          return cache[key];
        },
      });
    }
    return rules as Rules<Sheet>;
  }
}

/** Values may be functions, which are asked once for each build. */
const valuesOf = (entries: [string, unknown][]) =>
  Object.fromEntries(entries.map(([key, value]) => [key, typeof value === "function" ? value() : value]));

function resolve(declared: Declared, variables: StyleVariables): object {
  const rule: Declared = valuesOf(Object.entries(declared));
  for (const [property, value] of Object.entries(rule)) {
    if (typeof value === "string" && value.includes("$")) rule[property] = evaluate(value, variables);
  }
  return NativeStyleSheet.create({ rule }).rule as object;
}

/** A single variable keeps its type; anything longer is arithmetic. */
function evaluate(text: string, variables: StyleVariables): string | number {
  const tokens = text.match(/\$\w+|\d*\.?\d+|[-+*/()]/g) ?? [];
  let position = 0;

  const read = (name: string): string | number => {
    const value = variables[name as `$${string}`];
    if (value === undefined) throw new Error(`Unknown style variable ${name} in "${text}"`);
    return typeof value === "string" && value.includes("$") ? evaluate(value, variables) : value;
  };
  if (tokens.length === 1) return read(tokens[0] as string);

  const factor = (): number => {
    const token = tokens[position++];
    if (token === "-") return -factor();
    if (token === "(") {
      const inner = sum();
      position++;
      return inner;
    }
    return Number(token?.startsWith("$") ? read(token) : token);
  };
  const product = (): number => {
    let result = factor();
    while (tokens[position] === "*" || tokens[position] === "/") {
      result = tokens[position++] === "*" ? result * factor() : result / factor();
    }
    return result;
  };
  const sum = (): number => {
    let result = product();
    while (tokens[position] === "+" || tokens[position] === "-") {
      result = tokens[position++] === "+" ? result + product() : result - product();
    }
    return result;
  };
  return sum();
}
