namespace Vornic;

// What opens in the menu without a tap. Each asks whether it is due, and says whether it has opened.
public sealed partial class CommonUI
{
    /// <summary>In an open menu a popup waits for so many seconds without a touch, and takes none for as long: a finger may be on its way to the page.</summary>
    const float Quiet = .5f;

    /// <param name="First">Seconds after the menu has opened.</param>
    /// <param name="Every">Seconds in the menu between two questions. They go on after a fight, so that he sees his gains first.</param>
    sealed record AutoPopup(Func<bool> Open, float First = 0, float Every = 0, bool OnEveryPage = false)
    {
        public float Wait = First;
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

    // What is due when the menu opens comes with it, before there is anything else to touch.
    void BeginAutoPopups()
    {
        foreach (var popup in autoPopups.Where(popup => popup.Every == 0))
            popup.Wait = popup.First;
        OpenNextAutoPopup();
    }

    void CountAutoPopups()
    {
        foreach (var popup in autoPopups)
            popup.Wait -= Time.Delta;
        if (Input.Untouched < Quiet || !OpenNextAutoPopup())
            return;
        AddTouchMask();
        Node.After(Quiet, Clock.Unpaused, RemoveTouchMask);
    }

    bool OpenNextAutoPopup()
    {
        if (!General.mg.CheckCanOpenAutoUI())
            return false;
        foreach (var popup in autoPopups)
        {
            if (popup.Wait > 0 || !popup.OnEveryPage && m_CurPannelIndex != MainPage)
                continue;
            popup.Wait = popup.Every;
            if (popup.Open())
                return true;
        }
        return false;
    }
}
