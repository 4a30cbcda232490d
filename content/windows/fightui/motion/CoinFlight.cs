/*
 * Answers gains of gold with a coin that flies from the hero to Goal. GoldChanged decides whether
 * one may start, and Fly takes it from the idle queue or copies Coin. When it lands, it goes back
 * into the queue and Goal gives a short pulse.
 */
namespace Vornic.Content;

/// <summary>Lets coins fly from the hero to this counter whenever gold has been gained in the fight.</summary>
public sealed class CoinFlight : Component
{
    const float Pause = .07f,
        Seconds = .5f;
    public Node Coin = null!,
        Goal = null!;
    readonly Queue<Node> idle = [];
    float since;

    protected override void OnCreate() => Events.FightGainGold.Listen(GoldChanged);

    protected override void OnDestroy() => Events.FightGainGold.Forget(GoldChanged);

    protected override void OnUpdate() => since += Time.Delta;

    void GoldChanged(double gold)
    {
        // Gains that come within the pause get no coin, and the amount doesn't matter. With
        // flights of .5 seconds and starts .07 apart, about eight coins are enough.
        if (since < Pause || !this.IsAlive() || !Node.ActiveInScene || General.mg.CurScene.GetMainPlayer() is not { } hero)
            return;
        since = 0;
        Fly(hero);
    }

    void Fly(Node hero)
    {
        var coin = idle.TryDequeue(out var kept) ? kept : Coin.Copy(Coin.Parent);
        coin.Area!.Offset = UiTools.WorldToRectPos(coin, hero.Position, Coin.Parent!.Area);
        coin.Active = true;
        // Read only after the offset has been set, because the tween works with positions in the
        // scene. The sine is 0 at both ends, so the sideways bend changes neither start nor goal.
        Vector3 from = coin.Position,
            to = Goal.Position,
            aside = new((to.Y - from.Y) * GameRandom.Cosmetic.Range(-.25f, .25f), 0, 0);
        Tween
            .Run(
                coin,
                Seconds,
                t => (coin.Position, coin.LocalScale) = (Vector3.Lerp(from, to, t) + aside * MathF.Sin(t * MathF.PI), new(.7f + .5f * MathF.Sin(t * MathF.PI)))
            )
            .Easing(Ease.InQuad)
            .Then(() =>
            {
                coin.Active = false;
                idle.Enqueue(coin);
                // Coins can land faster than a pulse lasts, and two pulses would both write the
                // scale.
                Tween.StopAll(Goal);
                Tween.Run(Goal, .2f, t => Goal.LocalScale = new(1.3f - .3f * t));
            });
    }
}
