namespace ZarnGame;

/// <summary>What a player could play now: single cards, and several one after the other.</summary>
public static class CardCombinations
{
    /// <summary>The player's hand cards, skill and top slot deck card, as far as they are usable.</summary>
    public static List<AbstractZarnCardBase> GetCandidates(PlayerBase player, bool onlyAffordable = true)
    {
        var cards = new List<AbstractZarnCardBase>();
        if (player.GetAbleToPlayCardFromDeck())
            cards.AddRange(player.cardControl.hands.Values.Where(card => !onlyAffordable || CostOf(card) <= player.currentMana));
        if (player.activeSkillCard is { IsSkillUsable: true, cardBaseExcel: not null } skill) cards.Add(skill);
        if (player.GetSlotDeckFirstCard() is { } top) cards.Add(top);
        return cards;
    }

    /// <summary>One combination for each distinct card; duplicates need only one trial.</summary>
    public static List<List<AbstractZarnCardBase>> OfOneCard(List<AbstractZarnCardBase> hand) =>
        [.. hand.DistinctBy(static card => (card.cardBaseExcel!.id, card.isFromDeck)).Select(static card => new List<AbstractZarnCardBase> { card })];

    /// <summary>Each card, and the combinations that the personality knows.</summary>
    public static List<List<AbstractZarnCardBase>> KnownTo(AIPlayerData personality, List<AbstractZarnCardBase> hand)
    {
        var combinations = OfOneCard(hand);
        AddCombo(combinations, hand, personality);
        return combinations;
    }

    /// <summary>Adds each combination that the personality knows if the hand holds all of its cards.</summary>
    public static void AddCombo(List<List<AbstractZarnCardBase>> combinations, List<AbstractZarnCardBase> hand, AIPlayerData personality)
    {
        foreach (var ids in personality.AllCombinations)
        {
            // A card that is asked for twice must be held twice.
            var rest = new List<AbstractZarnCardBase>(hand);
            var cards = new List<AbstractZarnCardBase>();
            foreach (var id in ids)
                if (rest.Find(card => card.cardBaseExcel!.id == id) is { } card)
                {
                    rest.Remove(card);
                    cards.Add(card);
                }
            if (cards.Count >= 2 && cards.Count == ids.Count) combinations.Add(cards);
        }
    }

    /// <summary>Empty if the player can pay for none. When the skill is due, nothing is left that they would have to save for.</summary>
    public static List<List<AbstractZarnCardBase>> WorthTrying(List<List<AbstractZarnCardBase>> combinations, PlayerBase player, int round) =>
        player.activeSkillCard.IsDue(round) || !HasThingsToDo(combinations, player.currentMana)
            ? StripAvailableCombos(combinations, player.currentMana)
            : combinations;

    public static List<List<AbstractZarnCardBase>> StripAvailableCombos(List<List<AbstractZarnCardBase>> combinations, int mana) =>
        combinations.FindAll(cards => cards.Sum(CostOf) <= mana);

    public static bool HasThingsToDo(List<List<AbstractZarnCardBase>> combinations, int mana) =>
        combinations.Exists(cards => cards.Sum(CostOf) <= mana);

    private static int CostOf(AbstractZarnCardBase card) => card.isFromDeck ? card.GetCost() : 0;
}
