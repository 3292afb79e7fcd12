import { useEffect } from 'react';
import type { CodeCameraProps } from './contract';

/** The camera that is on, and what the guest holds in front of it. */
export const fakeCamera = {
  running: null as CodeCameraProps | null,
  show: (code: string) => fakeCamera.running?.onCode(code),
};

export function CodeCamera(props: CodeCameraProps) {
  useEffect(() => {
    fakeCamera.running = props;
    return () => void (fakeCamera.running = null);
  }, [props]);
  return null;
}
