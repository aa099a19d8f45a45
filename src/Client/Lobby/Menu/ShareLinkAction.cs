/*
 * Turns a deck or a replay into a link and shares it once the player agrees. Each Run takes its
 * data from its own kind of SubMenuButton and quietly does nothing when given another kind; Share
 * does the rest.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Asks the player, and then hands a link to the device's way of sharing.</summary>
internal abstract class ShareLinkAction : SubMenuAction
{
    protected static void Share(string question, string link) => Screens.Ask(question, () =>
    {
        // Comes before the sharing, which may pause the game and would otherwise risk the
        // connection.
        AutoDisconnectWhenPause.Instance.SetDontDisconnect();
        World.Current.Device.Share(link);
        Screens.ShowLifeTimeMessage(Localizer.GetLocalization("UITextCategory", "CopyToClipboard"));
    });
}

internal sealed class ShareDeckToLinkAction : ShareLinkAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.ShareDeckToLink;

    public override void Run(SubMenuButton button)
    {
        // Only the button's type is tested, so an empty deck is still shared.
        if (button is not SubMenuDeckButton { deckCards: var cards }) return;
        Share(Localizer.GetLocalization("UITextCategory", "ShareDeckPopUpMessage"), UrlBuildAndParse.GenerateShareDeckURL(cards));
    }
}

internal sealed class ShareReplayToLinkAction : ShareLinkAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.ShareReplayToLink;

    public override void Run(SubMenuButton button)
    {
        // A replay button whose replay has not been set is ignored as well.
        if (button is not SubMenuReplayButton { replay: { } replay }) return;
        // CheckToWatchReplayPopup says the rest in its reader's language.
        var link = UrlBuildAndParse.GenerateShareReplayURL(replay.recordBase, replay.replayType, Player.playerDBEntity!.AccountName);
        Share(Localizer.GetLocalization("UIReplayPanel", "ShareReplayPopupMessage"), link);
    }
}
