import type { Classes } from '../../Project/generated/classes';
import { findClass } from '../../Project/joins';

type Adapter = 'SDKRalowx' | 'SDKwx' | 'SDKVxAndroid' | 'SDKIos' | 'AndroidActionHandler' | 'IosActionHandler';

/** By name: the adapters' base classes lean on `SDKManager`, so importing them there would close a circle. */
export function create<Name extends Adapter>(name: Name): InstanceType<Classes[Name]> {
  return new (findClass(name))();
}
