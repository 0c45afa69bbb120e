/*
 * The smallest bundle: one JSON text, without pictures or prefabs.
 */
import { bundle } from '../../content/kit';

export default bundle('resources', { json: { hello: '你好' } });
