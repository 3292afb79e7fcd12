export enum Languages {
  EN = 'en',
  FI = 'fi',
  DE = 'de',
  ET = 'et',
  NB = 'nb',
  SV = 'sv',
}
