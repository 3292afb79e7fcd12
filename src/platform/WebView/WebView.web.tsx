import { useEffect, useId, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { edgeWidth } from '../edgeSwipe/contract';
import { siteOf } from '../links/address';
import { randomUUID } from '../uuid/uuid';
import { bridgeScript } from './bridgeScript';
import type { WebViewProps } from './contract';

/** What a page may do. A page's own text gets no site's rights: they would be ours. */
const textRights = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';
/** A page of a site keeps that site's, or its messages wouldn't tell where they come from. */
const siteRights = `${textRights} allow-same-origin`;
/** Pages of our own site we trust like the app. */
const ownRights = `${siteRights} allow-modals allow-downloads`;

const bridge = bridgeScript('(function (text) { window.parent.postMessage(text, "*"); })');

export function WebView({
  source,
  style,
  injectedScript,
  title,
  onMessage,
  onLoad,
  onError,
  onHttpError,
  ref,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const name = `page${useId()}`;
  const html = 'html' in source ? source.html : undefined;
  const uri = 'uri' in source ? source.uri : undefined;
  const site = uri === undefined ? undefined : siteOf(uri);
  const own = site === window.location.origin;
  const allowed = html !== undefined || site !== undefined;
  const rights = own ? ownRights : site ? siteRights : textRights;
  const [textKey] = useState(randomUUID);
  const form = 'uri' in source && source.method === 'POST' ? (source.body ?? '') : undefined;

  // A page that was opened without a connection is opened again once there is one.
  const [online, setOnline] = useState(navigator.onLine);
  useEffect(() => {
    if (online) return;
    const open = () => setOnline(true);
    window.addEventListener('online', open);
    return () => window.removeEventListener('online', open);
  }, [online]);

  const latest = useRef({ onMessage, onError });
  useEffect(() => {
    latest.current = { onMessage, onError };
  });

  useEffect(() => {
    const listen = ({ source: sender, origin, data }: MessageEvent) => {
      if (sender === null || sender !== frame.current?.contentWindow) return;
      // The page may have led on to another site, which then speaks for itself.
      const message = site === undefined ? data?.[textKey] : origin === site && data;
      if (typeof message === 'string') latest.current.onMessage?.(message);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [site, textKey]);

  useEffect(() => {
    if (!allowed) latest.current.onError?.();
    else if (uri !== undefined && form !== undefined) sendForm(uri, form, name);
  }, [allowed, uri, form, name, online]);

  useImperativeHandle(ref, () => ({ runScript: script => runIn(frame.current, script) }));

  const pageText = useMemo(
    () => html && withScripts(html, textKey, injectedScript),
    [html, textKey, injectedScript],
  );

  /** A page that has failed and a page of another site look the same from here: only a request tells them apart. */
  const reportIfUnreachable = async (address: string) => {
    const asking = frame.current;
    try {
      await fetch(address, { method: 'HEAD', ...(own ? { redirect: 'manual' } : { mode: 'no-cors' }) });
    } catch {
      if (frame.current === asking) latest.current.onError?.();
    }
  };

  if (!allowed) return null;
  return (
    <View style={[styles.page, style]}>
      <iframe
        // A frame keeps the rights with which it began to load, so other rights need another frame.
        key={`${rights} ${online}`}
        ref={frame}
        name={name}
        title={title ?? uri ?? ''}
        src={form === undefined ? uri : undefined}
        srcDoc={pageText}
        sandbox={rights}
        style={frameStyle}
        onLoad={() => {
          const address = addressOf(frame.current);
          if (address !== null && statusOf(frame.current) >= 400) onHttpError?.();
          if (own && address !== null) runIn(frame.current, `${bridge}${injectedScript ?? ''}`);
          else if (uri !== undefined) void reportIfUnreachable(uri);
          onLoad?.(address);
        }}
      />
      {/* A frame keeps its touches to itself, also the drag that opens the drawer. */}
      <div
        style={edgeStyle}
        onPointerDown={event => event.currentTarget.setPointerCapture(event.pointerId)}
      />
    </View>
  );
}

/** Null where the browser keeps it from us. */
function addressOf(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentWindow?.location.href ?? null;
  } catch {
    return null;
  }
}

/** 0 where the browser doesn't say. */
function statusOf(frame: HTMLIFrameElement | null) {
  const [load] = frame?.contentWindow?.performance.getEntriesByType('navigation') ?? [];
  return load && 'responseStatus' in load ? Number(load.responseStatus) : 0;
}

/** Only pages of our own site take a script. */
function runIn(frame: HTMLIFrameElement | null, script: string) {
  const page = frame?.contentDocument;
  if (!page) return;
  const element = page.createElement('script');
  element.textContent = script;
  page.documentElement.append(element);
  element.remove();
}

/** The text has no site by which to know its messages: they come under a key that no page knows to which it leads. */
function withScripts(html: string, key: string, injectedScript = '') {
  const keyedBridge = bridgeScript(
    `(function (text) { window.parent.postMessage({ "${key}": text }, "*"); })`,
  );
  const onceLoaded = `window.addEventListener('load', function () { ${injectedScript} });`;
  return `<script>${`${keyedBridge}${onceLoaded}`.replaceAll('</', '<\\/')}</script>${html}`;
}

/** A frame takes a form only from a form. */
function sendForm(action: string, body: string, target: string) {
  const form = document.createElement('form');
  Object.assign(form, { method: 'POST', action, target, hidden: true });
  for (const [name, value] of new URLSearchParams(body)) {
    const input = document.createElement('input');
    Object.assign(input, { type: 'hidden', name, value });
    form.append(input);
  }
  document.body.append(form);
  form.submit();
  form.remove();
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
const frameStyle = { border: 0, width: '100%', height: '100%', display: 'block' } as const;
const edgeStyle = { position: 'absolute', top: 0, bottom: 0, left: 0, width: edgeWidth } as const;
