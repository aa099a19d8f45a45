/*
 * Builds a scene that walks through the tutorial's popups with sample records. A new account gets
 * the newest tutorial type, one cleared fight and a second one that has just been won, so the V2
 * popup opens partway along the row. The later steps swap in the other popups through Replace.
 */
namespace ZarnGame.Client;

/// <summary>The row of tutorial fights in both versions, and the popups around a fight.</summary>
public sealed class TutorialFightsScene : InterfaceScene
{
    private const string Fight = "MixTutorial_2";

    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        var data = ClientDataController.Instance;
        var player = data.fromServerData.playerData;
        // TutorialFightsV2Popup.IsDue holds only for this type.
        player.playerDBEntity!.tutorialType = GameDefinitions.NewestTutorial;
        player.SetCampaignCleared("MixTutorial_half_1", isCleared: true);
        // Set before the popup opens, because the popup moves this result into the player's
        // records and then clears it.
        data.clientLocalData.finishTutorialStage = new() { mission_id = Fight, isSuccess = true };
        var quests = InCampaignQuestBase.QuestsOf(CampaignExcelManager.Instance.GetDataByID(Fight)!, playerIndex: 0);
        Manager.ShowPanel<MainPanel>();
        TutorialFightsV2Popup.UpdateTutorialMode();
        Step("testers", () => Manager.GetPopup<TutorialFightsV2Popup>().OnClick_CheatButton());
        Step("first version", () =>
        {
            player.SetCampaignCleared("MixTutorial_4", isCleared: true);
            Replace<TutorialFightsPopup>();
        });
        Step("before", () => Replace<PreBattleTutorialPopup>().Init(quests, Fight));
        Step("result", () => Replace<BattleTutorialResultPopup>().Init(quests, Fight));
        Step("prologue", () => Replace<TutorialProloguePopup>());
        Step("guide", () => Replace<TempNewbieGuidePopup>());
    }

    /// <summary>
    /// Clears the open popups first, so that a step doesn't stack on the one before, and returns
    /// the new popup so that Init can follow.
    /// </summary>
    private T Replace<T>() where T : UIPopupBase
    {
        Manager.ClearPopUp();
        return Manager.PopupDirectly<T>()!;
    }
}
