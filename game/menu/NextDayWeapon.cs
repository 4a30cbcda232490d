namespace Vornic;

/// <summary>Shows the weapon that a new day brings.</summary>
public class NextDayWeapon : BaseUi
{
    /// <summary>Shows it as a reward for logging in.</summary>
    public void ChangeInfo4SevenDay() { }
}
