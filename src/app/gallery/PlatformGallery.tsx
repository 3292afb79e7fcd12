/*
 * Tries the platform services by hand: alerts, toasts, pager, web views, storage, shared database,
 * back button, push messages and the card terminal. Each button starts one service, and most
 * answers end in the same state, the line of text above the scrolling part, where a newer answer
 * replaces the older. Some buttons build on others: reading what is kept shows what the secret and
 * the shared cart left behind.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { config } from '@/core/config/config';
import { showAlert } from '@/platform/alert/alert';
import { backButton } from '@/platform/backButton/backButton';
import { NetsSdk } from '@/platform/cardPayment/cardPayment';
import type { PagerHandle } from '@/platform/Pager/contract';
import { Pager } from '@/platform/Pager/Pager';
import { pushService } from '@/platform/pushService/pushService';
import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { storage } from '@/platform/storage/storage';
import { toast } from '@/platform/toast/toast';
import { WebView } from '@/platform/WebView/WebView';
import { baseStyles } from '@/theme/baseStyles';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Text } from '@/ui/Text';
import { GallerySection } from './GallerySection';

/**
 * The button posts its text to the page's own window. The web view's onMessage is the setter of
 * the status line, so a press should show 'ADD_TO_CART/kiosk/sausage' there.
 */
const pageWithButton = `
  <body style="font: 16px sans-serif">
    <button onclick="window.postMessage('ADD_TO_CART/kiosk/sausage')">Put a sausage into the cart</button>
  </body>`;
/**
 * Runs inside the loaded page, so it is kept as text. A page 900 pixels high reports
 * 'DEFINE_WEB_VIEW_HEIGHT/900'.
 */
const reportHeight = 'window.postMessage("DEFINE_WEB_VIEW_HEIGHT/" + document.body.scrollHeight)';
/**
 * The order matters: the pager reports an index that is looked up here, and the button for the
 * last page goes to index 2, the third name.
 */
const pageNames = ['First page', 'Second page', 'Third page'];

