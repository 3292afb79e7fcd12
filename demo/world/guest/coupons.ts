/*
 * Builds the coupon list that each new guest starts with and marks single coupons as used. The
 * special offers are written out in full, the ordinary ones are expanded from short rows, and both
 * pass through one last step that fills in shared defaults and the couponId. Times are counted
 * from now, so the list has to be built anew for each world. Marking a coupon works on a finished
 * list and leaves that list unchanged.
 */
import type { CouponRecord } from '../../../src/api/records';
import { DAY, MINUTE, onDay } from '../times';

/**
 * The entries leave out couponId because makeCoupons derives it from id; writing it by hand would
 * only let the two drift apart.
 */
type Coupon = Omit<CouponRecord, 'couponId'>;

/** What every guest gets, in the order of the list. */
export function makeCoupons(now: number): CouponRecord[] {
  // The handwritten offers differ in which optional fields they carry: one has no barcode, one is
  // scratchable, one can be shared, one is permanent, and two have a releaseTime, two minutes and
  // two days after now. The order here is kept in the result. Accounts refer to a coupon by its
  // id, so renaming etu-kakku here means renaming it there too.
  const coupons: Coupon[] = [
    {
      id: 'etu-kahvi',
      name: 'Kahvi kaverille',
      type: 'onetime',
      barcode: 'ETU-KAHVI-2041',
      shortDescription: 'Osta kahvi, saat toisen',
      longDescription: 'Näytä koodi kassalla Tiskillä 1 tai 2. Etu käy myös kaakaoon.',
      backsideText: 'Yksi etu ilta ja asiakas. Ei voi yhdistää muihin kahvietuihin.',
      imageUrl: '/img/coupons/kahvi.jpg',
      backgroundImageUrl: '/img/cards/lammin.jpg',
      highlighted: true,
      lottieFile: 'white_rounds',
    },
    {
      id: 'etu-munkki',
      name: 'Munkki erätauolle',
      type: 'onetime',
      shortDescription: 'Ilmainen munkki limonadin ostajalle',
      longDescription: 'Näytä tämä kortti myyjälle. Hän hoitaa loput.',
      backsideText: 'Voimassa niin kauan kuin munkkeja riittää.',
      imageUrl: '/img/coupons/munkki.jpg',
      backgroundColor: '#7a2f4f',
    },
    {
      id: 'etu-kanta-asiakas',
      name: 'Aina −10 % fanikaupasta',
      type: 'permanent',
      barcode: 'FANI-10',
      discountPercent: 10,
      productFilteringTagsArray: ['fanituotteet'],
      shortDescription: 'Pysyvä etu, näytä kassalla',
      longDescription: 'Etu ei vanhene eikä kulu.',
      backsideText: 'Koskee normaalihintaisia tuotteita.',
      imageUrl: '/img/coupons/fanituotteet.jpg',
      backgroundColor: '#12443c',
      lottieFile: 'green_rounds',
    },
    {
      id: 'etu-raaputus',
      name: 'Voitit grillilautasen!',
      type: 'onetime',
      barcode: 'RAAPUTA-7714',
      scratchable: true,
      scratchTitle: 'Raaputa ja katso',
      shortDescription: 'Grillilautanen talon piikkiin',
      longDescription: 'Lunasta voittosi Grilli Kiteestä ennen pelin loppua.',
      backsideText: 'Voittoa ei vaihdeta rahaksi, mutta makkaran saa päälle.',
      imageUrl: '/img/coupons/raaputus.jpg',
      backgroundImageUrl: '/img/cards/revontuli.jpg',
    },
    {
      id: 'etu-kohta',
      name: 'Pikaetu: limonadi 1 €',
      type: 'onetime',
      barcode: 'PIKA-0002',
      releaseTime: now + 2 * MINUTE,
      shortDescription: 'Aukeaa parin minuutin päästä',
      longDescription: 'Nopeat juovat ensin.',
      imageUrl: '/img/coupons/limonadi.jpg',
      backgroundColor: '#0f4c75',
    },
    {
      id: 'etu-ylihuomenna',
      name: 'Viikonlopun yllätys',
      type: 'onetime',
      barcode: 'YLLATYS-48',
      releaseTime: now + 2 * DAY,
      shortDescription: 'Aukeaa ylihuomenna',
      longDescription: 'Me jo tiedämme, mikä se on.',
      imageUrl: '/img/coupons/lahja.jpg',
      backgroundColor: '#4b2c5e',
    },
    {
      id: 'etu-jaettava',
      name: 'Tuo kaveri peliin',
      type: 'onetime',
      barcode: 'KAVERI-2',
      sharingAllowed: true,
      sharing: { shareTitle: 'Tule kaveriksi peliin, lippu on jo maksettu!', linkUrl: '/tarjous' },
      shortDescription: 'Kaksi lippua yhden hinnalla',
      longDescription: 'Jaa etu, niin kaverisi saa lippunsa ilmaiseksi.',
      backsideText: 'Koskee istumapaikkoja katsomoissa A–C.',
      imageUrl: '/img/coupons/liput.jpg',
      backgroundImageUrl: '/img/cards/jaa.jpg',
      cardFrontsideBackgroundColor: '#16324f',
      cardFrontsideBackgroundImageUrl: '/img/cards/kortti-sininen.jpg',
      cardBacksideBackgroundColor: '#16324f',
      cardBacksideBackgroundImageUrl: '/img/cards/kortti-sininen.jpg',
    },
    {
      id: 'etu-hampurilainen',
      name: 'Hampurilainen ja juoma 11 €',
      type: 'onetime',
      barcode: 'ATERIA-11',
      shortDescription: 'Säästät 2,20 €',
      longDescription: 'Valitse mikä tahansa limonadi.',
      backsideText: 'Lisukkeet kuuluvat hintaan, gluteeniton sämpylä myös.',
      imageUrl: '/img/coupons/hampurilainen.jpg',
      backgroundImageUrl: '/img/cards/lammin.jpg',
    },
    {
      id: 'etu-kakku',
      name: 'Kakkupala synttärisankarille',
      type: 'onetime',
      barcode: 'SYNTTARI-1',
      shortDescription: 'Onnea! Kakku odottaa Kahvila Kuurassa',
      longDescription: 'Kynttilän saa pyytämällä, laulun pyytämättä.',
      backsideText: 'Voimassa syntymäpäivän viikolla.',
      imageUrl: '/img/coupons/kakku.jpg',
      backgroundColor: '#7a2f4f',
    },
    ...plainCoupons(),
  ];
  // Defaults come before the spread, so an entry can override them: etu-jaettava keeps its
  // sharingAllowed true and etu-raaputus its scratchable true. couponId comes after it and always
  // equals id. No entry sets an expirationTime, so all coupons share the one computed here.
  return coupons.map(coupon => ({
    expirationTime: onDay(now, 30, '23.59'),
    sharingAllowed: false,
    scratchable: false,
    ...coupon,
    couponId: coupon.id,
  }));
}

