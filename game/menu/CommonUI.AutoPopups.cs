namespace Vornic;

// What opens in the menu without a tap. Each asks whether it is due, and says whether it has opened.
public sealed partial class CommonUI
{
    /// <summary>A popup takes no touch for so many seconds, and in an open menu it also waits for as long without one: a finger may be on its way to the page.</summary>
    const float Quiet = .5f;

    /// <param name="First">Seconds after the menu has opened.</param>
    /// <param name="Every">Seconds between two questions.</param>
    sealed record AutoPopup(Func<bool> Open, float First = 0, float Every = 0, bool OnEveryPage = false)
    {
        public float Wait;
    }

    // In the order in which they go.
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

    // What is due when the menu opens comes with it.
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
        if (Input.Untouched > Quiet)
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
            AddTouchMask();
            Node.After(Quiet, Clock.Unpaused, RemoveTouchMask);
            return;
        }
    }
}
