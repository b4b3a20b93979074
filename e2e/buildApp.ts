import { buildWeb } from '../scripts/buildWeb';
import { installChromium } from '../scripts/chromium';

export default function buildApp(): void {
  installChromium();
  buildWeb();
}
