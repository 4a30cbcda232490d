namespace Vornic.Content;

/// <summary>Places the list of messages: at the top, but at the bottom while a boss is there, because he mostly comes from above.</summary>
public sealed class ClearOfBoss : Component
{
    const float FromTop = 440,
        FromBottom = 70; // so that two messages stay below the charge of the second weapon
    bool isRead;

    // Messages don't move while they are read. A pause hides them.
    protected override void OnUpdate()
    {
        bool wasRead = isRead;
        isRead = BaseScene.TimeScale > 0 && Node.GetBelow<PassingMessage>() != null;
        if (!isRead || wasRead)
            return;
        bool hasBoss = General.mg.CurScene is FightScene scene && scene.m_WaveMgr.GetMonsters([]).Exists(static monster => monster.IsBoss);
        _ = hasBoss ? Node.PinBottom(FromBottom) : Node.PinTop(FromTop);
        var lines = Get<Layout>()!;
        lines.Alignment = hasBoss ? 1 : 0;
        lines.Apply();
    }
}
