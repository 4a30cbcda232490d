namespace Vornic;

/// <summary>Makes all monsters in range faster, the monster itself included.</summary>
public sealed class AIAddSpeedBuffAct() : SupportAct(2.7f, EffectConfig.Skill01_2021_1)
{
    public float IncreaseSpeedPercentage = 200;

    /// <summary>How many seconds the monsters stay faster.</summary>
    public float EffectTime = 3;

    protected override void Help(Monster monster) => monster.AddBuff(AiBuffType.MoveSpeed, EffectTime, IncreaseSpeedPercentage / 100, 0);
}
