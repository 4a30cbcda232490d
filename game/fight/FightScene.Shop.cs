namespace Vornic;

// The offers of the shop in the fight, and what was bought there.
public partial class FightScene
{
    /// <summary>Draws what the shop offers. This is done before the fight begins, so that the <see cref="Preloader"/> knows it.</summary>
    public void GenerateShopGamingInfos()
    {
        if (!IsNormalHandlePass())
            return;
        foreach (var row in TemplateHelper.ShopGamingConfig.items)
        {
            var skill = TemplateHelper.ShopGamingDataConfig.Get(row.skillIds[GameRandom.Range(0, row.skillIds.Length)]);
            m_ShopGamingInfos.Add(
                new()
                {
                    Index = m_ShopGamingInfos.Count + 1,
                    GamingItem = row,
                    GamingDataItem = skill,
                    SkillName = skill?.skillId ?? "",
                    Cost = row.buffCost is [_, var price] ? price : 0,
                }
            );
        }
        m_SkillShopUseInfos.AddRange(m_ShopGamingInfos);
    }

    public void AddSkillShopRescueInfo(double cost) =>
        m_SkillShopUseInfos.Add(
            new()
            {
                Index = 5,
                SkillName = "Rescue",
                UseTimes = 1,
                Cost = cost,
            }
        );
}
