namespace Vornic;

// Popups that open by themselves in the main menu. Each function checks whether its popup is due, opens it, and returns whether it did.
public sealed partial class CommonUI
{
    /// <summary>A popup opens only after this many seconds without a touch, and ignores touches for as long. Otherwise a tap meant for the menu could hit it.</summary>
    const float Quiet = .5f;

    /// <param name="First">Seconds from opening the menu to the first check.</param>
    /// <param name="Every">Seconds between two checks.</param>
    sealed record AutoPopup(Func<bool> Open, float First = 0, float Every = 0, bool OnEveryPage = false)
    {
        public float Wait;
    }

    // In the order in which they are checked.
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

    bool menuOpens;

    void BeginAutoPopups()
    {
        menuOpens = true;
        foreach (var popup in autoPopups)
            popup.Wait = popup.First;
    }

    void OpenNextAutoPopup()
    {
        foreach (var popup in autoPopups)
            popup.Wait -= Time.Delta;
        // When the menu opens there is no need to wait, since there was nothing to tap before.
        bool free = (menuOpens || Input.Untouched > Quiet) && General.mg.CheckCanOpenAutoUI();
        menuOpens = false;
        if (!free)
            return;
        foreach (var popup in autoPopups)
        {
            if (popup.Wait > 0 || !popup.OnEveryPage && m_CurPannelIndex != MainPage)
                continue;
            popup.Wait = popup.Every;
            if (!popup.Open())
                continue;
            if (popup.Open == PlayWaitingDialogue)
                return; // a tap there only shows the next line
            AddTouchMask();
            Node.After(Quiet, Clock.Unpaused, RemoveTouchMask);
            return;
        }
    }
}
