namespace Vornic;

// Coins. They are created before the fight and used again and again.
public sealed partial class PropMgr
{
    const int Coins = 150;

    /// <summary>The coins are scattered by one more unit for each of this many coins.</summary>
    const int CoinsPerUnit = 15;
    static readonly Vector3 Parking = new(1000, 0, 0);

    readonly Queue<GoldProp> m_CacheGoldProps = new(Coins);

    void CacheGold()
    {
        for (int i = 0; i < Coins; i++)
        {
            var coin = ResManager.Instance.LoadGameObject(Folder + GameConstVal.PGoldProp);
            coin.Position = Parking;
            coin.SetParent(General.bulletLayer);
            if (coin.Get<GoldProp>() is not { } gold)
                return;
            gold.Stop();
            m_CacheGoldProps.Enqueue(gold);
        }
    }

    /// <summary>Scatters coins, which then fly to the hero. If there aren't enough, he gets the rest at once.</summary>
    public void AddGold(Vector3 position, int count)
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.Gold, AudioConfig.GoldAudioScale);
        float spread = count / CoinsPerUnit;
        for (int i = 0; i < count; i++)
        {
            if (!m_CacheGoldProps.TryDequeue(out var coin))
            {
                m_Player.m_PlayerData.AddGold(1);
                continue;
            }
            coin.Init();
            coin.Node.Position = position + new Vector3(GameRandom.Range(-spread, spread), GameRandom.Range(-spread, spread), GameRandom.Range(0, 2));
        }
    }

    /// <summary>Gives the hero all coins that are in the air. Called when the result is due, after which none would count.</summary>
    public void GatherGold()
    {
        foreach (var coin in General.bulletLayer.GetAll<GoldProp>().Where(static coin => coin.Enabled))
        {
            m_Player.m_PlayerData.AddGold(1);
            RemoveGoldProp(coin);
        }
    }

    public void RemoveGoldProp(GoldProp prop)
    {
        prop.Node.Position = Parking;
        prop.Enabled = false;
        m_CacheGoldProps.Enqueue(prop);
    }

    /// <summary>The number of coins that aren't in use.</summary>
    public int GetCachedGold() => m_CacheGoldProps.Count;
}
