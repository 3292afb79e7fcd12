import { View } from 'react-native';
import type { VenueRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { clipboard } from '@/platform/clipboard/clipboard';
import { links } from '@/platform/links/links';
import { toast } from '@/platform/toast/toast';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, venueIcon } from './venuePageStyles';

async function copyEmail(email: string) {
  try {
    await clipboard.copy(email);
    toast.show(texts.emailCopiedToClippboard);
  } catch {
    toast.show(texts.genericAppError);
  }
}

async function openPhoneNumber(phone: string) {
  try {
    await links.dial(phone);
  } catch {
    toast.show(texts.genericAppError);
  }
}

/** Whom to ask at a venue. An e-mail address is copied, a phone number dialled. */
export function VenueContacts({ contacts }: Pick<VenueRecord, 'contacts'>) {
  if (!contacts?.length) return null;
  return (
    <View style={stylize('contacts')}>
      <Text role="heading" style={stylize('title')}>
        {texts.contacts}
      </Text>
      {contacts.map(({ name, email, phone, streetAddress, postalCode, city }, index) => (
        <View key={index} style={stylize('contact')}>
          {name ? <Text style={stylize('contactTitle')}>{name}</Text> : null}
          {email ? <ContactLink icon="COPY" text={email} onPress={() => copyEmail(email)} /> : null}
          {phone ? <ContactLink icon="CALL" text={phone} onPress={() => openPhoneNumber(phone)} /> : null}
          {streetAddress ? <Text style={stylize('contactText')}>{streetAddress}</Text> : null}
          {postalCode && city ? <Text style={stylize('contactText')}>{`${postalCode} ${city}`}</Text> : null}
        </View>
      ))}
    </View>
  );
}

function ContactLink({ icon, text, onPress }: { icon: string; text: string; onPress: () => void }) {
  return (
    <Touchable style={stylize('contactLink')} onPress={onPress}>
      <Icon {...venueIcon(icon)} style={stylize('contactIcon')} />
      <Text style={stylize('contactText')}>{text}</Text>
    </Touchable>
  );
}
