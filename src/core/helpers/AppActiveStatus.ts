/** The states of the app, as the operating system reports them. */
export enum AppActiveStatus {
  ACTIVE = 'active',
  BACKGROUND = 'background',
  INACTIVE = 'inactive',
}
