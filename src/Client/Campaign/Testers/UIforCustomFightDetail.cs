/*
 * Looks up a scripted fight by its id together with the player's own cards, and writes its
 * settings as plain text: one block for the fight and one for each side.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>For testers: what a scripted fight sets up.</summary>
[NeedsRect]
public class UIforCustomFightDetail : Component
{
    [Part] public Text customFightID = null!;
    [Part] public Text fightValues = null!;
    [Part] public Text playerValues = null!;
    [Part] public Text aiValues = null!;

    public void OnClick_OnOff(bool isShown) => Object.Active = isShown;

    public void ShowCustomFightDetail(string id)
    {
        var fight = CustomFightExcelManager.Instance.GetCustomFightDataByID(id, Player.playerCard);
        customFightID.Content = fight is null ? "404 Not Found" : id;
        if (fight is null) return;
        fightValues.Content = $"Random start {fight.isRandomStart}, arena {fight.mapLv}, player {fight.playerIndex}, computer {fight.aiIndex}";
        playerValues.Content = Describe(fight.myData!);
        aiValues.Content = Describe(fight.aiData!);
    }

    private static string Describe(CustomFightPlayerData side)
    {
        var forced = $"Forced deck {side.isUseForceDeck}, life {Forced(side.forceHp)}, mana {Forced(side.forceMana)}";
        // Hero and cards are read only when the deck is forced; deckCards and cardvsLevel must not
        // be null then, but may be otherwise.
        if (!side.isUseForceDeck) return forced;
        return $"{forced}\nHero {side.character}, level {side.characterLv}\nCards{string.Concat(side.deckCards!.Select(static id => $" {id}"))}\n"
            + string.Concat(side.cardvsLevel!.Select(static card => $"[{card.Key},{card.Value}]"));

        // A value below 1 means that nothing is forced: 0 gives "false", 30 gives "30".
        static string Forced(int value) => value < 1 ? "false" : $"{value}";
    }
}
