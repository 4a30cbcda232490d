namespace Vornic;

/// <summary>Hastens all around it, and itself.</summary>
public sealed class AIAddSpeedBuffAct() : SupportAct(2.7f, EffectConfig.Skill01_2021_1)
{
    public float IncreaseSpeedPercentage = 200;

    /// <summary>Seconds that the haste lasts.</summary>
    public float EffectTime = 3;

    protected override void Help(Monster monster) => monster.AddBuff(AiBuffType.MoveSpeed, EffectTime, IncreaseSpeedPercentage / 100, 0);
}
