import { useRef, useState } from 'react';
import { View } from 'react-native';
import { isOnTop } from '@/core/navigation/isOnTop';
import { useScreen } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { CodeCamera } from '@/platform/camera/CodeCamera';
import { SubmitButton } from '../buttons/SubmitButton';
import { _showAlertCameraAccess } from '../system/_showAlertCameraAccess';
import { stylize } from './scannerStyles';

/**
 * Reads one barcode and hands its text over as it is. The camera runs until then, while the page has the focus.
 * Whoever opens the page has asked for the camera (`askForCamera`).
 */
export function CodeScanner({ onRead }: { onRead: (code: string) => void }) {
  const screen = useScreen();
  const focused = useAppSelector(state => selectRoute(state) === screen.route);
  const [torch, setTorch] = useState(false);
  const [reading, setReading] = useState(true);
  // The camera may report again before the page is drawn anew, or while it slides away.
  const taken = useRef(false);

  const onCode = (code: string) => {
    if (taken.current || !isOnTop(screen)) return;
    taken.current = true;
    setTorch(false);
    setReading(false);
    onRead(code);
  };

  return (
    <View style={stylize('pageContainer')}>
      <View style={stylize('preview')}>
        {reading && focused && (
          <CodeCamera
            style={stylize('camera')}
            torch={torch}
            onCode={onCode}
            onUnavailable={_showAlertCameraAccess}
          />
        )}
        <View style={stylize('viewFinder')} />
      </View>
      <SubmitButton disableIcon buttonText={texts.toggleTorchButton} onPress={() => setTorch(on => !on)} />
    </View>
  );
}
