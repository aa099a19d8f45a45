using Engine;
using static ZarnGame.KnockoutUI;

namespace ZarnGame;

/// <summary>The top bar of the tournament's panels: three titles, and the buttons to its popups.</summary>
[NeedsRect]
public class KO_TopArea : Component
{
    [Part] private Text txtLeftTitle = null!;
    [Part] private Text txtRightTitle = null!;
    [Part] private Text txtBottomTitle = null!;
    [Part] private SceneObject objRightPlate = null!;
    [Part] private SceneObject objClock = null!;
    [Part] private SceneObject objBottomBlack = null!;
    [Part] private SceneObject objSchedule = null!;
    [Part] private SceneObject objReplay = null!;
    [Part] private SceneObject objInfo = null!;
    [Part] private SceneObject objSignTable = null!;

    public void SetAllTitles(string? left, string? right = null, string? bottom = null)
    {
        (txtLeftTitle.Content, txtRightTitle.Content, txtBottomTitle.Content) = (left ?? "", right ?? "", bottom ?? "");
        (objRightPlate.Active, objBottomBlack.Active) = (!string.IsNullOrEmpty(right), !string.IsNullOrEmpty(bottom));
    }

    /// <summary>A running season offers its rules and entrants, one that has ended its bracket and replays. The rewards are always there.</summary>
    public void SetButtons(bool hasEnded)
    {
        objSchedule.Active = objReplay.Active = hasEnded;
        objInfo.Active = objSignTable.Active = objClock.Active = !hasEnded;
    }

    public void OnClick_Schedule() => Screens.PopupDirectly<KnockoutFinalSchedulePopUp>();

    public void OnClick_Replay()
    {
        Screens.GetPopup<NewReplayListPopup>().GoToTargetIndex(NewReplayListPopup.REPLAY_TAB_KNOCKOUT);
        Screens.Popup<NewReplayListPopup>();
    }

    public void OnClick_Gift()
    {
        if (Held?.seasonData!.GetExcel() is { } row && Screens.PopupDirectly<KnockoutRewardPopUp>() is { } popup) popup.SetRankReward(row.LeaderboardID);
    }

    public void OnClick_Info()
    {
        if (Held is { } data && Screens.PopupDirectly<InformationDetailPopup>() is { } popup)
            popup.InitWithComtent(null, TextOf("InfoButton"), data.GetRuleString().TrimEnd());
    }

    public void OnClick_SignTable() => Screens.PopupDirectly<Knockout_SignListPopup>();
}
