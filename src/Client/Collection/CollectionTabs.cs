namespace ZarnGame.Client;

/// <summary>The tab bar's way to the cards.</summary>
internal sealed class CardsTab : LobbyFeature
{
    public override string ButtonId => "cards";

    public override bool HasHint => NewCardDeckPanel.HasHintFor(ECardType.Normal);

    public override void OnClick() => Screens.ShowPanel<NewCardDeckPanel>().OnClick_CardTab(CardDeckController.SamePage);
}

/// <summary>The tab bar's way to the heroes.</summary>
internal sealed class HeroesTab : LobbyFeature
{
    public override string ButtonId => "heroes";

    public override bool HasHint => NewCardDeckPanel.HasHintFor(ECardType.Character) || NewCardDeckPanel.DiceHasNewSkin();

    public override void OnClick() => Screens.ShowPanel<NewCardDeckPanel>().OnClick_CharTab(0);
}
