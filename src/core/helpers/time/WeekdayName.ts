/**
 * Names the days from Monday on, each value spelled like its key; `Date.getDay()` counts from
 * Sunday.
 */
export enum WeekdayName {
  monday = 'monday',
  tuesday = 'tuesday',
  wednesday = 'wednesday',
  thursday = 'thursday',
  friday = 'friday',
  saturday = 'saturday',
  sunday = 'sunday',
}
