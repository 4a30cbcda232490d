/*
 * Holds no state, and its Clear does nothing when called.
 */
namespace Vornic;

public class BulletCacheMgr { public void Clear() { } }
