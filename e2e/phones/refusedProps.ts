/*
 * Lists the properties that a drawn native view asks for but its phone would not take, one line of
 * text for each. It compares two sources: the style that the component was given, and the props
 * that reached the native view. Styles missing from the latter come first in the list, then props
 * whose value fails the tables and patterns here.
 */
import { inspect } from 'node:util';
import type { NativeView } from './NativeViews';

const words = (text: string) => new Set<unknown>(text.split(' '));

/** What a phone knows for each of these. It passes over any other value, or ends the app. */
const VALUES: Record<string, Set<unknown>> = {
  position: words('absolute relative static'),
  display: words('flex none contents'),
  overflow: words('visible hidden scroll'),
  flexDirection: words('row column row-reverse column-reverse'),
  flexWrap: words('wrap nowrap wrap-reverse'),
  justifyContent: words('flex-start flex-end center space-between space-around space-evenly'),
  alignItems: words('flex-start flex-end center stretch baseline'),
  alignSelf: words('auto flex-start flex-end center stretch baseline'),
  textAlign: words('auto left right center justify'),
  textAlignVertical: words('auto top bottom center'),
  fontStyle: words('normal italic'),
  fontWeight: words('normal bold 100 200 300 400 500 600 700 800 900'),
  borderStyle: words('solid dotted dashed'),
  resizeMode: words('cover contain stretch repeat center none'),
  pointerEvents: words('auto none box-none box-only'),
  textTransform: words('none uppercase lowercase capitalize'),
};
/**
 * Names that take a finite number, a percentage or auto. A border's radius belongs here, while its
 * width takes numbers alone.
 */
const LENGTH =
  /^((min|max)?(Width|Height)|width|height|top|left|right|bottom|start|end|inset.*|margin.*|padding.*|flexBasis|.*[gG]ap|border.*Radius)$/;
const NUMBER =
  /^(flex|flexGrow|flexShrink|opacity|zIndex|elevation|fontSize|lineHeight|letterSpacing|border.*Width|shadow(Opacity|Radius))$/;

type Style = Record<string, unknown>;
/**
 * Nested lists become one object in which later entries win, and null, false or an empty string
 * add nothing.
 */
const flatten = (style: unknown): Style =>
  Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : ((style || {}) as Style);

function isGood(name: string, value: unknown) {
  // The tables hold text, so the value is compared as text: a fontWeight of 700 passes just as
  // '700' does.
  if (name in VALUES) return VALUES[name]!.has(String(value));
  // So 12, '50%' and 'auto' pass, while NaN, '12' and '12px' are refused.
  if (LENGTH.test(name)) return Number.isFinite(value) || /^(-?[\d.]+%|auto)$/.test(String(value));
  // A name that no table or pattern knows passes with whatever value it has.
  return !NUMBER.test(name) || Number.isFinite(value);
}

/** The properties of a view that its phone would not take. */
export function refusedProps({ type, props, handle }: NativeView) {
  // A view without these details gives an empty object, and then only its final props are checked.
  const { currentProps, viewConfig } = handle.stateNode.canonical ?? {};
  const style = Object.entries(flatten(currentProps?.style)).filter(
    // The navigation's cards have one for browsers.
    ([name, value]) => value != null && name !== 'visibility',
  );
  // The renderer leaves out what it doesn't know, and colours that are none.
  const dropped = viewConfig?.validAttributes.style ? style.filter(([name]) => props[name] == null) : [];
  const bad = Object.entries(props).filter(([name, value]) => value != null && !isGood(name, value));
  return [...dropped, ...bad].map(([name, value]) => `${type} takes no ${name}: ${inspect(value)}`);
}
