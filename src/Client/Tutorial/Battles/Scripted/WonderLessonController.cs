/*
 * Seats the player first, gives them their own cards at the lowest levels, and sets their starting
 * mana. When a card has been shown in the second round, it tops up their mana to the price of a
 * wonder.
 */
namespace ZarnGame.Client;

/// <summary>A scripted battle in which the player begins, and can afford a wonder in the second round whatever card they have played.</summary>
public abstract class WonderLessonController : ClientTutorialFakeBattleController
{
    private const int WonderRound = 2;

    public override int selfID => 0;

    protected abstract int StartingMana { get; }
    protected override (int[] Opponent, int[] Own) DicePresets => ([4, 4, 2], [1, 3, 5]);

    /// <summary>
    /// The deck with the lowest key, in slot order. Returning it instead of null makes the base
    /// drop the account's levels.
    /// </summary>
    protected override List<int> FixedCards =>
        [.. Player.playerDeck![Player.playerDeck.Keys.Min()].CardsInDeck.OrderBy(static slot => slot.Key).Select(static slot => slot.Value.CardId)];

    public override BattleSetting SetFakePlayerBaseInfo(int deckKey)
    {
        var setting = base.SetFakePlayerBaseInfo(deckKey);
        setting.playerInfoList[selfID].startingMana = StartingMana;
        return setting;
    }

    public override void FinishDA(DisplayActionBase da)
    {
        // Only a shortfall is filled: at a cost of 100, 30 mana gets 70 more, and 100 or above
        // gets nothing.
        if (da is PlayCardDA && dataModel.turnCount == WonderRound
            && GameDefinitions.Instance.BATTLE_WONDER_NEW_COST - dataModel.players[selfID].currentMana is > 0 and var missing)
        {
            EnqueueDisplayAction(new ModifyManaDA(selfID, missing, EModifyManaSourceType.TurnStart, useSound: false, shouldLog: false, showUI: true));
        }
        base.FinishDA(da);
    }
}