/** What the app takes from the phone, each behind a button; what came back last stands at the top. */
export function PlatformGallery() {
  // Every service reports through this one setter, which is also passed directly as a message
  // handler where the answer is already text.
  const [said, say] = useState('Nothing yet');
  const [refreshing, setRefreshing] = useState(false);
  const [windowOpen, setWindowOpen] = useState(false);
  // Holds the element itself, so either button replaces the page the other one opened; null leaves
  // the frame empty.
  const [webPage, setWebPage] = useState<ReactNode>(null);
  // The pager is moved by a call and not by a prop, hence the ref. It is null until the pager is
  // mounted.
  const pager = useRef<PagerHandle>(null);

  // Nothing is fetched. The flag must go up at once and come down later, or the spinner would not
  // be seen; 800 ms stands in for the work.
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setRefreshing(false);
      say('Refreshed');
    }, 800);
  };

  const askTwice = () => {
    // Puts the question into the answer, so that the status line tells which of the two alerts was
    // answered: "Leave? Yes".
    const answers = (question: string) => [
      { text: 'No', style: 'cancel' as const, onPress: () => say(`${question} No`) },
      { text: 'Yes', onPress: () => say(`${question} Yes`) },
    ];
    // Both alerts are asked for in the same turn, without waiting for the first answer, to show
    // how the platform deals with two at a time.
    showAlert('Empty the cart?', 'It holds two sausages.', answers('Empty the cart?'));
    // Unlike the first, this one is passed as not cancelable, so it is the one to try closing
    // without a button.
    showAlert('Leave?', 'This one wants a button pressed.', answers('Leave?'), { cancelable: false });
  };

  const keepSecret = async () => {
    // Waiting for the write matters: the next line reads the value back from storage, so the text
    // shown has made the whole round trip.
    await storage.setItem('appUnlockKey', 'open sesame');
    say(`Kept: ${await storage.getItem('appUnlockKey')}`);
  };

  const shareCart = async () => {
    // Writes the parent path, while the listener below watches a child of it. The count 2 should
    // therefore arrive as the value at 'sausages'.
    await realtimeDatabase.write('user/gallery/cart', { sausages: 2 });
    const stop = realtimeDatabase.listen('user/gallery/cart/sausages', count =>
      say(`In the shared cart: ${count}`),
    );
    // Ends the listening after a second. Without it, each press would leave one more listener that
    // goes on writing to the status line.
    setTimeout(stop, 1000);
  };

  // Writes nothing itself, so it can be pressed after a restart to see whether the secret and the
  // cart have lasted.
  const readKept = async () => {
    const sausages = await realtimeDatabase.read('user/gallery/cart/sausages');
    say(`Kept: ${await storage.getItem('appUnlockKey')}, ${sausages} sausages`);
  };

  const watchBack = () => {
    // The handler removes itself on the first press, so only one step back is caught and the next
    // behaves as usual. Returning true follows React Native's convention for a press that has been
    // dealt with.
    const stop = backButton.onPress(() => {
      say('Back was pressed');
      stop();
      return true;
    });
    say('Now go back');
  };

  const hearPushes = () => {
    // One handler serves both halves of the trip. A message that arrives is shown as a
    // notification with its text as payload; when that is tapped, the handler is called again with
    // userInteraction set, and the payload appears in the status line.
    pushService.configure({
      onNotification({ id = '', userInteraction, payload, data }) {
        if (userInteraction) return say(`Tapped: ${payload}`);
        // Data without a message gives the text 'undefined' and not an error, since the optional
        // chain ends in String().
        const message = String(data?.tavlero?.message);
        void pushService.show({ id, title: 'Push message', message, payload: message });
      },
    });
    say('Listening');
  };

  const openTerminal = () => {
    // The listeners are set before anything starts, so that no outcome is missed.
    NetsSdk.listen({
      onSuccess: () => say('Paid'),
      onError: error => say(`Not paid: ${error?.message}`),
    });
    // Clears what an earlier press left, before the merchant and the order of this one are set.
    NetsSdk.resetTransactionInfo();
    NetsSdk.buildMerchantInfo('gallery', true, true, false);
    NetsSdk.buildOrderInfo(12.5, 'EUR');
    // Nobody has opened a transaction for the gallery, so a payment fails here.
    NetsSdk.listenStart(() => NetsSdk.buildTransactionInfo('', '', ''));
    // Comes last, once the merchant, the order and the start listener are in place. The
    // transaction itself is filled in only when the start listener is called.
    NetsSdk.start();
  };

  // The status line stands outside the scroll view, so it stays in sight while buttons further
  // down are pressed. The window holds its own toast and alert buttons, to show whether these
  // appear above an open modal.
  return (
    <View style={[styles.screen, baseStyles().primaryBackground]}>
      <Text role="status" style={[baseStyles().textPageTitle, styles.said]}>
        {said}
      </Text>
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      >
        <GallerySection title="Above everything">
          <SubmitButton buttonText="Two alerts" onPress={askTwice} />
          <SubmitButton buttonText="Toast" onPress={() => toast.show('Two sausages, coming up')} />
          <SubmitButton
            buttonText="Message in the middle"
            onPress={() => toast.show('Your seat is saved', { position: 'CENTER' })}
          />
          <SubmitButton buttonText="Window" onPress={() => setWindowOpen(true)} />
          <SubmitButton buttonText="Card terminal" onPress={openTerminal} />
        </GallerySection>
        <GallerySection title="Pages side by side">
          <View style={styles.pager}>
            <Pager ref={pager} onPageSelected={page => say(`${pageNames[page]} selected`)}>
              {pageNames.map(name => (
                <View key={name} style={styles.pagerPage}>
                  <Text>{name}</Text>
                </View>
              ))}
            </Pager>
          </View>
          <SubmitButton buttonText="Last page" onPress={() => pager.current?.setPage(2)} />
        </GallerySection>
        <GallerySection title="Web pages">
          <SubmitButton
            buttonText="Page of ours"
            onPress={() =>
              setWebPage(
                <WebView
                  title="Page of ours"
                  source={{ uri: new URL('/tasot', config.apiUrl).href }}
                  injectedScript={reportHeight}
                  onMessage={say}
                />,
              )
            }
          />
          <SubmitButton
            buttonText="Page from a text"
            onPress={() =>
              setWebPage(
                <WebView title="Page from a text" source={{ html: pageWithButton }} onMessage={say} />,
              )
            }
          />
          <View style={styles.webPage}>{webPage}</View>
        </GallerySection>
        <GallerySection title="Out of sight">
          <SubmitButton buttonText="Keep a secret" onPress={() => void keepSecret()} />
          <SubmitButton buttonText="Share the cart" onPress={() => void shareCart()} />
          <SubmitButton buttonText="Read what is kept" onPress={() => void readKept()} />
          <SubmitButton buttonText="Watch the back button" onPress={watchBack} />
          <SubmitButton buttonText="Hear push messages" onPress={hearPushes} />
        </GallerySection>
      </ScrollView>
      <Modal visible={windowOpen} animationType="slide" onRequestClose={() => setWindowOpen(false)}>
        <View style={[styles.window, baseStyles().primaryBackground]}>
          <SubmitButton
            buttonText="Toast above the window"
            onPress={() => toast.show('Seen above the window')}
          />
          <SubmitButton
            buttonText="Alert above the window"
            onPress={() => showAlert('Above the window', 'Closing this leaves the window open.')}
          />
          <SubmitButton buttonText="Close the window" onPress={() => setWindowOpen(false)} />
        </View>
      </Modal>
    </View>
  );
}

/**
 * The pager and the web page need fixed heights: within a scroll view their flexible contents have
 * no height to share and would collapse.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  said: { padding: 12 },
  page: { paddingVertical: 24 },
  pager: { height: 120 },
  pagerPage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  webPage: { height: 240 },
  window: { flex: 1, justifyContent: 'center', gap: 12 },
});
