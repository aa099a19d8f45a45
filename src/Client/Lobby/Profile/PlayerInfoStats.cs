/*
 * Writes a player's trophies, wins, plays and card figures as texts; the card figures rest on
 * Normal cards that have a table row.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class PlayerInfoStats : Component
{
    [Part] public Text highestTrophies = null!;
    [Part] public Text winCount = null!;
    [Part] public Text playTimes = null!;
    [Part] public Text cardFound = null!;
    [Part] public Text currentFavoriteCard = null!;

    public void SetData(PlayerDBEntity player, Dictionary<int, CardDBEntity> cards)
    {
        var found = cards.Values.Where(static card => card.cardExcel is { cardType: ECardType.Normal }).ToList();
        highestTrophies.Content = $"{player.HighestELO}";
        winCount.Content = $"{player.WinCount}";
        playTimes.Content = $"{player.TotalPlayCount}";
        cardFound.Content = $"{found.Count}/{BaseCardExcelManager.Instance.GetTotalNormalCard()}";
        // MaxBy gives null for an empty list, which ends as "-". The filter above guarantees
        // cardExcel for any card it does return.
        currentFavoriteCard.Content = found.MaxBy(static card => card.RecentUseWeight)?.cardExcel!.cardName ?? "-";
    }
}
