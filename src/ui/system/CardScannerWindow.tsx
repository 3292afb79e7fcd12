/*
 * Shows the scan held in `openScan` as a modal with its instructions and two answers: cancel, or
 * take the test card. Both answers are functions of the scan itself, so the window keeps no state
 * of its own and draws nothing once `openScan` is empty.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { openScan } from '@/platform/cardScanner/cardScanner';
import { floating, systemLook } from '@/platform/systemLook';
import { useWatched } from '@/platform/watched';
import { FadingModal } from '@/ui/modals/FadingModal';
import { Text } from '@/ui/Text';

/** The window of the stand-in for a card scanner. The page that scans draws it; a scan ends with that page. */
export function CardScannerWindow() {
  const scan = useWatched(openScan);
  // With an empty dependency list the cleanup runs when the window unmounts, not between scans. It
  // reads `openScan` at that moment, because `scan` in this closure would still be the value of
  // the first render, perhaps none.
  useEffect(() => () => openScan.get()?.cancel(), []);
  // Stands below both hooks, which have to run in the same order on every render.
  if (!scan) return null;
  return (
    <FadingModal visible label={scan.scanInstructions} backdrop={styles.around} onRequestClose={scan.cancel}>
      <View style={styles.window}>
        <Text style={styles.text}>{scan.scanInstructions}</Text>
        <Text style={styles.hint}>{texts.practiceScannerText}</Text>
        <View style={styles.choices}>
          <Pressable role="button" style={styles.choice} onPress={scan.cancel}>
            <Text style={styles.text}>{texts.cancel}</Text>
          </Pressable>
          <Pressable role="button" style={styles.choice} onPress={scan.takeTestCard}>
            <Text style={[styles.text, styles.strong]}>{texts.scanTestCardButton}</Text>
          </Pressable>
        </View>
      </View>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  around: { backgroundColor: systemLook.shade, justifyContent: 'center', alignItems: 'center' },
  window: { ...floating, gap: 14, margin: 24, maxWidth: 400, padding: 20 },
  text: { color: systemLook.text, fontSize: systemLook.textSize },
  strong: { fontWeight: '600' },
  hint: { color: systemLook.quietText, fontSize: systemLook.smallTextSize },
  choices: { flexDirection: 'row', justifyContent: 'flex-end' },
  choice: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 14 },
});
