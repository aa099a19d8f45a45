/*
 * Carries out the lesson's actions on the player directly, so finalReward stays null.
 */
namespace ZarnGame;

/// <summary>Skips the lesson on chests, card levels and decks.</summary>
public sealed class Tutorial_FinishEconomic_CheatGOP() : EconomicStepBase(FLAG_NAME)
{
    public const string FLAG_NAME = "FinishEconomic_Skip";

    protected override void Take(PlayerData playerData)
    {
        GainResourcesFromChest(playerData);
        // Comes after the chest, whose fixed reward includes three copies of this card and 75
        // money.
        new LevelUpCardGOP(LEVEL_UP_CARD_ID, levelOffset: 1).execute(playerData);
        ModifyDeck(playerData, heroId: 1011);
        AddLevelUpMoney(playerData);
        // Comes last, so that the last battle deck is built from the deck as ModifyDeck left it.
        ResetLastBattleDeck(playerData);
    }
}
