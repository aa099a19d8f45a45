/*
 * Links the lobby to the tutorial's fights in two ways. The button opens TutorialFightsV2Popup and
 * is shown while that popup is due. TryTakeOver serves tutorial type 4 instead: until the first
 * battle is finished it keeps TutorialFightsPopup open and returns true.
 */
namespace ZarnGame.Client;

/// <summary>The lobby's way to the tutorial's fights: a button, or for tutorial type 4 a popup that can't be closed.</summary>
internal sealed class TutorialFeature : LobbyFeature
{
    public override string ButtonId => "tutorial";
    public override bool IsButtonShown => TutorialFightsV2Popup.IsDue;
    public override bool HasHint => true;

    public override IEnumerable<TesterButton> TesterButtons => [new("Prologue", static _ => Screens.PopupDirectly<TutorialProloguePopup>())];

    public override void OnClick() => TutorialFightsV2Popup.UpdateTutorialMode();

    public override bool TryTakeOver(MainPanel lobby)
    {
        if (Player.playerDBEntity is not { tutorialType: TutorialFightsPopup.TutorialType } account || Player.CheckHasFinishFirstBattle()) return false;

        var popup = Screens.GetPopup<TutorialFightsPopup>();
        if (!popup.IsOpen) Screens.PopupDirectly<TutorialFightsPopup>();
        // Only a won fight moves the bar; a lost one, or none, leaves it as it is.
        if (lobby.ApplySavedCampaign() is { isSuccess: true }) popup.tutorialProgress.RefreshProgressBar();
        var settings = GameDefinitions.Instance;
        // Any record of the first fight, won or lost, is enough to skip the question, since only
        // its key is looked up.
        if (!Player.HasFlag(settings.FIRST_CHANGE_NAME_FLAG) && Player.campaignDBEntity?.ContainsKey(settings.Get_FIRST_CAMPAIGN_BATTLE_ID(Player)) != true
            && Screens.PopupDirectly<NewPlayerEnterNamePanel>() is { } naming)
        {
            naming.SetData(account.AccountName);
        }
        return true;
    }
}
