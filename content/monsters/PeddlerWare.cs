using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>Shows what the wanted peddler drops: the machine gun, or a land mine on the hard line.</summary>
public sealed class PeddlerWare : Component
{
    public Node Gun = null!,
        Mine = null!;

    protected override void OnCreate()
    {
        if (General.mg?.CurScene?.GetSceneType() == PassType.HardPass)
            (Gun.Active, Mine.Active) = (false, true);
    }
}
