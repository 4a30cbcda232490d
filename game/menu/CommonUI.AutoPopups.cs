namespace Vornic;

// The popups that open by themselves in the menu. Each function opens its popup if it is due, and returns whether it did.
public sealed partial class CommonUI
{
    /// <param name="First">Seconds from the opening of the menu to the first check.</param>
    /// <param name="Every">Seconds between two checks.</param>
    sealed record AutoPopup(Func<bool> Open, float First = 0, float Every = 0, bool OnEveryPage = false)
    {
        public float Wait;
    }

    // Sorted by priority.
    readonly AutoPopup[] autoPopups =
    [
        new(() => Profile.m_MiscMgr.Show1VersionUi()),
        new(() => Profile.m_MiscMgr.OpenOldPlayerReward()),
        new(PlayWaitingDialogue),
        new(() => Profile.m_QuestMgr.CheckLoginWeaponAward()),
        new(() => Profile.m_PassMgr.ShowTankUiState(), First: 1.5f),
        new(() => Profile.m_CampNpcBhvrMgr.ShowCampFightUI(), Every: 5, OnEveryPage: true),
        new(() => Profile.m_WeaponMgr.ShowSecondWpnFreePlayUI(), First: 5, Every: 5, OnEveryPage: true),
    ];

    static bool PlayWaitingDialogue()
    {
        if (Profile.m_MiscMgr.Dialogues is not [var next, ..])
            return false;
        Profile.m_MiscMgr.RemoveDialogue(0);
        UIManager.Instance.Show(Wndid.DialogueUI, $"{next}");
        return true;
    }

    // Called when the menu opens. A popup that is due opens at once.
    void BeginAutoPopups()
    {
        foreach (var popup in autoPopups)
            popup.Wait = popup.First;
        OpenNextAutoPopup();
    }

    void CountAutoPopups()
    {
        foreach (var popup in autoPopups)
            popup.Wait -= Time.Delta;
        if (Input.SecondsSinceTouch > Quiet)
            OpenNextAutoPopup();
    }

    void OpenNextAutoPopup()
    {
        if (!General.mg.CheckCanOpenAutoUI())
            return;
        foreach (var popup in autoPopups)
        {
            if (popup.Wait > 0 || !popup.OnEveryPage && m_CurPannelIndex != MainPage)
                continue;
            popup.Wait = popup.Every;
            if (!popup.Open())
                continue;
            IgnoreFirstTouches();
            return;
        }
    }
}
