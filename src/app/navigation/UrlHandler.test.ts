import { UrlHandler } from './UrlHandler';

it.each([
  ['feldraven://event/42', { appName: 'feldraven', page: 'event', params: ['42'] }],
  ['feldraven://event/42/more?x=1', { appName: 'feldraven', page: 'event', params: ['42', 'more?x=1'] }],
  ['feldraven://event/', { appName: 'feldraven', page: 'event', params: [''] }],
  ['feldraven://event', { appName: 'feldraven', page: 'event', params: [] }],
  ['a://b://event/1', { appName: 'a', page: 'bevent', params: ['1'] }],
  ['no link', null],
  [undefined, { appName: '', page: '', params: [] }],
])('reads %s', (url, parsed) => {
  expect(UrlHandler._parsePageToOpen(url)).toEqual(parsed);
});
