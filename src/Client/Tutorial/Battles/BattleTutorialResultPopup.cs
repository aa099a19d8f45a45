using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The result of a tutorial fight that gives nothing. It takes the place of the usual result.</summary>
public class BattleTutorialResultPopup : BattleCampaignResultPopup
{
    private const int AnimationsOverState = 103;

    /// <summary>Seconds to wait for the server's conclusion, which leaving the room would drop.</summary>
    private const float Patience = 7;

    [Part] public Text missionDesc = null!;

    /// <summary>The model of the hero who cheers or mourns in the four-card tutorial.</summary>
    public string resultChar_fourcards = "";

    public static IEnumerator ShowFor(ClientBattleControllerBase battle)
    {
        var deadline = Clock.GameTime + Patience;
        yield return Wait.Until(() => battle.finishBattleEvent is not null || Clock.GameTime >= deadline);
        battle.IsOverOnScreen = true;
        var screens = Screens;
        screens.ClearPopUp();
        screens.HideAllUIBase<UIBarBase>();
        if (battle.GetInputPanel() is { } panel) panel.Hide();
        screens.GetPopup<BattleTutorialResultPopup>().Init(battle.campaignController.subQuests, battle.campaignController.campaignID);
        screens.PopupDirectly<BattleTutorialResultPopup>(battle.cameraGroup!.DisableAllCam);
    }

    public override void Init(List<InCampaignQuestBase> quests, string campaignID)
    {
        base.Init(quests, campaignID);
        missionDesc.Content = CampaignExcelManager.Instance.GetDataByID(campaignID)?.desc ?? "";
    }

    public override void AnimOff()
    {
        base.AnimOff();
        popupState = AnimationsOverState;
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    protected override string Verdict => Localizer.GetLocalization("UITutorialResultPopup", isSuccess ? "MissionComplete" : "MissionFail");

    protected override string ModelOf(CampaignExcelEntity? campaign) =>
        Player.IsInFourCardTutorialVersion ? resultChar_fourcards : base.ModelOf(campaign);

    protected override void Leave() => BattleBridgeController.Instance.FinishBattleTutorial(isSuccess);
}
