import { useScreen } from './Navigator';
import { openingOnce } from './openingOnce';

/** Opens a page over the one that the component stands on, once for two quick presses. */
export const useOpenPage = () => openingOnce(useScreen()).push;
