/*
 * Adds a lobby button that opens the rules in pictures.
 */
namespace ZarnGame.Client;

internal sealed class NewbieGuideFeature : LobbyFeature
{
    public override string ButtonId => "newbieGuide";

    public override void OnClick() => Screens.PopupDirectly<TempNewbieGuidePopup>();
}
