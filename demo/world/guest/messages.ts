/*
 * Writes the news and the campaign messages of the demo world, dated backwards from now so that
 * they look equally fresh whenever the world is built. News items are returned just as written.
 * Messages are written without the fields they have in common, some through a helper for the plain
 * ones, and a last step completes them all.
 */
import type { CampaignMessage, NewsRecord } from '../../../src/api/records';
import { DAY, HOUR, MINUTE } from '../times';

export function makeNews(now: number): NewsRecord[] {
  // Listed newest first, from three hours to four days old, and returned without sorting, so a new
  // item has to be put in its place by hand. Blank lines inside fullText separate its paragraphs.
  return [
    {
      id: 'uutinen-jaa',
      highlighted: true,
      publishTime: now - 3 * HOUR,
      title: 'Uusi jää, vanhat riidat',
      shortDescription: 'Paikallisottelua varten jäädytettiin kuusi kerrosta vettä Kuuralahden lähteestä.',
      fullText:
        'Jäämestari Seppo Kirkasvesi ei nukkunut viime yönä, eikä hänen koiransakaan. Revontulihallin jää on ' +
        'rakennettu paikallisottelua varten alusta asti uudelleen, kerros kerrokselta.\n\n”Korppien jää on ' +
        'hidasta, meidän on rehellistä”, mestari sanoo ja näyttää vesilasia, josta jää tehtiin.\n\nOvet ' +
        'avautuvat puolitoista tuntia ennen aloitusta. Ensimmäiset 500 saavat kaulaliinan.',
      imageUrl: '/img/news/jaa.jpg',
    },
    {
      id: 'uutinen-laituri',
      highlighted: true,
      publishTime: now - DAY - 2 * HOUR,
      title: 'Konserttiin pääsee nyt veneellä',
      shortDescription: 'Suvilavan uusi laituri ottaa vastaan kaksikymmentä venettä ja yhden lautan.',
      fullText:
        'Kaupunki rakensi Suvilavan eteen laiturin, josta kuulee konsertin melkein yhtä hyvin kuin nurmelta. ' +
        'Paikat jaetaan saapumisjärjestyksessä.\n\nPelastusliivit saa narikkaan. Ruokakoju Muurikka tuo vohvelit ' +
        'myös veneeseen, jos huutaa tarpeeksi kovaa.',
      imageUrl: '/img/news/laituri.jpg',
    },
    {
      id: 'uutinen-kissa',
      highlighted: false,
      publishTime: now - 4 * DAY,
      title: 'Hallan kissa täytti kymmenen',
      shortDescription: 'Baaritiskin vakioasiakas sai kalakakun.',
      fullText: 'Kissa ei kommentoinut syntymäpäiväänsä, mutta söi kakun yksin.',
      imageUrl: '/img/venues/halla-baari.jpg',
    },
  ];
}

export function makeMessages(now: number): CampaignMessage[] {
  // Between them the entries cover the different kinds of message: text alone, a whole HTML
  // document in html, a page address in htmlUrl, and one whose validityEnd has passed. Each has a
  // text as well. The first two are unread, all others read. The list is not in order of time:
  // viesti-vanha, nine days old, stands before messages of two and three days, so code that needs
  // the newest first has to sort by creationTime.
  const messages: Omit<CampaignMessage, 'campaignId'>[] = [
    {
      id: 'viesti-tervetuloa',
      title: 'Tervetuloa peliin!',
      text: 'Ovet aukeavat puolitoista tuntia ennen aloitusta. Tilaa ruoat etukäteen, niin ehdit alkulämmittelyyn.',
      creationTime: now - 20 * MINUTE,
    },
    {
      id: 'viesti-ruokalista',
      title: 'Uusi ruokalista',
      text: 'Tiski 2 uudistui: tacoja, falafelia ja kunnon lohikeitto.',
      html:
        '<!doctype html><html lang="fi"><meta name="viewport" content="width=device-width">' +
        '<body style="margin:0;font:16px/1.5 sans-serif;color:#1b2333">' +
        '<img src="/img/shops/tiski2.jpg" alt="" style="width:100%;display:block">' +
        '<div style="padding:20px"><h1 style="margin:0 0 8px">Tiski 2 uudistui</h1>' +
        '<p>Neljäkymmentä tuotetta, yksi jono – tai ei jonoa ollenkaan, kun tilaat sovelluksella.</p>' +
        '<ul><li>Tacot, 2 kpl <b>8,50 €</b></li><li>Falafelrulla <b>8,90 €</b></li>' +
        '<li>Lohikeitto <b>9,50 €</b></li></ul></div></body></html>',
      creationTime: now - 5 * HOUR,
    },
    {
      id: 'viesti-tasot',
      title: 'Jäsentasot uudistuivat',
      text: 'Katso, mitä oma tasosi antaa.',
      htmlUrl: '/tasot',
      creationTime: now - DAY,
      messageRead: true,
    },
    {
      id: 'viesti-vanha',
      title: 'Viime viikon tarjous',
      text: 'Tämä tarjous on jo päättynyt.',
      creationTime: now - 9 * DAY,
      validityEnd: now - 2 * DAY,
      messageRead: true,
    },
    plain(
      'konsertti',
      'Viltti mukaan',
      'Suvilavan nurmi on kuiva, mutta ilta viilenee. Viltin saa myös portilta.',
      2,
    ),
    plain(
      'revyy',
      'Revyyn ensi-ilta lähestyy',
      'Viimeiset pöydät ensi-iltaan. Kuohuviini kuuluu hintaan.',
      3,
    ),
    plain(
      'parkki',
      'Hallin piha täyttyy',
      'Varaa parkkipaikka ajoissa tai tule bussilla 12: se odottaa pelin loppuun.',
      4,
    ),
    plain('valojen-yo', 'Tee oma lyhty', 'Valojen yön lyhtypaja aukeaa kello 18 satamassa.', 5),
    plain(
      'kausijuliste',
      'Kausijuliste on täällä',
      'Koko joukkue samassa kuvassa, ensimmäistä kertaa kammattuna.',
      7,
    ),
    plain('saunakeikka', 'Tiesitkö?', 'Kaikki tapahtumat eivät näy listalla. Kysy kaverilta linkkiä.', 8),
    plain(
      'palaute',
      'Kiitos palautteesta',
      'Toivoitte lisää kasvisruokaa. Kasvisburgeri on nyt kaikilla tiskeillä.',
      10,
    ),
    plain('avajaiset', 'Kausi alkaa', 'Nähdään hallilla! Sovelluksesta löydät liput, edut ja ruoat.', 14),
  ];
  // The defaults stand before the spread so that an entry's own validityEnd or messageRead wins,
  // and campaignId stands after it so that it always equals id. A validityEnd of 0 marks a message
  // that was given no end; compared as an ordinary timestamp it would lie in the past, so readers
  // must handle it apart.
  return messages.map(message => ({
    validityEnd: 0,
    messageRead: false,
    ...message,
    campaignId: message.id,
  }));

  // Can be called above its definition, even though it stands after the return, because function
  // declarations are hoisted. It sits inside makeMessages to have now at hand.
  function plain(
    id: string,
    title: string,
    text: string,
    daysAgo: number,
  ): Omit<CampaignMessage, 'campaignId'> {
    // The id gets its prefix here, so callers pass only the rest: konsertti with 2 becomes
    // viesti-konsertti, created two days before now and already read.
    return { id: `viesti-${id}`, title, text, creationTime: now - daysAgo * DAY, messageRead: true };
  }
}
