/*
 * Fills one replay row from a battle record and hands a press of its watch button back to the
 * list. SetData stores the entry and the callback in one closure, which OnClick_Watch runs; before
 * the first SetData a press does nothing. Calling SetData again replaces the whole row.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A row of <see cref="ReplayListPopup"/>: the players, and their decks in numbers for testers.</summary>
[NeedsRect]
public class SingleReplayPanel : Component
{
    [Part] public List<PlayerDataInReplay> playerDataPanels = [];
    [Part] public SceneObject currentVersionObject = null!;
    [Part] public SceneObject differentVersionObject = null!;
    [Part] public Text testText = null!;

    [NotCopied] private Action? OnClickWatchDelegate;

    public void SetData(SimpleBattleReplay entry, Action<SimpleBattleReplay> onWatch)
    {
        OnClickWatchDelegate = () => onWatch(entry);
        // A panel's place in the list is the player's key in the record. Panels without such a
        // player are hidden, and players without a panel appear only in the test text.
        foreach (var (index, view) in playerDataPanels.Index())
        {
            view.Object.Active = entry.players.ContainsKey(index);
            if (view.Object.Active) view.SetData(entry.players[index]);
        }
        currentVersionObject.Active = entry.recordBase.IsOfThisVersion();
        differentVersionObject.Active = !currentVersionObject.Active;
        testText.Content = $"{entry.recordBase.key}\n" + string.Concat(entry.players.Keys.Select(index => $"{index}:: {CardsOf(entry, index)}\n"));
    }

    public void OnClick_Watch() => OnClickWatchDelegate?.Invoke();

    /// <summary>
    /// A character is written with -1 instead of its card index, so a deck may read "-1: lv3 12, 4:
    /// lv2 57, ".
    /// </summary>
    private static string CardsOf(SimpleBattleReplay entry, int playerIndex) => string.Concat(entry.cards
        .Where(card => card.recordPlayerIndex == playerIndex)
        .Select(static card => $"{(card.recordType == EBattleRecordCardType.Character ? -1 : card.cardIndex)}: lv{card.cardLevel} {card.cardId}, "));
}
