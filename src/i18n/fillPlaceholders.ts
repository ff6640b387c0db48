type Value = string | number | boolean | null | undefined;
type NamedValues = Readonly<Record<string, Value>>;

const placeholder = /\{([A-Za-z0-9_]+)\}/g;

/**
 * Fills `{name}` from a record, or `{0}`, `{1}` from the values in their order. What has no value
 * becomes empty; a name in doubled braces comes out in single ones.
 */
export function fillPlaceholders(template: string | undefined, values: NamedValues): string;
export function fillPlaceholders(template: string | undefined, ...values: Value[]): string;
export function fillPlaceholders(
  template: string | undefined,
  ...values: (Value | NamedValues)[]
): string {
  if (!template) return '';
  const [first] = values;
  const isNamed = values.length === 1 && typeof first === 'object' && first !== null;
  const entries = new Map(Object.entries(isNamed ? first : values));

  // A function, because `$&` in a nickname would have a meaning in a replacement text.
  return template.replace(placeholder, (match: string, name: string, start: number) => {
    if (template[start - 1] === '{' && template[start + match.length] === '}') return name;
    return String(entries.get(name) ?? '');
  });
}