/** [id, name, short description, picture] of the one-time offers that have nothing special about them. */
function plainCoupons(): Coupon[] {
  // The picture is a bare file name for images among the coupons, or a path with a slash for
  // images from another folder. The id must be unique across the handwritten offers as well, since
  // coupons are looked up by it.
  const rows: [string, string, string, string][] = [
    ['etu-popcorn', 'Iso popcorn pienen hinnalla', 'Kino Tuikkeen kassalta', 'popcorn'],
    ['etu-jaatelo', 'Pehmis 2,50 €', 'Suvilavan ruokakojusta', 'jaatelo'],
    ['etu-lohikeitto', 'Lohikeitto 7,90 €', 'Ravintola Hallan lounaalla', 'lohikeitto'],
    ['etu-voisarvi', 'Voisarvi kahvin kylkeen', 'Kahvila Kuurasta ennen kello kymmentä', 'voisarvi'],
    ['etu-pizza', 'Kolmas pizza ilmaiseksi', 'Pizzeria Savutorvesta', 'pizza'],
    ['etu-sauna', 'Pyyhe lainaksi', 'Sauna Utuniemen kassalta', 'venues/utuniemi'],
    ['etu-risteily', 'Lapsi mukaan risteilylle', 'Höyrylaiva Ulpukan päivävuorot', 'venues/ulpukka'],
    ['etu-kirja', 'Vaihda kirja kirjaan', 'Kirjakahvila Marginaalissa', 'venues/marginaali'],
    ['etu-narikka', 'Narikka talon piikkiin', 'Revontulihallissa', 'narikka'],
    ['etu-parkki', 'Parkki −50 %', 'Hallin pihassa arkipeleissä', 'parkki'],
    ['etu-vohveli', 'Kaksi vohvelia 8 €', 'Kaislarannan satamasta', 'vohveli'],
    ['etu-yomakkara', 'Yömakkaraan kurkkusalaatti', 'Grilli Yökyöpelistä', 'makkara'],
    ['etu-kaakao', 'Kaakao odottajalle', 'Luontotupa Kontiosta', 'kaakao'],
    ['etu-torvi', 'Torvi kaulaliinan ostajalle', 'Fanikaupasta', 'torvi'],
  ];
  // The position in the list goes into the barcode: the first row gives ETU-POPCORN-100, the last
  // ETU-TORVI-113. Inserting or moving a row therefore changes the barcodes of the rows after it,
  // while adding one at the end leaves the others alone. For the image, popcorn becomes
  // /img/coupons/popcorn.jpg and venues/utuniemi becomes /img/venues/utuniemi.jpg.
  return rows.map(([id, name, shortDescription, picture], index) => ({
    id,
    name,
    shortDescription,
    type: 'onetime',
    barcode: `${id.toUpperCase()}-${100 + index}`,
    longDescription: 'Näytä koodi kassalla.',
    imageUrl: `/img/${picture.includes('/') ? picture : `coupons/${picture}`}.jpg`,
    backgroundColor: '#1f3b4d',
  }));
}

/** The coupons of a guest who has already used one. */
export function usedSince(coupons: CouponRecord[], id: string, consumeTime: number): CouponRecord[] {
  // Only the matching coupon is copied; the others are the same objects in the new array. An id
  // that matches nothing raises no error and gives back an equal list, so a mistyped id shows up
  // only as a coupon that is still unused.
  return coupons.map(coupon => (coupon.id === id ? { ...coupon, consumeTime, consumed: true } : coupon));
}
