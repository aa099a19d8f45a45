namespace ZarnGame.Client;

/// <summary>Leaves the first deck one start card short, for the player to add. Only the client's copy changes until the deck is saved.</summary>
public class Tutorial_ForceEditDeck : Tutorial_SubFunctionBase
{
    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        if (Player.playerDeck?.Values.FirstOrDefault() is not { } deck)
        {
            Runtime.AbandonLeaf("the player has no deck");
            return;
        }
        var cards = GameDefinitions.Instance.StartCardList.Where(static id => BaseCardExcelManager.Instance.GetDataByID(id)?.cardType == ECardType.Normal);
        deck.CardsInDeck.Clear();
        foreach (var id in cards.SkipLast(1)) deck.CardsInDeck[id] = new DeckCardDBEntity { index = id, CardId = id };
        Screens.GetPanel<NewCardDeckPanel>().CreateTutorialDeck();
    }
}
