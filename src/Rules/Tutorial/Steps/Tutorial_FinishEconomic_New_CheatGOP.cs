/*
 * Opens the chest first because its reward includes cards 1021 and 22, which ModifyDeck then puts
 * into the first deck. There is no level-up and no extra money.
 */
namespace ZarnGame;

/// <summary>Skips the lesson on chests and decks.</summary>
public sealed class Tutorial_FinishEconomic_New_CheatGOP() : EconomicStepBase(FLAG_NAME)
{
    public const string FLAG_NAME = "FinishEconomic_New_Skip";

    protected override void Take(PlayerData playerData)
    {
        GainResourcesFromChest(playerData);
        ModifyDeck(playerData, heroId: 1021);
        ResetLastBattleDeck(playerData);
    }
}
