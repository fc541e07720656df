import { expect } from '@playwright/test';

import type { App } from './app';

/** The map on the screen, as the real library renders it inside its frame. */
export function mapOf(app: App) {
  const frame = app.page
    .getByTitle(/^(Газрын зураг|Map)$/)
    .filter({ visible: true })
    .last()
    .contentFrame();
  const drawn = () => expect(frame.locator('#map')).toHaveAttribute('aria-busy', 'false');

  return {
    drawn,
    /** Every marker, in the order given to the map. */
    markers: frame.locator('.marker'),
    labels: frame.locator('.label'),
    marker: (title: string) => frame.getByRole('button', { name: title, exact: true }),
    /** Taps so many pixels from the top left corner. */
    async tap(x: number, y: number) {
      await drawn();
      await frame.locator('canvas').click({ position: { x, y } });
    },
  };
}
