import type { Size } from '@/platform/windowSize/contract';
import { windowSize } from '@/platform/windowSize/windowSize';

/** Sizes as whole fractions of the window, as it was at the first use. */
export class ResponsiveScaler {
  private measured?: Size;

  private get window() {
    return (this.measured ??= windowSize.get());
  }

  _responsiveHeight(thousandths: number) {
    return Math.trunc((this.window.height * thousandths) / 1000);
  }

  _responsiveWidth(thousandths: number) {
    return Math.trunc((this.window.width * thousandths) / 1000);
  }

  /** A font size, in ten-thousandths of the window's diagonal. */
  _responsiveFontSize(tenThousandths: number) {
    return Math.trunc((Math.hypot(this.window.width, this.window.height) * tenThousandths) / 10000);
  }
}

export const responsive = new ResponsiveScaler();
