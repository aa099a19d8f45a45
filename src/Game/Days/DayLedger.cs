/*
 * Turns successive looks at an account into entries of day, source, item and change. Book counts
 * everything, subtracts the counts held from the last call, and keeps the new ones for the next. A
 * source therefore gets whatever changed since the previous call, so callers must book after each
 * action.
 */
namespace ZarnGame.Game;

/// <summary>Books what a player gains and spends, and where, from the difference between two looks at the account.</summary>
public sealed class DayLedger
{
    private const string Coins = "coins", Diamonds = "diamonds", Souls = "souls";

    private readonly List<Entry> entries = [];
    /// <summary>
    /// Empty at first, so the first call books the whole starting account as gained, and the
    /// changes of an item add up to what is held.
    /// </summary>
    private Dictionary<string, long> held = [];

    public static IReadOnlyList<string> Currencies { get; } = [Coins, Diamonds, Souls];

    public IReadOnlyList<Entry> Entries => entries;

    /// <summary>Books all changes since the last call to a source.</summary>
    public void Book(int day, string source, PlayerData data)
    {
        var now = Count(data);
        // Both sets of keys are needed: an item that is gone from the account counts as 0, so 3
        // held before become a change of -3. AddRange runs the query at once, before held is
        // replaced.
        entries.AddRange(now.Keys.Union(held.Keys)
            .Select(item => new Entry(day, source, item, now.GetValueOrDefault(item) - held.GetValueOrDefault(item)))
            .Where(static entry => entry.Change != 0));
        held = now;
    }

    private static Dictionary<string, long> Count(PlayerData data)
    {
        var player = data.playerDBEntity!;
        // The hero copies are also part of the card copies, so the two must not be added. The
        // casts to long keep the sums from overflowing an int.
        Dictionary<string, long> counts = new()
        {
            [Coins] = player.AccountMoney,
            [Diamonds] = player.AccountDiamond,
            [Souls] = player.AccountSoul,
            ["card copies"] = data.playerCard!.Values.Sum(static card => (long)card.CardPiece),
            ["hero copies"] = data.playerCard.Values.Sum(static card => card.cardExcel?.cardType == ECardType.Character ? (long)card.CardPiece : 0),
            ["card levels"] = data.playerCard.Values.Sum(static card => (long)card.CardLevel),
            ["decoration tickets"] = player.AccountGachaTicket,
            ["decorations"] = data.playerOwnedDecoData?.Count ?? 0,
            ["mission points"] = player.MissionPoint,
            ["medals"] = data.playerMedals.Values.Sum(static medals => medals.Count),
        };
        foreach (var item in data.playerItems.Values) counts[item.ItemID] = item.itemNum;
        return counts;
    }

    public sealed record Entry(int Day, string Source, string Item, long Change);
}
