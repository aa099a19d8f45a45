/*
 * Opens the lottery from the lobby and keeps its button's hints current. UpdateButton remembers
 * the button so that Refresh can redraw it when the round or tickets change, until OnHide forgets
 * it.
 */
namespace ZarnGame.Client;

/// <summary>The lobby's way into the lottery.</summary>
internal sealed class LotteryButton : LobbyFeature
{
    /// <summary>
    /// Sent in place of a round's key.
    /// </summary>
    private const int CurrentRound = -1;

    private ButtonAnimationComponent_WithLevel? shownButton;

    public override string ButtonId => "lottery";

    public override bool HasHint => LotteryTickets.RoundToCollect(Player) != null;

    /// <summary>Updates the button's hints after the round or the tickets have changed.</summary>
    public static void Refresh()
    {
        var feature = LobbyFeatures.Get<LotteryButton>();
        if (feature.shownButton != null) feature.UpdateButton(feature.shownButton);
    }

    /// <summary>
    /// The panel opens only after a successful answer, because it reads the player's current round.
    /// </summary>
    public override void OnClick() => new GetLotteryRequestAndResponseHandler(ELotteryOpMode.GetLotteryMain, CurrentRound, static response =>
    {
        if (response.Result.IsGeneralSuccsess()) Screens.ShowPanel<LotteryPanel>();
    }) { BlocksInput = true }.Send();

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        base.UpdateButton(shownButton = button);
        // Inactive children are included because Check switches off the badge's own object.
        button.GetComponentInChildren<Main_LotteryButton_Hint>(includeInactive: true)!.Check();
    }

    public override void OnHide(MainPanel lobby) => shownButton = null;
}
