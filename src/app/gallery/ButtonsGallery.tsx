/*
 * Lays the kit's pressable parts out in titled sections, with icons and a loader beside them. One
 * counter in state ties them together: the buttons and links that take a handler get the same one,
 * and the label of the first submit button shows the sum. So a press far down the page is
 * confirmed at its top. The icons come from a table at the foot of the file, with one glyph for
 * each library.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { stylize } from '@/features/account/components/profile/userProfileStyles';
import { IconButton } from '@/ui/buttons/IconButton';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { TextLinkButton } from '@/ui/buttons/TextLinkButton';
import { Icon } from '@/ui/icons/Icon';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Loader } from '@/ui/loaders/Loader';
import { LinkButton } from '@/ui/secondKit/LinkButton';
import { SaveButton } from '@/ui/secondKit/SaveButton';
import { GallerySection } from './GallerySection';

/** Buttons, icons and loaders. Each press is counted, so that it shows whether it arrives. */
export function ButtonsGallery() {
  // Lives only as long as the component is mounted, so opening the page again starts from 0.
  const [presses, setPresses] = useState(0);
  // Made anew at each render from that render's count: with 2 presses it sets 3, and the label
  // then reads "Pressed 3 times".
  const press = () => setPresses(presses + 1);
  // The inactive submit button gets the handler as notActivePress, the inactive save button as
  // onPress, so the count tells which of them pass a press on. The frame around the last icon
  // shows how much room a name takes that is no real glyph.
  return (
    <>
      <GallerySection title="Submit button">
        <SubmitButton buttonText={`Pressed ${presses} times`} onPress={press} />
        <SubmitButton buttonText="Without an icon" disableIcon onPress={press} />
        <SubmitButton buttonText="Inactive" notActive notActivePress={press} />
        <SubmitButton isLoading />
      </GallerySection>
      <GallerySection title="Save button">
        <SaveButton buttonText="Save" onPress={press} />
        <SaveButton buttonText="Inactive" notActive onPress={press} />
        <SaveButton buttonText="Loading" isLoading onPress={press} />
      </GallerySection>
      <GallerySection title="Links" style={styles.row}>
        <TextLinkButton text="Text link" onPress={press} />
        <LinkButton text="READ THE TERMS" onPress={press} />
      </GallerySection>
      <GallerySection title="Icons" style={[styles.row, stylize('profilePageContainer')]}>
        {icons.map(([lib, name]) => (
          <Icon key={lib} lib={lib} name={name} size={30} color="gray" />
        ))}
        <IconButton
          aria-label="Star"
          lib={IconLibs.IonIcon}
          name="ios-star"
          size={30}
          color="gray"
          onPress={press}
        />
        <View style={styles.frame}>
          <Icon lib={IconLibs.MaterialIcon} name="no-such-glyph" size={30} />
        </View>
      </GallerySection>
      <GallerySection title="Loader">
        <Loader color="gray" />
      </GallerySection>
    </>
  );
}

/**
 * The library doubles as the React key, so each may stand here only once. The const assertion
 * keeps every pair a tuple of literal types; without it, lib and name would both widen to one
 * mixed type.
 */
const icons = [
  [IconLibs.FontAwesomeIcon, 'user'],
  [IconLibs.FoundationIcon, 'star'],
  [IconLibs.EntypoIcon, 'info'],
  [IconLibs.EvilIcon, 'chevron-right'],
  [IconLibs.IonIcon, 'md-menu'],
  [IconLibs.MaterialIcon, 'restaurant'],
  [IconLibs.OctIcon, 'triangle-up'],
  [IconLibs.ZocialIcon, 'email'],
  [IconLibs.MaterialCommunityIcon, 'facebook-messenger'],
  [IconLibs.SimpleLineIcons, 'arrow-right'],
] as const;

/**
 * Items in a row wrap, so that the icons go on to a next line on a narrow screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16, padding: 12 },
  frame: { borderWidth: 1, borderColor: 'gray' },
});
