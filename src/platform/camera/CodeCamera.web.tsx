/*
 * Opens the back camera in a browser, shows its film and looks for codes in it until the view
 * goes. The first effect gets the stream; once that is in the state, the second starts the reading
 * loop and the third sets the light. Each effect clears up after itself or can run again without
 * harm.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { logError } from '../logError';
import type { CodeCameraProps } from './contract';

const LOOK_EVERY = 200;
const AFTER_FAILURE = 2000;

const picture = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
const stop = (stream?: MediaStream) => stream?.getTracks().forEach(track => track.stop());

/** Until expo-camera's own view for browsers stops a camera that starts after the view has gone. */
export function CodeCamera({ torch, style, onCode, onUnavailable }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();
  // Effect events call the latest props, so new callbacks neither reopen the camera nor restart
  // the loop.
  const tellCode = useEffectEvent(onCode);
  const tellUnavailable = useEffectEvent(onUnavailable);

  useEffect(() => {
    let gone = false;
    let started: MediaStream | undefined;
    async function start() {
      started = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      // The guest may answer the browser's question after the view has gone. The clean-up found no
      // stream then, so it is stopped here.
      if (gone) stop(started);
      else setStream(started);
    }
    // Also catches a browser without `mediaDevices`, since the error is thrown inside the async
    // function.
    start().catch(() => gone || tellUnavailable());
    return () => {
      gone = true;
      stop(started);
    };
  }, []);

  useEffect(() => {
    const film = video.current;
    if (!stream || !film) return;
    film.srcObject = stream;
    let gone = false;
    let next: ReturnType<typeof setTimeout>;
    const look = async () => {
      let pause = LOOK_EVERY;
      try {
        const { readCode } = await import('./readCode.web');
        const text = await readCode(film);
        // `gone` is asked again because the view may have closed during the read.
        if (text !== undefined && !gone) tellCode(text);
      } catch (error) {
        // The decoder comes over the network, which may be back soon.
        logError('Reading a code', error);
        pause = AFTER_FAILURE;
      }
      // The next look is set when this one has ended, so slow reads never pile up: a read of 300
      // ms makes a round of about 500 ms.
      if (!gone) next = setTimeout(look, pause);
    };
    void look();
    return () => {
      gone = true;
      clearTimeout(next);
    };
  }, [stream]);

  // Runs again for a new stream too, so a torch wanted before the camera was ready still comes on.
  useEffect(() => {
    const light: MediaTrackConstraintSet & { torch: boolean } = { torch };
    // Most cameras of computers have no light, and say so by refusing.
    stream
      ?.getVideoTracks()[0]
      ?.applyConstraints({ advanced: [light] })
      .catch(() => undefined);
  }, [stream, torch]);

  return (
    <View style={style}>
      <video ref={video} autoPlay playsInline muted style={picture} />
    </View>
  );
}
