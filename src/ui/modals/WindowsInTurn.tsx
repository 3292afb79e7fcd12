import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { Platform } from 'react-native';

/** How long iOS may take to fade a window out. It doesn't tell the end of one whose page has dropped it. */
const LONGEST_FADE = 1000;

function createQueue() {
  /** What lets each window up. The first is up, or fading out. */
  const turns: (() => void)[] = [];
  let fading: ReturnType<typeof setTimeout> | undefined;

  function endTurn() {
    clearTimeout(fading);
    fading = undefined;
    turns.shift();
    turns[0]?.();
  }

  return {
    /** Gives back what to call when the window closes. */
    join(show: () => void) {
      turns.push(show);
      if (turns.length === 1) show();
      return () => {
        if (turns[0] === show) fading = setTimeout(endTurn, LONGEST_FADE);
        else turns.splice(turns.indexOf(show), 1);
      };
    },
    /** The closed window has faded out. */
    onGone() {
      if (fading) endTurn();
    },
  };
}

const Queue = createContext<ReturnType<typeof createQueue> | null>(null);

/**
 * Lets the windows among its children up one after the other: iOS drops one that opens beside another, or before that
 * has gone. One inside another is in the turn of that.
 */
export function WindowsInTurn({ children }: { children: ReactNode }) {
  const [queue] = useState(() => (Platform.OS === 'ios' ? createQueue() : null));
  return <Queue value={queue}>{children}</Queue>;
}

/** Whether the window may be up now, and what to call when it has gone. */
export function useTurn(visible: boolean) {
  const queue = use(Queue);
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!visible || !queue) return;
    const leave = queue.join(() => setHasTurn(true));
    return () => {
      setHasTurn(false);
      leave();
    };
  }, [visible, queue]);
  return { hasTurn: hasTurn || !queue, onGone: queue?.onGone };
}
