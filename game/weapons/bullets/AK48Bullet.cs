/*
 * Sends wall and monster hits through Strike, which plays the sound, shows the effect and ends the
 * bullet; monsters take damage first.
 */
namespace Vornic;

/// <summary>A normal bullet with its own hit effect. It isn't stopped by shields.</summary>
public sealed class AK48Bullet : FlyingBullet
{
    const float EffectSeconds = .5f;

    public Node? HitEffect;

    protected override void OnWall() => Strike(Node.Position);

    protected override void OnShield(AIShieldEvent? shield) { }

    protected override void OnMonster(Monster monster)
    {
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        Strike(monster.Node.Position);
    }

    void Strike(Vector3 place)
    {
        PlayAudio();
        // Without a HitEffect, the sound still plays and the bullet still ends.
        if (HitEffect?.Copy() is { } effect)
        {
            effect.Position = place;
            effect.Destroy(EffectSeconds);
        }
        End();
    }
}
