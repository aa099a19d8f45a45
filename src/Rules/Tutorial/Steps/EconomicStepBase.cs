using ProtoBuf;

namespace ZarnGame;

/// <summary>Does for a player what the lesson on chests and decks would have had them do.</summary>
public abstract class EconomicStepBase(string flagName) : TutorialCheatGOPBase(flagName, addSkipFlag: true)
{
    private const int AddedCard = 22;

    /// <summary>Opens the oldest chest for diamonds; a fixed reward stands in for its content.</summary>
    protected static void GainResourcesFromChest(PlayerData playerData)
    {
        if (playerData.playerChest is not { Count: > 0 } chests || !chests.Remove(chests.Keys.Min(), out var chest)) return;
        var price = WaitingTime.PriceOf(chest.Countdown.Length);
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, Math.Min(price, playerData.playerDBEntity!.AccountDiamond));
        new ApplyFinalRewardGOP([Amount(FinalRewardType.Money, 75), Cards(LEVEL_UP_CARD_ID, 3), Cards(AddedCard, 1), Cards(1021, 1)]).execute(playerData);
    }

    /// <summary>Changes a copy, so that a refusal leaves the first deck playable.</summary>
    protected static void ModifyDeck(PlayerData playerData, int heroId)
    {
        if (FirstDeck(playerData) is not { } stored) return;
        var deck = Serializer.DeepClone(stored);
        deck.CharacterCardId = heroId;
        deck.StoreCardList([.. stored.CardsInDeck.Values.Select(static card => card.CardId), AddedCard]);
        new ModifyDeckGOP(deck).execute(playerData);
    }
}
