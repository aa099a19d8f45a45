/*
 * Sends a new player name and, once it is accepted, closes the rename popup and refreshes the
 * profile and the resource bar. Outside the tutorial it then shows a confirmation; in the tutorial
 * it may lead straight into the first campaign battle.
 */
namespace ZarnGame.Client;

public sealed class ChangePlayerNameRequestAndResponseHandler(string nameToChange, bool isTutorial, Action<ChangePlayerNameResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChangePlayerNameResponse>(callback)
{
    public bool SkipsFirstBattle { get; init; }

    public override void Send() =>
        Send(new ChangePlayerNameRequest(nameToChange) { skipsFirstBattle = SkipsFirstBattle }, new PlayerChangeNameGOP(nameToChange));

    public override void ErrorHandle(GameOPResultCode errorCode) => ShowErrorPopup(errorCode);

    protected override void OnSuccess(ChangePlayerNameResponse response)
    {
        // The request carried the same choice to the server, so the local flag is set without a
        // second request.
        if (SkipsFirstBattle) Player.SetFlag(GameDefinitions.Instance.SKIP_BATTLE_TUTORIAL_FLAG, "true");
        var screens = Screens;
        screens.ClosePopupDirectly<ChangeNamePanel>();
        ClientDataController.Instance.NotifyChanged(PlayerChange.Profile);
        connectionController.UpdatePlayerStat();
        if (!isTutorial)
        {
            screens.ShowLifeTimeMessage(Localizer.GetLocalization("UIChangeName", "EditDone"));
        }
        else if (Player.playerDBEntity!.tutorialType != AfterLoginAction.GuidedTutorialType
            && screens.IsPanelExistAndShow<NewPlayerEnterNamePanel>(EUIPanelType.Popup))
        {
            screens.ClosePopupDirectly<NewPlayerEnterNamePanel>();
            // Reached only in the tutorial, when it is not the guided type and the name entry
            // popup is showing. The battle uses the first deck, so the player must have one: First
            // throws on an empty collection.
            var firstBattle = GameDefinitions.Instance.Get_FIRST_CAMPAIGN_BATTLE_ID(Player);
            new StartMatchmakingRequestAndResponseHandler(Player.playerDeck!.Keys.First(), EGameMode.BattleCampaign, [firstBattle]).Send();
        }
    }
}
