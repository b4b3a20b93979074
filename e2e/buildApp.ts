import { buildWeb } from '../scripts/buildWeb';

export default buildWeb;
