using Vornic.Weapon;

namespace Vornic;

/// <summary>The guns that the hero carries: his own two, and those he has for a limited time.</summary>
public sealed class FightWeaponMgr
{
    /// <summary>Ends the name of a gun's last and strongest version.</summary>
    public const string Super = "_s";

    readonly Node m_WeaponNodeTsf;

    // His own main gun. It is hidden while he has another one for a limited time.
    readonly Node m_FirstWeapon;
    Node m_CurFirstWeapon;
    string m_FirstWeaponName,
        m_ThirdWeaponName = "";
    bool m_ChangingFirstWeapon,
        m_ChangingThirdWeapon,
        m_FirstGunIsEnable = true;
    float m_FirstGunTime,
        m_FirstGunDuration,
        m_ThirdRunTime,
        m_ThirdGunDuration;
    Node? m_CurThirdWeapon;

    /// <summary>Whether the hero has bought his present gun in the shop. He can't pick up others until its time is over.</summary>
    public bool IsBought { get; set; }

    /// <summary>Where the bullets of the main gun start.</summary>
    public Node? m_FirePoint;
    public Gun m_FirstGun;
    public Gun? m_SecondGun,
        m_CurThirdGun;

    static WeaponMgr Profile => SystemMgr.Current.m_WeaponMgr;

    public FightWeaponMgr(Player player)
    {
        m_WeaponNodeTsf = player.Node.Find("ModelNode/hero/weapon_bip_real")!;
        m_FirePoint = m_WeaponNodeTsf.Parent!.Find(GameConstVal.FirePoint);
        m_FirstWeaponName = Profile.GetCurMainWeapon();
        m_FirstGun = Take(m_FirstWeaponName + (Profile.GetIsSuperGun(m_FirstWeaponName) ? Super : ""));
        m_FirstWeapon = m_CurFirstWeapon = m_FirstGun.Node;
        // Raising a gun gives it a golden look. It only becomes another gun at the last step.
        if (!Profile.GetIsSuperGun(m_FirstWeaponName) && Profile.GetQualityLv(TemplateHelper.GetItemDataByName(m_FirstWeaponName)!) > 0)
            m_FirstWeapon.GetBelow<Model>()!.ModelName += GameConstVal.Golden;
        if (General.mg.CurScene.IsNormalHandlePass() && Profile.GetCurFightWeapon() is { Length: > 0 } second)
            m_SecondGun = Take(SecondTemplate(second));
    }

    /// <summary>The template of a gun or second weapon in a fight.</summary>
    public static string PathOf(string name) => "Prefabs/Weapon/" + name;

    /// <summary>The templates of the guns with which the hero begins a stage. A raised gun looks like its super version.</summary>
    public static IEnumerable<string> OwnPaths
    {
        get
        {
            string main = Profile.GetCurMainWeapon();
            yield return PathOf(main);
            if (TemplateHelper.GetItemDataByName(main) is { } row && GunRaise.IsGolden(row))
                yield return PathOf(main + Super);
            if (Profile.GetCurFightWeapon() is { Length: > 0 } second)
                yield return PathOf(SecondTemplate(second));
        }
    }

    static string SecondTemplate(string second) => second + (Profile.GetFightSecondWeaponStep(second) > 0 ? "_1" : "");

    Gun Take(string name)
    {
        var weapon = ResManager.Instance.LoadGameObject(PathOf(name), m_WeaponNodeTsf);
        return weapon.Get<Gun>() ?? throw new InvalidOperationException($"The weapon {name} has no {nameof(Gun)}.");
    }

    public void InitGun()
    {
        m_FirstGun.Init(this);
        m_SecondGun?.Init(this);
    }

    public Gun GetFirstGun() => m_FirstGun;

    /// <summary>Switches the main gun on or off, depending on whether there is a target.</summary>
    public void SetCurMainWeaponEnabled(bool enabled) => m_FirstGun.Enabled = m_FirstGunIsEnable = enabled;

    public void Update()
    {
        float dt = BaseScene.GetDtTime();
        if (m_ChangingFirstWeapon && (m_FirstGunTime += dt) >= m_FirstGunDuration)
        {
            m_ChangingFirstWeapon = false;
            m_FirstGunDuration = 0;
            ResetFirstWeapon();
        }
        if (m_ChangingThirdWeapon && (m_ThirdRunTime += dt) >= m_ThirdGunDuration)
        {
            m_ChangingThirdWeapon = false;
            m_ThirdGunDuration = 0;
            ResetThirdWeapon();
        }
    }

    // ---- another main gun for a limited time ----

    public void ChangeWeapon(string weaponName, float keepTime, float damageCoefficient)
    {
        m_FirstGunDuration = weaponName == m_FirstWeaponName ? MathF.Max(keepTime, m_FirstGunDuration - m_FirstGunTime) : keepTime;
        DestroyFirstWpnToOri();
        m_FirstWeapon.Active = false;
        m_FirstGun = Take(weaponName);
        m_CurFirstWeapon = m_FirstGun.Node;
        Models.ShowUntilReady(m_FirstWeapon, m_CurFirstWeapon);
        m_FirstGun.Init(this);
        m_FirstGun.SetDamageCoefficient(damageCoefficient);
        m_FirstGun.ChangeGun(true);
        SetCurMainWeaponEnabled(m_FirstGunIsEnable);
        m_ChangingFirstWeapon = true;
        m_FirstGunTime = 0;
        m_FirstWeaponName = weaponName;
    }

    /// <summary>Puts the present main gun away, and destroys it if it isn't the hero's own.</summary>
    public void DestroyFirstWpnToOri()
    {
        IsBought = false;
        m_FirstGun.ChangeGun(false);
        m_FirstGun.Destroy();
        if (m_CurFirstWeapon == m_FirstWeapon)
            return;
        m_CurFirstWeapon.Destroy();
        m_CurFirstWeapon = m_FirstWeapon;
        m_FirstGun = m_FirstWeapon.Get<Gun>()!;
        m_FirstWeaponName = Profile.GetCurMainWeapon();
    }

    /// <summary>Gives the hero his own main gun back.</summary>
    public void ResetFirstWeapon()
    {
        DestroyFirstWpnToOri();
        m_FirstWeapon.Active = true;
        m_FirstGun.Init(this);
        m_FirstGun.ChangeGun(true);
        SetCurMainWeaponEnabled(m_FirstGunIsEnable);
    }

    // ---- an additional gun for a limited time, which fires by itself ----

    public void ChangeThirdWeapon(string weaponName, float keepTime, float damageCoefficient)
    {
        m_ThirdGunDuration = weaponName == m_ThirdWeaponName ? MathF.Max(keepTime, m_ThirdGunDuration - m_ThirdRunTime) : keepTime;
        ResetThirdWeapon();
        m_CurThirdGun = Take(weaponName);
        m_CurThirdWeapon = m_CurThirdGun.Node;
        m_CurThirdGun.Init(this);
        m_CurThirdGun.SetDamageCoefficient(damageCoefficient);
        m_ThirdRunTime = 0;
        m_ChangingThirdWeapon = true;
        m_ThirdWeaponName = weaponName;
    }

    public void ResetThirdWeapon()
    {
        m_CurThirdWeapon?.Destroy();
        m_CurThirdWeapon = null;
        m_CurThirdGun = null;
        m_ThirdWeaponName = "";
    }
}
