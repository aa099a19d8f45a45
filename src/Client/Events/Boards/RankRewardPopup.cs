/*
 * Holds what the rank popups share. A subclass fills in the texts and calls ShowRank before the
 * popup opens; the show animation then fires the trigger chosen there. ShowRank also disables the
 * buttons, and SingleBattle_LeaderboardRewardPopup_Behavior enables them again from a state of the
 * celebration. Onclick_Get only closes here, so a subclass that has to claim something overrides
 * it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Announces the player's final rank on an event's board, with its rewards and a button to take them.</summary>
public class RankRewardPopup : UIPopupBase
{
    [Part] protected ButtonAnimationComponent btnGet = null!;
    [Part] protected Text txtEventTitle = null!;
    [Part] protected Text txtEventTime = null!;
    [Part] protected Text txtBtnGet = null!;
    [Part] protected SceneObject objScoreArea = null!;
    [Part] protected Text txtScoreTitle = null!;
    [Part] protected Text txtScoreValue = null!;
    [Part] private ButtonAnimationComponent btnShare = null!;
    [Part] private SceneObject areaDecoration = null!;
    [Part] private SceneObject confetti = null!;
    [Part] private Text txtRankValue = null!;
    [Part] private Image imgRankImage = null!;
    [Part] private MissionRewardItem rewardPattern = null!;
    [Part] private Animator celebration = null!;

    [NotCopied] private readonly List<MissionRewardItem> rewards = [];
    [NotCopied] private string celebrationTrigger = "Nothing";

    public override bool AutoHideByBlackBackground => false;

    public virtual void Onclick_Get() => Close();

    /// <summary>Leaving without the reward would only bring the popup back.</summary>
    public override void OnPress_SmartphonePrev()
    {
        // The back key acts as the get button, and like it does nothing until the celebration has
        // enabled the buttons.
        if (btnGet.interactable) Onclick_Get();
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        // ShowRank has to come earlier, as it sets this trigger; a later call would miss this
        // animation.
        celebration.SetTrigger(celebrationTrigger);
    }

    public void EnableButtons(bool areEnabled)
    {
        btnGet.SetInteractableAndGrey(areEnabled);
        btnShare.SetInteractableAndGrey(areEnabled);
    }

    /// <summary>A place that earns nothing needs no popup, but whoever stood higher last time they looked wants to know.</summary>
    protected void TellUnrewardedRank(long score) => Screens.ShowLifeTimeMessage(
        Localizer.GetTextOrName("SingleBattleUI", "NoReward", txtEventTitle.Content, txtScoreTitle.Content, score));

    protected void ShowRank(int rank, LeaderboardRangeExcelEntity range)
    {
        EnableButtons(false);
        txtRankValue.Content = $"{rank}";
        // A null or empty icon name falls back to EventRankLargeNone.
        imgRankImage.Sprite = StaticDataGetter.LoadLeaderboardRankIconSprte(range.PopupLargeIconName is { Length: > 0 } icon ? icon : "EventRankLargeNone");
        rewards.Fill(rewardPattern, range.GetRewardExcel(), static (cell, reward) => cell.SetData(reward));
        areaDecoration.Active = range.PopupAniShowInside;
        confetti.Active = range.PopupAniShowOutside;
        celebrationTrigger = confetti.Active ? "Effect" : "Nothing";
    }

    /// <summary>
    /// GetType gives the runtime class, so a subclass closes its own popup and not one registered
    /// for this base.
    /// </summary>
    protected void Close() => Screens.ClosePopupDirectly(GetType());
}
