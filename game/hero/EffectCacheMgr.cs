/*
 * Both calls do nothing, so a recycled node stays as its caller left it.
 */
namespace Vornic;

public class EffectCacheMgr
{
    public void Recycle(string name, EffectNode effectNode) { }
    public void Clear() { }
}
