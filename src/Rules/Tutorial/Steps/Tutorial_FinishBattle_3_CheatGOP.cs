/*
 * Raises the rating, names a chest for tutorial types 2 and 3, and sets the last battle deck from
 * the first deck. The flag is recorded on every run, so the trophies are given once.
 */
namespace ZarnGame;

/// <summary>The trophies and the chest for the third scripted battle.</summary>
public sealed class Tutorial_FinishBattle_3_CheatGOP() : TutorialCheatGOPBase(FLAG_NAME, addSkipFlag: true)
{
    public const string FLAG_NAME = "Tutorial_Battle_3";

    private const int Trophies = 30;

    protected override void Take(PlayerData playerData)
    {
        // Written straight to the player, not to finalReward, so ExecuteFromResponse repeats the
        // gain on the client's data.
        playerData.playerDBEntity!.ELO += Trophies;
        playerData.playerDBEntity.HighestELO += Trophies;
        ChestType = LaterChestFor(playerData);
        ResetLastBattleDeck(playerData);
    }
}
