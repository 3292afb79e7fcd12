import dayjs from 'dayjs';

/** "05.03.2020 09:05" */
export const formatDateTime = (time: number) => dayjs(time).format('DD.MM.YYYY HH:mm');
