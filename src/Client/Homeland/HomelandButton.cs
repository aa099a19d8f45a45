namespace ZarnGame.Client;

/// <summary>The lobby's way to the player's layouts.</summary>
internal sealed class HomelandButton : LobbyFeature
{
    public override string ButtonId => "homeland";

    public override bool HasHint => HomelandIllustrationPopup.HasAnyCanCombine();

    public override void OnClick() => Screens.ShowPanel<NewCardDeckPanel>().ShowHomelandPage();
}
